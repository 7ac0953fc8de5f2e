/*
 * Registers the security screen with its styles and title, and hands its view two functions for
 * moving on.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { InnerFormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecurityScreen } from "./SecurityScreen";
import { SecurityScreenIds } from "./SecurityScreenIds";

export const SecurityScreenContainer = defineScreen({
  name: ScreenName.SECURITY_SCREEN,
  styles: createScreenStyles(InnerFormScreenStyle, ScreenName.SECURITY_SCREEN, {
    testID: SecurityScreenIds.TOP_BAR,
  }),
  title: "Security",
  // Each function pushes one screen by name. The password screen gets no parameters here, so its
  // current password starts empty and the learner has to type it.
  view: ({ props, observableScreen, navigatorDelegate }) => (
    <SecurityScreen
      userStore={props.rootStore.userStore}
      observableScreen={observableScreen}
      navigateToChangeEmailScreen={() => navigatorDelegate.push(ScreenName.CHANGE_EMAIL_SCREEN)}
      navigateToChangePasswordScreen={() => navigatorDelegate.push(ScreenName.CHANGE_PASSWORD_SCREEN)}
    />
  ),
});
