/*
 * Registers the change-of-password screen as a page and connects its state, delegate, top bar and
 * view. A password passed on opening goes into the state, the delegate works on that state, and
 * the view gets both the state and the save function as props.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ChangePasswordScreen } from "./ChangePasswordScreen";
import { ChangePasswordScreenDelegate } from "./ChangePasswordScreenDelegate";
import { ObservableChangePasswordScreen } from "./ObservableChangePasswordScreen";

/**
 * Other screens push this one by name, so the parameter they may pass is declared in the shared
 * map.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** The password, where it has just been typed. */
    [ScreenName.CHANGE_PASSWORD_SCREEN]: { currentPassword?: string };
  }
}

export const ChangePasswordScreenContainer = defineScreen({
  name: ScreenName.CHANGE_PASSWORD_SCREEN,
  factory: FormScreenFactory,
  kind: "page",
  topBarID: "CHANGE_PASSWORD_TOP_BAR",
  // Opened without a password, the form starts with an empty current one.
  model: ({ passedProps }) => new ObservableChangePasswordScreen(passedProps.currentPassword ?? ""),
  // The request dialogs are built here around the screen's own dialogDelegate and handed in
  // ready-made.
  delegate: ({ eventBus, observableScreen, navigatorDelegate, dialogDelegate }) =>
    new ChangePasswordScreenDelegate(
      eventBus,
      observableScreen,
      new RequestDialogs(dialogDelegate),
      navigatorDelegate,
    ),
  topBar: ({ navigatorDelegate, screenDelegate }) =>
    createSaveBar({
      title: () => strings.Change_Password,
      onBack: () => navigatorDelegate.dismissScreen(),
      onSave: screenDelegate.changePassword,
    }),
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <ChangePasswordScreen
      userStore={rootStore.userStore}
      observableScreen={observableScreen}
      onSave={screenDelegate.changePassword}
    />
  ),
});
