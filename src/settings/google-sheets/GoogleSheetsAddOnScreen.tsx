/*
 * Shows an introduction and two guides for the spreadsheet add-on. Both guides open in the in-app
 * browser screen as a modal, with the address taken from config and the row's own text used again
 * as the modal's title.
 */
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { IntroText } from "../shared/IntroText";
import { SettingsGroup } from "../shared/SettingsGroup";

/** About collecting words in a spreadsheet. */
export const GoogleSheetsAddOnScreenContainer = defineScreen({
  name: ScreenName.GOOGLE_SHEETS_ADD_ON_SCREEN,
  topBarID: "GOOGLE_SHEETS_ADD_ON_TOP_BAR",
  // A function, so the text is looked up when the title is asked for and not while the module
  // loads.
  title: () => strings.Google_Sheets_Add_On,
  view: ({ observableScreen, navigatorDelegate }) => {
    const { installTutorial, useTutorial } = config.links.wendSheetsAddOn;
    // Called while drawing, it gives back the press handler. Without the second arrow the modal
    // would open during drawing and not on a press.
    const show = (link: string, screenTitle: string) => () =>
      navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, { link, screenTitle });
    return (
      <SettingsPage testID="GOOGLE_SHEETS_ADD_ON_SCREEN" observableScreen={observableScreen}>
        <IntroText>{strings.google_sheets_test}</IntroText>
        <SettingsGroup
          navigatorDelegate={navigatorDelegate}
          header={strings.TUTORIALS}
          rows={[
            {
              icon: "download",
              text: strings.Installation_guide,
              onPress: show(installTutorial, strings.Installation_guide),
            },
            {
              icon: "help-circle",
              text: strings.Usage_guide,
              onPress: show(useTutorial, strings.Usage_guide),
            },
          ]}
        />
      </SettingsPage>
    );
  },
});
