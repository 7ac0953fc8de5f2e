import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { FormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { HistoryLoginScreen } from "./HistoryLoginScreen";
import { HistoryLoginScreenDelegate, type SignInOperations } from "./HistoryLoginScreenDelegate";
import { HistoryLoginScreenIds } from "./HistoryLoginScreenIds";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.HISTORY_LOGIN_SCREEN]: SignInOperations;
  }
}

export const HistoryLoginScreenContainer = defineScreen({
  name: ScreenName.HISTORY_LOGIN_SCREEN,
  styles: createScreenStyles(FormScreenStyle, ScreenName.HISTORY_LOGIN_SCREEN),
  title: "History",
  delegate: ({ passedProps, navigatorDelegate }) =>
    new HistoryLoginScreenDelegate(passedProps, navigatorDelegate),
  view: ({ props, observableScreen, screenDelegate }) => (
    <Screen testID={HistoryLoginScreenIds.SCREEN} observableScreen={observableScreen}>
      <HistoryLoginScreen
        screenLayout={observableScreen.screenLayout}
        histories={props.rootStore.historyLoginStore.histories}
        onPress={screenDelegate.signInAgain}
      />
    </Screen>
  ),
});
