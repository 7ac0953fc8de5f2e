import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { StageButton } from "@/exercises/stage/StageButton";
import { reviewStrings } from "../reviewStrings";
import type { ObservableReviewState } from "./ObservableReviewState";
import { TopbarGameTitle } from "./TopbarGameTitle";

interface Props {
  reviewState: ObservableReviewState;
  showMenu(): void;
}

/** What the card asks, and the menu of its term. */
export const ReviewTop = observer(function ReviewTop({ reviewState, showMenu }: Props) {
  const { shouldShowAnswer, currentQuestionType } = reviewState;
  const question = currentQuestionType === "forward" ? strings.whatDoesThisMean : strings.whatDoesThisWord;
  return (
    <View style={styles.row}>
      <TopbarGameTitle text={shouldShowAnswer ? "" : question} canLookUp noBackground styles={styles.title} />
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

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginRight: -10 },
  title: { paddingHorizontal: 0 },
});
