/*
 * Registers the login history under its screen name and connects it to its data. The view gets the
 * layout, the records from the root store and the delegate's handler for a press, so it needs to
 * know neither store nor delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { HistoryLoginScreen } from "./HistoryLoginScreen";
import { HistoryLoginScreenDelegate, type SignInOperations } from "./HistoryLoginScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.HISTORY_LOGIN_SCREEN]: SignInOperations;
  }
}

export const HistoryLoginScreenContainer = defineScreen({
  name: ScreenName.HISTORY_LOGIN_SCREEN,
  kind: "page",
  title: () => strings.History,
  delegate: ({ passedProps, navigatorDelegate }) =>
    new HistoryLoginScreenDelegate(passedProps, navigatorDelegate),
  // signInAgain can be passed on bare because it is an arrow function held in a field and keeps
  // its own this.
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <Screen testID="HISTORY_LOGIN_SCREEN" observableScreen={observableScreen}>
      <HistoryLoginScreen
        screenLayout={observableScreen.screenLayout}
        histories={rootStore.historyLoginStore.histories}
        onPress={screenDelegate.signInAgain}
      />
    </Screen>
  ),
});
