/*
 * Draws a card with a coloured count for each of the five grades, and below it the share of
 * well-known terms and a total grade. The counts come from the shared grade state and are grouped
 * into good and bad answers, from which ObservableGradedResult derives both results. Since the
 * state is read while the observer renders, a grade changed elsewhere can redraw the card.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { Grade } from "@/core/enums/Grade";
import { formatString } from "@/core/strings/formatString";
import { getSigns } from "@/core/strings/getSigns";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import type { ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ObservableGradedResult } from "../../framework/models/ObservableGradedResult";
import { getGradeName } from "../../review/card/getGradeName";
import { gradeStrings } from "../gradeStrings";

/** How often each grade was given, and what that makes of the play. */
export const ReviewGradeSummary = observer(function ReviewGradeSummary({
  state,
}: {
  state: ObservableGradeListState;
}) {
  // Stays above the early return below, as React needs the same hooks in the same order on each
  // render.
  const { surface, text, secondaryText, hairline } = usePalette();
  const { numOfPoor, numOfFair, numOfGood, numOfGreat, numOfSuperb } = state;
  // From lowest to highest, which is also the order on screen. "as const" keeps each entry a pair,
  // so that the grade can index gradeMap and the count stays a number.
  const counts = [
    [Grade.POOR, numOfPoor],
    [Grade.FAIR, numOfFair],
    [Grade.GOOD, numOfGood],
    [Grade.GREAT, numOfGreat],
    [Grade.SUPERB, numOfSuperb],
  ] as const;
  // Good and better count as correct, poor and fair as wrong. With 1 poor, 2 fair, 3 good, 2 great
  // and 2 superb, 7 and 3 are passed.
  const { correctPercentage, grade: total } = new ObservableGradedResult(
    config.quiz.gradeScale,
    numOfGood + numOfGreat + numOfSuperb,
    numOfPoor + numOfFair,
  );
  if (correctPercentage === null) return null;
  // The brackets around the total further down matter: "+" binds tighter than "??", so without
  // them a missing total would never turn into "N/A".
  return (
    <View testID="FEEDBACK_SUMMARY" style={[styles.card, { backgroundColor: surface }]}>
      <View style={styles.counts}>
        {counts.map(([grade, count]) => (
          <View key={grade} accessible style={styles.count}>
            <View style={[styles.number, { backgroundColor: config.reviewGrade.gradeMap[grade].color }]}>
              <DefaultText kind="label" style={{ color: paint.white }}>
                {count}
              </DefaultText>
            </View>
            <DefaultText kind="small" style={[styles.name, { color: secondaryText }]}>
              {getGradeName(grade)}
            </DefaultText>
          </View>
        ))}
      </View>
      <View style={[styles.result, { borderTopColor: hairline }]}>
        <DefaultText kind="label" style={[styles.share, { color: secondaryText }]}>
          {formatString(gradeStrings.knownWell, correctPercentage)}
        </DefaultText>
        <DefaultText kind="listTitle" style={{ color: text }}>
          {strings.Grade + getSigns().colon + (total ?? "N/A")}
        </DefaultText>
      </View>
    </View>
  );
});

/**
 * Each count takes an equal share of the row. The radius of 18 is half the minimum size, which
 * gives a circle that widens for long numbers.
 */
const styles = StyleSheet.create({
  card: { gap: 12, borderRadius: corners.card, padding: 16 },
  counts: { flexDirection: "row", gap: 2 },
  count: { flex: 1, alignItems: "center", gap: 4 },
  number: { minWidth: 36, minHeight: 36, borderRadius: 18, alignItems: "center", justifyContent: "center" },
  name: { textAlign: "center" },
  result: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingTop: 12,
    borderTopWidth: 1,
  },
  share: { flex: 1 },
});
