/*
 * Draws the settings screen for putting known words away by themselves, with one switch and two
 * level rows. The model is filled from the user's settings, the view reads it, and the rows call
 * the delegate, which changes the model. Edits stay in the model until a way back is taken: the
 * top bar button and the phone's back both run the delegate's save, which stores the settings and
 * then closes the screen.
 */
import { ScrollView } from "react-native";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { InnerFormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { bankStrings } from "../bankStrings";
import { AutoArchiveScreenDelegate } from "./AutoArchiveScreenDelegate";
import { AutoArchiveScreenIds as Ids } from "./AutoArchiveScreenIds";
import { ObservableAutoArchiveScreen } from "./ObservableAutoArchiveScreen";

export const AutoArchiveScreenContainer = defineScreen({
  name: ScreenName.AUTO_ARCHIVE_SCREEN,
  styles: createScreenStyles(InnerFormScreenStyle, ScreenName.AUTO_ARCHIVE_SCREEN, { testID: Ids.TOP_BAR }),
  // Starts from the settings of the current user. The configured default steps in when there is no
  // user, or when the user has no such settings yet, so the view can count on a value for the
  // switch and both levels.
  model: ({ componentId, props }) =>
    new ObservableAutoArchiveScreen(
      componentId,
      props.rootStore.userStore.currentUser?.globalAutoArchive ?? config.user.defaultGlobalAutoArchive,
    ),
  delegate: ({ eventBus, observableScreen, screenFactory, navigatorDelegate }) =>
    new AutoArchiveScreenDelegate(
      eventBus,
      observableScreen.autoArchiveSettings,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
    ),
  // The back button is given save instead of a plain dismiss, because leaving is the only moment
  // when the edits are stored.
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar("", createBackButton(screenDelegate.save), null, false, 0, "Auto_Archive"),
  // The phone's own way back saves too.
  onBack: ({ screenDelegate }) => {
    screenDelegate.save();
    // True reports the press as handled. Save is still running at this point and closes the screen
    // itself, or leaves it open when saving fails, so nothing else should close it first.
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    const { screenLayout, autoArchiveSettings } = observableScreen;
    const { autoArchiveEnabled } = autoArchiveSettings;
    // Shared by both level rows, which are disabled while the switch is off. Switching off leaves
    // the chosen levels in the model, so they show again when it is switched back on.
    const level = { disabled: !autoArchiveEnabled, showArrow: true };
    return (
      <Screen testID={Ids.SCREEN} observableScreen={observableScreen}>
        <ScrollView
          contentContainerStyle={{
            paddingVertical: 16,
            paddingHorizontal: getPageMargin(screenLayout.width),
          }}
        >
          <RowCard>
            <SwitchRow
              testID={Ids.AUTO_ARCHIVE_TOGGLE_BTN}
              icon="archive"
              leftText={strings.Auto_Archive}
              description={bankStrings.autoArchiveDesc}
              value={autoArchiveEnabled}
              onChange={screenDelegate.setEnabled}
            />
            <SectionRow
              {...level}
              testID={Ids.SHOW_SELECT_SR_LEVEL_MENU_BTN}
              icon="book-open"
              leftText={bankStrings.flashcards}
              rightText={`${strings.Level} ${autoArchiveSettings.spacedRepetitionLevelThreshold}`}
              onPress={screenDelegate.showLevelMenuForSpacedRepetition}
            />
            <SectionRow
              {...level}
              testID={Ids.SHOW_SELECT_WR_LEVEL_MENU_BTN}
              icon="edit-3"
              leftText={bankStrings.writing}
              rightText={`${strings.Level} ${autoArchiveSettings.writingLevelThreshold}`}
              onPress={screenDelegate.showLevelMenuForWriting}
            />
          </RowCard>
        </ScrollView>
      </Screen>
    );
  },
});
