/*
 * Lets the learner switch auto-archiving on or off and pick a level for input and for writing. The
 * model starts from the stored setting, the controls report to the delegate, and the view is drawn
 * from the model. Leaving is what saves: the back button in the top bar and the phone's way back
 * both call the delegate's save, which closes the screen once the setting is stored and leaves it
 * open if that fails.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { skillStrings } from "@/state/terms/skillStrings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { categoryStrings } from "../categoryStrings";
import { AutoArchiveScreenDelegate, ObservableAutoArchiveScreen } from "./AutoArchiveScreenDelegate";

export const AutoArchiveScreenContainer = defineScreen({
  name: ScreenName.AUTO_ARCHIVE_SCREEN,
  topBarID: "AUTO_ARCHIVE_TOP_BAR",
  // Only the starting values come from the user's settings. Changes stay in the model until they
  // are saved, so a failed save leaves the stored rule as it was.
  model: ({ rootStore }) => new ObservableAutoArchiveScreen(rootStore.userStore.settings.globalAutoArchive),
  delegate: (screen) => new AutoArchiveScreenDelegate(screen),
  // `save` is passed on as a bare function, as are setEnabled and the two level menu methods in
  // the view. The delegate must define them so that they don't depend on the caller's `this`.
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({
      title: () => strings.Auto_Archive,
      left: createBackButton(screenDelegate.save),
    }),
  // The phone's own way back saves too.
  onBack: ({ screenDelegate }) => {
    screenDelegate.save();
    // Marks the press as handled, as in React Native's BackHandler. Closing is then left to save,
    // which may have to keep the screen open.
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    const { screenLayout, autoArchiveEnabled } = observableScreen;
    // Shared by both level rows. With auto-archiving off they can't be pressed, but they still
    // show their levels.
    const level = { disabled: !autoArchiveEnabled, showArrow: true };
    return (
      <Screen testID="AUTO_ARCHIVE_SCREEN" observableScreen={observableScreen}>
        <PageScrollView
          contentContainerStyle={{
            paddingVertical: 16,
            paddingHorizontal: getPageMargin(screenLayout.width),
          }}
        >
          <RowCard>
            <SwitchRow
              testID="AUTO_ARCHIVE_TOGGLE_BTN"
              icon="archive"
              leftText={strings.Auto_Archive}
              description={categoryStrings.autoArchiveDesc}
              value={autoArchiveEnabled}
              onChange={screenDelegate.setEnabled}
            />
            <SectionRow
              {...level}
              testID="SHOW_SELECT_SR_LEVEL_MENU_BTN"
              icon="layers"
              leftText={skillStrings.input}
              rightText={formatString(strings.Level, observableScreen.spacedRepetitionLevelThreshold)}
              onPress={screenDelegate.showLevelMenuForSpacedRepetition}
            />
            <SectionRow
              {...level}
              testID="SHOW_SELECT_WR_LEVEL_MENU_BTN"
              icon="edit-3"
              leftText={skillStrings.writing}
              rightText={formatString(strings.Level, observableScreen.writingLevelThreshold)}
              onPress={screenDelegate.showLevelMenuForWriting}
            />
          </RowCard>
        </PageScrollView>
      </Screen>
    );
  },
});
