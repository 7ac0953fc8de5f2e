/*
 * Defines the login history screen: a list of the accounts in the history store, or a notice when
 * there are none. A press on a row hands the whole record to the delegate, which looks up a
 * guest's kept password, dismisses this screen and then calls the sign-in operation that fits the
 * record's provider. Those operations come in as the screen's params, so whoever opens the screen
 * decides how signing in is done.
 */
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatDate } from "@/core/strings/formatDate";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { isGuestEmail } from "../guestPasswords";
import { HistoryLoginScreenDelegate, type SignInOperations } from "./HistoryLoginScreenDelegate";
import { historyLoginStrings } from "./historyLoginStrings";

/**
 * Merged into the shared interface, which ties this screen name to its params. TypeScript demands
 * the same type wherever the same key is declared again.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.HISTORY_LOGIN_SCREEN]: SignInOperations;
  }
}

/** Everybody who has signed in on this device. */
export const HistoryLoginScreenContainer = defineScreen({
  name: ScreenName.HISTORY_LOGIN_SCREEN,
  title: () => strings.History,
  delegate: (screen) => new HistoryLoginScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { histories } = rootStore.historyLoginStore;
    // Sits 16 closer to the edge than the page margin: a margin of 24 leaves a padding of 8.
    const paddingHorizontal = getPageMargin(observableScreen.screenLayout.width) - 16;
    return (
      <Screen testID="HISTORY_LOGIN_SCREEN" observableScreen={observableScreen}>
        {histories.length === 0 ? (
          <StateView kind="empty" text={historyLoginStrings.empty} />
        ) : (
          <PageScrollView contentContainerStyle={[styles.page, { paddingHorizontal }]}>
            <SectionGroup>
              {histories.map((account) => {
                const { userId, email, displayName, createdAt } = account;
                // Guests are told by the domain of their address. A guest without a name is listed
                // as "Guest" with the creation date, which tells several of them apart. Others
                // show name over address, or the address alone, since an empty displayName also
                // leaves the description empty.
                const isGuest = isGuestEmail(email);
                return (
                  <SectionRow
                    key={userId}
                    testID={`ACCOUNT_BTN_${email}`}
                    icon="user"
                    leftText={displayName || (isGuest ? historyLoginStrings.guest : email)}
                    description={isGuest ? formatDate(new Date(createdAt)) : displayName && email}
                    showArrow
                    onPress={() => screenDelegate.signInAgain(account)}
                  />
                );
              })}
            </SectionGroup>
          </PageScrollView>
        )}
      </Screen>
    );
  },
});

/**
 * Only the vertical padding is fixed; the horizontal one depends on the screen's width and is
 * added in the view.
 */
const styles = StyleSheet.create({ page: { paddingVertical: 8 } });
