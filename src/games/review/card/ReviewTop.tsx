/*
 * Draws the line above a review card, with the question on the left and the menu button on the
 * right. It holds no state and follows the observed review state; opening the menu is left to the
 * caller.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { ExampleText } from "@/exercises/stage/ExampleText";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { reviewStrings } from "../reviewStrings";
import type { ObservableReviewState } from "./ObservableReviewState";

interface Props {
  reviewState: ObservableReviewState;
  showMenu(): void;
}

/** What the card asks, and the menu of its term. */
export const ReviewTop = observer(function ReviewTop({ reviewState, showMenu }: Props) {
  const { shouldShowAnswer, currentQuestionType } = reviewState;
  // Only "forward" asks for the meaning; the other type asks for the word.
  const question = currentQuestionType === "forward" ? strings.whatDoesThisMean : strings.whatDoesThisWord;
  // The question gives way to an empty text when the answer shows, while the button stays on the
  // right.
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <ExampleText text={shouldShowAnswer ? "" : question} style={styles.text} />
      </View>
      <StageButton
        testID="MORE_BTN"
        icon="more-horizontal"
        label={reviewStrings.more}
        isQuiet
        onPress={showMenu}
      />
    </View>
  );
});

/**
 * The title may shrink and wrap, so a long question does not push the button out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginRight: -10 },
  title: { flexShrink: 1, flexDirection: "row", flexWrap: "wrap", paddingVertical: 8 },
  text: { color: stage.text, fontSize: 18, lineHeight: 24 },
});
