/*
 * Shows the check-in page: the cycle of days with its button, and below it the last coin
 * transactions. The model holds what is shown and the delegate alone changes it, first by the
 * fetch on mount and later by the button. Until the first fetch ends the page shows a loading
 * view, and an error view with a retry if that fetch fails. The two parts are observers of their
 * own and get the whole open screen as their props.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CoinPage } from "../coins/CoinPage";
import { coinStrings } from "../coins/coinStrings";
import { CheckInDay } from "./CheckInDay";
import { CheckinScreenDelegate, ObservableCheckinScreen } from "./CheckinScreenDelegate";
import { TransactionRow } from "./TransactionRow";

type Props = OpenScreen<object, ObservableCheckinScreen, CheckinScreenDelegate>;

/**
 * An upper limit: a history of four gives four rows, as slice stops at the end of the list.
 */
const SHOWN_TRANSACTIONS = 10;
/** The days of a row, where the screen is higher than wide. */
const HALF = 5;

/** The ten days of the check-in, today's coins, and where the last ones came from. */
export const CheckinScreenContainer = defineScreen({
  name: ScreenName.CHECK_IN_SCREEN,
  // The stored user's flag serves until the history comes and replaces it. Without a user the day
  // counts as not checked in.
  model: ({ rootStore }) => new ObservableCheckinScreen(rootStore.userStore.currentUser?.checkedIn ?? false),
  delegate: (screen) => new CheckinScreenDelegate(screen),
  view: (screen) => {
    const { observableScreen, screenDelegate } = screen;
    // Loading is asked about before failure, so the first fetch and a retry both show the loading
    // view. The error view needs loading to be over.
    const { loading, hasFailed } = observableScreen;
    return (
      <CoinPage screen={screen} title={coinStrings.checkInTitle}>
        {loading ? (
          <StateView kind="loading" onAction={screenDelegate.fetchCoinHistory} />
        ) : hasFailed ? (
          <StateView kind="error" onAction={screenDelegate.fetchCoinHistory} />
        ) : (
          <>
            <Cycle {...screen} />
            <Transactions {...screen} />
          </>
        )}
      </CoinPage>
    );
  },
  // The model starts out as loading, so this call is what gets the page past its loading view.
  onMount: ({ screenDelegate }) => screenDelegate.fetchCoinHistory(),
});

/**
 * Wrapped in observer so that it draws itself again when an observable it reads changes, such as
 * isCheckingIn during a check-in.
 */
const Cycle = observer(function Cycle({ observableScreen, screenDelegate }: Props) {
  // The value of indexAnimation is undefined until a check-in succeeds, so no tile grows when the
  // page opens.
  const { renderArray, currentDay, isCheckedIn, isCheckingIn, coins, indexAnimation } = observableScreen;
  const { text, secondaryText } = usePalette();
  const { checkInText, checkInStarts, checkInButton, checkInPlain, checkedIn } = coinStrings;
  // Undefined while the amounts aren't known. That and 0 both give the button its plain text,
  // while 5 would put the 5 into the text. Once checked in, the button says so whatever the
  // amount.
  const today = coins[currentDay];
  const { width, height } = observableScreen.screenLayout;
  // A wide screen gets all ten days in one row. Otherwise the days split into 0 to 4 and 5 to 9,
  // and the first day of each row, 0 or 5, serves as its key.
  const rows = width > height ? [renderArray] : [renderArray.slice(0, HALF), renderArray.slice(HALF)];
  return (
    <Card style={styles.card}>
      <View style={styles.texts}>
        <DefaultText kind="listTitle" style={[styles.text, { color: text }]}>
          {checkInText}
        </DefaultText>
        <DefaultText kind="note" style={[styles.text, { color: secondaryText }]}>
          {checkInStarts}
        </DefaultText>
      </View>
      {rows.map((days) => (
        <View key={days[0]} style={styles.days}>
          {days.map((day) => (
            <CheckInDay
              key={day}
              day={day}
              coin={coins[day]}
              isDone={observableScreen.isDone(day)}
              isToday={day === currentDay}
              isNew={day === indexAnimation}
            />
          ))}
        </View>
      ))}
      <Button
        testID="CHECK_IN_NOW_BTN"
        size={ButtonSize.X_LARGE}
        text={isCheckedIn ? checkedIn : today ? formatString(checkInButton, today) : checkInPlain}
        disabled={isCheckedIn || isCheckingIn}
        onPress={screenDelegate.checkIn}
      />
    </Card>
  );
});

/**
 * Each row's key joins activity and time, since the same activity can come back on another day.
 */
const Transactions = observer(function Transactions({ observableScreen }: Props) {
  // Shown in the order in which they came; nothing is sorted here, so the first ten of the list
  // count as the latest.
  const { latestTransactions } = observableScreen;
  const { text, secondaryText } = usePalette();
  return (
    <Card>
      <DefaultText kind="listTitle" style={{ color: text }}>
        {coinStrings.latest}
      </DefaultText>
      {latestTransactions.length === 0 ? (
        <DefaultText kind="translation" style={{ color: secondaryText }}>
          {coinStrings.noTransactions}
        </DefaultText>
      ) : (
        latestTransactions
          .slice(0, SHOWN_TRANSACTIONS)
          .map((transaction) => (
            <TransactionRow
              key={`${transaction.activity}${transaction.created_at}`}
              transaction={transaction}
            />
          ))
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12 },
  texts: { gap: 4 },
  text: { textAlign: "center" },
  days: { flexDirection: "row", gap: 4 },
});
