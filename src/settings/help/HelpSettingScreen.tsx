/*
 * Lists the ways to get help: the tutorial, the blog and the help center. Two rows name a `screen`
 * and leave the navigation to SettingsGroup, while the blog row opens a web page in the browser
 * modal through its own handler.
 */
import { onboardingStrings } from "@/account/onboarding/onboardingStrings";
import { env } from "@/core/config/env";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SettingsGroup } from "../shared/SettingsGroup";

/**
 * Serves as both the row's text and the modal's title, and is the same in every language.
 */
const BLOG = "Tovi Blog";

export const HelpSettingScreenContainer = defineScreen({
  name: ScreenName.HELP_SETTING_SCREEN,
  topBarID: "MORE_TOP_BAR",
  title: () => strings.blogAndHelpCenter,
  view: ({ observableScreen, navigatorDelegate }) => (
    <SettingsPage testID="HELP_SETTING_SCREEN" observableScreen={observableScreen}>
      <SettingsGroup
        navigatorDelegate={navigatorDelegate}
        rows={[
          {
            testID: "QUICK_TUTORIAL_BTN",
            icon: "compass",
            text: onboardingStrings.tutorial,
            screen: ScreenName.QUICK_TUTORIAL_SCREEN,
          },
          {
            testID: "CONTACT_SUPPORT_BTN",
            icon: "edit-3",
            text: BLOG,
            onPress: () =>
              navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
                link: `${env.SERVER_URL}/blog`,
                screenTitle: BLOG,
              }),
          },
          {
            testID: "CONTACT_SUPPORT_BTN",
            icon: "life-buoy",
            text: strings.Help_center,
            screen: ScreenName.SUPPORT_US_SCREEN,
          },
        ]}
      />
    </SettingsPage>
  ),
});
