/*
 * Defines the sign-in screen out of separate parts: a factory makes the delegate for the model,
 * and the view hands both to SignInScreen. The top bar and the hooks use that delegate as well, so
 * a log-in started from the form is the one that leave can end.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { ObservableSignInScreen } from "./ObservableSignInScreen";
import { SignInScreen } from "./SignInScreen";
import { SignInScreenFactory } from "./SignInScreenFactory";

export const SignInScreenContainer = defineScreen({
  name: ScreenName.SIGN_IN_SCREEN,
  factory: SignInScreenFactory,
  kind: "page",
  model: () => new ObservableSignInScreen(),
  // The delegate must get the model that the view shows, as it reads the typed text from it and
  // writes the busy flag to it.
  delegate: ({ screenFactory, observableScreen }) =>
    screenFactory.createSignInScreenDelegate(observableScreen),
  topBar: ({ screenDelegate }) => {
    const history = new ObservableTopBarButton({
      testID: "HISTORY_BTN",
      text: strings.History,
      onPress: screenDelegate.openHistory,
    });
    return new ObservableTitleTopBar({
      title: () => strings.Log_in,
      left: createBackButton(screenDelegate.goBack),
      right: history,
    });
  },
  onAppear: ({ screenDelegate }) => screenDelegate.loadEmail(),
  onDisappear: ({ screenDelegate }) => screenDelegate.keepEmail(),
  onUnmount: ({ screenDelegate }) => screenDelegate.leave(),
  // goBack chooses between closing and the welcome screen by the depth of the navigation, so no
  // case is left over for the caller.
  onBack: ({ screenDelegate }) => {
    screenDelegate.goBack();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <SignInScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
