/*
 * Draws the page of links to social networks: an introductory text above one group of rows.
 * Pressing a row calls a method of the screen's delegate, which opens the address and deals with a
 * link that won't open. Nothing is kept here between presses, so the rows can be pressed in any
 * order.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createSettingsStyles } from "../shared/createSettingsStyles";
import { IntroText } from "../shared/IntroText";
import { SettingsGroup } from "../shared/SettingsGroup";
import { FollowUsScreenDelegate } from "./FollowUsScreenDelegate";

export const FollowUsScreenContainer = defineScreen({
  name: ScreenName.FOLLOW_US_SCREEN,
  styles: createSettingsStyles(ScreenName.FOLLOW_US_SCREEN, "FOLLOW_US_TOP_BAR"),
  title: "Follow_Us",
  delegate: ({ screenFactory }) =>
    new FollowUsScreenDelegate(
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
    ),
  // The handlers go to the rows without a wrapper. That works because they are arrow functions
  // held in fields, which keep their `this`.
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
