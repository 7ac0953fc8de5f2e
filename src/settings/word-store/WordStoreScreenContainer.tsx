/*
 * Puts together the settings screen for word cards: a model with the current settings, a delegate
 * that changes and saves them, a top bar and four switches. A switch reads its value from the
 * model and reports a change to the delegate, which closes the circle through the same model.
 * Leaving by the top bar or by the back action goes through save.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { WordStoreSettingsDelegate } from "@/state/settings/WordStoreSettingsDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { createSavedOnLeavingStyles } from "@/ui-framework/forms/createSavedOnLeavingStyles";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { settingsStrings } from "../settingsStrings";
import { SettingScreenFactory } from "../shared/SettingScreenFactory";
import { SettingsGroup } from "../shared/SettingsGroup";
import { ObservableWordStoreScreen } from "./ObservableWordStoreScreen";
import { WordStoreScreenDelegate } from "./WordStoreScreenDelegate";
import { wordStoreStrings } from "./wordStoreStrings";

/**
 * The names index both the settings and wordStoreStrings, and their order here is the order of the
 * rows. "as const" keeps them as literal types, so a name missing from either is a type error.
 */
const fields = ["showDefinitionEn", "showDefinitionYourLang", "showPhonetic", "showImage"] as const;

export const WordStoreScreenContainer = defineScreen({
  name: ScreenName.WORD_STORE_SETTING_SCREEN,
  factory: SettingScreenFactory,
  styles: createSavedOnLeavingStyles(ScreenName.WORD_STORE_SETTING_SCREEN, "THEME_TOP_BAR"),
  // The current settings are asked for once, when the model is built; from then on the switches
  // work on the model's value.
  model: ({ componentId, props }) =>
    new ObservableWordStoreScreen(
      componentId,
      new WordStoreSettingsDelegate(props.rootStore.userStore).getCurrentSettings(),
    ),
  delegate: ({ props, observableScreen, screenFactory, navigatorDelegate }) =>
    new WordStoreScreenDelegate(
      observableScreen,
      new WordStoreSettingsDelegate(props.rootStore.userStore),
      screenFactory.createSettingSaveDelegate(),
      navigatorDelegate,
    ),
  // save is passed without its object, which works because it is an arrow function bound to its
  // delegate.
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar(settingsStrings.wordStore, createBackButton(screenDelegate.save)),
  onBack: ({ screenDelegate }) => {
    screenDelegate.save();
    return true;
  },
  // The rows prop stays empty because the switches are given as children. Each onChange sends a
  // single field, and change merges it with the other three.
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
