import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { FormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { ObservableSignInScreen } from "./ObservableSignInScreen";
import { SignInScreen } from "./SignInScreen";
import { SignInScreenFactory } from "./SignInScreenFactory";

export const SignInScreenContainer = defineScreen({
  name: ScreenName.SIGN_IN_SCREEN,
  factory: SignInScreenFactory,
  styles: createScreenStyles(FormScreenStyle, ScreenName.SIGN_IN_SCREEN),
  model: ({ componentId }) => new ObservableSignInScreen(componentId, ScreenName.SIGN_IN_SCREEN),
  delegate: ({ screenFactory, observableScreen }) =>
    screenFactory.createSignInScreenDelegate(observableScreen),
  topBar: ({ screenDelegate }) => {
    const history = new ObservableTopBarButton(
      "HISTORY_BTN",
      strings.History,
      null,
      screenDelegate.openHistory,
    );
    return new ObservableTitleTopBar(
      "",
      createBackButton(screenDelegate.goBack),
      history,
      false,
      0,
      "Log_in",
    );
  },
  onAppear: ({ screenDelegate }) => screenDelegate.getEmail(),
  onDisappear: ({ screenDelegate }) => screenDelegate.keepEmail(),
  onUnmount: ({ screenDelegate }) => screenDelegate.leave(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.goBack();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <SignInScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
