/*
 * Sums up a play in a card: the number of terms for each grade, the share known well and an
 * overall grade. The counts come from the observable state, so changing a grade on the screen
 * updates the card at once. The five grades are split into right and wrong to work out the share.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { Feedback } from "@/core/enums/Feedback";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import type { ObservableFeedbackListState } from "@/exercises/play/ObservableFeedbackListState";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";
import { ObservableGradedResult } from "../../framework/models/ObservableGradedResult";
import { getGradeName } from "../../review/card/getGradeName";
import { feedbackStrings } from "../feedbackStrings";

/**
 * Read once when the module loads, so the card keeps the dark palette whatever theme the app uses.
 */
const { surface, text, secondaryText, hairline } = getPalette(Theme.DARK);

/** How often each grade was given, and what that makes of the play. */
export const ReviewFeedbackSummary = observer(function ReviewFeedbackSummary({
  state,
}: {
  state: ObservableFeedbackListState;
}) {
  const { numOfPoor, numOfFair, numOfGood, numOfGreat, numOfSuperb } = state;
  // Runs from the worst grade to the best, which is also the order of the columns from left to
  // right.
  const counts = [
    [Feedback.POOR, numOfPoor],
    [Feedback.FAIR, numOfFair],
    [Feedback.GOOD, numOfGood],
    [Feedback.GREAT, numOfGreat],
    [Feedback.SUPERB, numOfSuperb],
  ] as const;
  // Good and better count as right, poor and fair as wrong. With 1 poor, 1 fair, 2 good, 4 great
  // and no superb, 6 right ones stand against 2 wrong ones.
  const { correctPercentage, grade } = new ObservableGradedResult(
    config.quiz.gradeScale,
    numOfGood + numOfGreat + numOfSuperb,
    numOfPoor + numOfFair,
  );
  // Without a percentage there is no result to show, so the whole card is left out, counts
  // included.
  if (correctPercentage === null) return null;
  // Each count and its name are grouped by `accessible`, so a screen reader reads them as one
  // element. A missing overall grade is written as N/A.
  return (
    <View testID="FEEDBACK_SUMMARY" style={styles.card}>
      <View style={styles.counts}>
        {counts.map(([feedback, count]) => (
          <View key={feedback} accessible style={styles.count}>
            <View
              style={[styles.number, { backgroundColor: config.reviewFeedback.feedbackMap[feedback].color }]}
            >
              <DefaultText kind="label" style={{ color: paint.white }}>
                {count}
              </DefaultText>
            </View>
            <DefaultText kind="small" style={styles.name}>
              {getGradeName(feedback)}
            </DefaultText>
          </View>
        ))}
      </View>
      <View style={styles.result}>
        <DefaultText kind="label" style={styles.share}>
          {formatString(feedbackStrings.knownWell, correctPercentage)}
        </DefaultText>
        <DefaultText
          kind="listTitle"
          style={{ color: text }}
        >{`${strings.Grade}: ${grade ?? "N/A"}`}</DefaultText>
      </View>
    </View>
  );
});

/**
 * A radius of 18 is half of the smallest width and height, 36, so a short count sits in a circle.
 * A longer number widens it into a pill.
 */
const styles = StyleSheet.create({
  card: { gap: 12, borderRadius: corners.card, padding: 16, backgroundColor: surface },
  counts: { flexDirection: "row", gap: 2 },
  count: { flex: 1, alignItems: "center", gap: 4 },
  number: { minWidth: 36, minHeight: 36, borderRadius: 18, alignItems: "center", justifyContent: "center" },
  name: { color: secondaryText, textAlign: "center" },
  result: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: hairline,
  },
  share: { flex: 1, color: secondaryText },
});
