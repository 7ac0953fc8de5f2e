import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { StateView } from "@/ui-framework/controls/StateView";
import { SignOutScreenDelegate } from "./SignOutScreenDelegate";
import { signOutStrings } from "./signOutStrings";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** The learner did not ask to leave: the sign-in form follows, in place of the welcome screen. */
    [ScreenName.SIGN_OUT_SCREEN]: { signsInAgain?: boolean };
  }
}

/** Shown alone: set it as the root to sign out. */
export const SignOutScreenContainer = defineScreen({
  name: ScreenName.SIGN_OUT_SCREEN,
  delegate: (screen) => new SignOutScreenDelegate(screen),
  onMount: ({ observer, screenDelegate }) =>
    observer.when(screenDelegate.didAllScreenNameUnmountedExceptSignOutScreen, screenDelegate.signOut),
  view: ({ observableScreen, screenDelegate }) => (
    <Screen observableScreen={observableScreen}>
      {screenDelegate.hasFailed.get() ? (
        <StateView kind="error" isLocal text={signOutStrings.failed} onAction={screenDelegate.signOut} />
      ) : (
        <LoadingView />
      )}
    </Screen>
  ),
});
