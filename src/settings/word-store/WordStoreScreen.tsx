/*
 * Defines the settings screen with four switches for what a word card shows. The model starts from
 * the settings in the user store, each switch sends its change to the delegate, and both ways back
 * call save. Nothing is stored while the switches are being moved.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { settingsStrings } from "../settingsStrings";
import { SettingsGroup } from "../shared/SettingsGroup";
import { ObservableWordStoreScreen, WordStoreScreenDelegate } from "./WordStoreScreenDelegate";
import { wordStoreStrings } from "./wordStoreStrings";

/**
 * Each name serves as setting, label key and test ID at once. A new one also has to be added to
 * wordStoreStrings and to the fields that save picks out.
 */
const fields = ["showDefinitionEn", "showDefinitionYourLang", "showPhonetic", "showImage"] as const;

export const WordStoreScreenContainer = defineScreen({
  name: ScreenName.WORD_STORE_SETTING_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // The model starts with the store's own object. That is sound because change puts a copy in its
  // place and leaves the stored one as it was.
  model: ({ rootStore }) => new ObservableWordStoreScreen(rootStore.userStore.settings.wordStoreSettings),
  delegate: (screen) => new WordStoreScreenDelegate(screen),
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({
      title: settingsStrings.wordStore,
      left: createBackButton(screenDelegate.save),
    }),
  // Closing is up to save, which either dismisses the screen or hands over to saveAndLeave.
  onBack: ({ screenDelegate }) => {
    screenDelegate.save();
    return true;
  },
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => {
    return (
      <SettingsPage testID="WORD_STORE_SETTING_SCREEN" observableScreen={observableScreen}>
        <SettingsGroup navigatorDelegate={navigatorDelegate} header={wordStoreStrings.show} rows={[]}>
          {fields.map((field) => (
            <SwitchRow
              key={field}
              testID={field}
              leftText={wordStoreStrings[field]}
              value={observableScreen.settings[field]}
              onChange={(value) => screenDelegate.change({ [field]: value })}
            />
          ))}
        </SettingsGroup>
      </SettingsPage>
    );
  },
});
