import { ScrollView, StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import type { LoginRecord } from "@/state/histories/ObservableHistoryLoginStore";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { StateView } from "@/ui-framework/controls/StateView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { isGuestEmail } from "../guestPasswords";
import { HistoryLoginScreenDelegate, type SignInOperations } from "./HistoryLoginScreenDelegate";
import { historyLoginStrings } from "./historyLoginStrings";

interface Props {
  screenLayout: Layout;
  histories: readonly LoginRecord[];
  onPress(account: LoginRecord): void;
}

/** Everybody who has signed in on this device. */
function HistoryLoginScreen({ screenLayout, histories, onPress }: Props) {
  if (histories.length === 0) return <StateView kind="empty" text={historyLoginStrings.empty} />;
  return (
    <ScrollView
      contentContainerStyle={[styles.page, { paddingHorizontal: getPageMargin(screenLayout.width) - 16 }]}
    >
      <SectionGroup>
        {histories.map((account) => {
          const { userId, email, displayName, createdAt } = account;
          const isGuest = isGuestEmail(email);
          return (
            <SectionRow
              key={userId}
              testID={`ACCOUNT_BTN_${email}`}
              icon="user"
              leftText={displayName || (isGuest ? historyLoginStrings.guest : email)}
              description={
                isGuest ? new Date(createdAt).toLocaleDateString(getLanguage()) : displayName && email
              }
              showArrow
              onPress={() => onPress(account)}
            />
          );
        })}
      </SectionGroup>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 8 } });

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
