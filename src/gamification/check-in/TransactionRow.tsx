/*
 * Draws one line of the coin history: what it was for, its date and its points. The activity's
 * name from the server is turned into a text of the app before it is shown.
 */
import { StyleSheet, View } from "react-native";
import { formatDate } from "@/core/strings/formatDate";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { coinStrings } from "../coins/coinStrings";
import type { CoinHistory } from "../service/learningAnswers";

/** What coins were given or taken for, by the server's names. One it learnt later stands as it came. */
function getActivityName(activity: string): string {
  // The value type allows undefined, since the key is a plain string and may be missing from the
  // table.
  const names: Record<string, string | undefined> = {
    check_in: coinStrings.check_in,
    buy_freeze: coinStrings.buy_freeze,
    get_streak: coinStrings.get_streak,
    level_up: coinStrings.level_up,
    fill_up_profile: coinStrings.fill_up_profile,
    rate_app: coinStrings.rate_app,
    view_ads: coinStrings.view_ads,
    daily_open_app: coinStrings.daily_open_app,
    first_sign_in: coinStrings.first_sign_in,
  };
  // The name "level_up" gives its own text, while a name outside the table is returned unchanged,
  // so the row still has a label.
  return names[activity] ?? activity;
}

interface Props {
  /**
   * Taken from the element type of the history, so the row follows any change to that type.
   */
  transaction: CoinHistory["transactions"][number];
}

/** Coins that came or went. */
export function TransactionRow({ transaction }: Props) {
  const { activity, point, created_at } = transaction;
  // Points above 0 get a plus sign and the success colour: 5 reads "+5". A negative number brings
  // its own minus, so -20 stays "-20" in the normal text colour, as does 0.
  const { text, note, success, hairline } = usePalette();
  return (
    <View accessible style={[styles.row, { borderBottomColor: hairline }]}>
      <DefaultText style={[styles.name, { color: text }]}>{getActivityName(activity)}</DefaultText>
      <DefaultText kind="note" style={{ color: note }}>
        {formatDate(new Date(created_at))}
      </DefaultText>
      <DefaultText kind="label" style={[styles.point, { color: point > 0 ? success : text }]}>
        {point > 0 ? `+${point}` : point}
      </DefaultText>
    </View>
  );
}

/**
 * The name takes the width that is left, and the points are aligned right, so amounts of different
 * length end at the same edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  name: { flex: 1 },
  point: { minWidth: 44, textAlign: "right" },
});
