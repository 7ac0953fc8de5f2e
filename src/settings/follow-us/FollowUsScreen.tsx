/*
 * Shows an introduction and a group of rows leading to the social pages. The view only lays out
 * texts and icons; each press goes straight to a method of the delegate, which is made from the
 * open screen.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { IntroText } from "../shared/IntroText";
import { SettingsGroup } from "../shared/SettingsGroup";
import { FollowUsScreenDelegate } from "./FollowUsScreenDelegate";

export const FollowUsScreenContainer = defineScreen({
  name: ScreenName.FOLLOW_US_SCREEN,
  topBarID: "FOLLOW_US_TOP_BAR",
  // The title and the group header use two separate strings, Follow_Us and FOLLOW_US.
  title: () => strings.Follow_Us,
  delegate: (screen) => new FollowUsScreenDelegate(screen),
  // The delegate's methods are handed over without being called, so they must work without their
  // object in front.
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => (
    <SettingsPage testID="FOLLOW_US_SCREEN" observableScreen={observableScreen}>
      <IntroText>{strings.follow_desc}</IntroText>
      <SettingsGroup
        navigatorDelegate={navigatorDelegate}
        header={strings.FOLLOW_US}
        rows={[
          { icon: "twitter", text: "Twitter", onPress: screenDelegate.goToTwitter },
          { icon: "message-circle", text: "Reddit", onPress: screenDelegate.goToReddit },
          { icon: "facebook", text: strings.Facebook_Page, onPress: screenDelegate.goToFacebookPage },
        ]}
      />
    </SettingsPage>
  ),
});
