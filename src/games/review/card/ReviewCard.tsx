/*
 * Puts together a review card: the question line with its menu button, and below it the item that
 * turns from front to back. ReviewCard builds both faces from the same term and hands them to
 * ReviewItem, which picks the side by the review state. Speaking the term, opening the menu and
 * showing the answer are all left to the delegate.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { TOUCH_TARGET } from "@/core/theme/measures";
import { ExampleText } from "@/exercises/stage/ExampleText";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { reviewStrings } from "../reviewStrings";
import type { CardLessonDelegate } from "./CardLessonDelegate";
import type {
  ObservableReviewState,
  ObservableSpacedRepetitionLessonScreen,
} from "./ObservableSpacedRepetitionLessonScreen";
import { ReviewFace } from "./ReviewFace";
import { ReviewItem } from "./ReviewItem";

interface ReviewTopProps {
  reviewState: ObservableReviewState;
  showMenu(): void;
}

/** What the card asks, and the menu of its term. */
const ReviewTop = observer(function ReviewTop({ reviewState, showMenu }: ReviewTopProps) {
  const { shouldShowAnswer, currentQuestionType } = reviewState;
  // A type other than "forward" gets the reversed question. Once the answer shows, the text
  // becomes empty but the row stays, so the menu button keeps its place.
  const question = currentQuestionType === "forward" ? strings.whatDoesThisMean : strings.whatDoesThisWord;
  return (
    <View style={styles.row}>
      <View style={styles.balance} />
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

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", marginHorizontal: -10 },
  // As wide as the menu's button: the question stands in the middle of its card.
  balance: { width: TOUCH_TARGET },
  title: { flex: 1 },
  text: { color: stage.secondaryText, textAlign: "center" },
});

/**
 * The type parameter ties the delegate to the same kind of screen that is shown.
 */
interface Props<Screen extends ObservableSpacedRepetitionLessonScreen> {
  screen: Screen;
  delegate: CardLessonDelegate<Screen>;
}

/** The card in view, with its question above it. */
export const ReviewCard = observer(function ReviewCard<Screen extends ObservableSpacedRepetitionLessonScreen>(
  props: Props<Screen>,
) {
  // The delegate's functions are passed on detached from it, so one that uses "this" has to be
  // bound.
  const { screen, delegate } = props;
  const { reviewState } = screen;
  const isForward = reviewState.currentQuestionType === "forward";
  // A forward card has the term alone in front, a reversed card the meanings alone. With isBack
  // true both flags are true, whatever the question type.
  const createFace = (isBack: boolean) => (
    <ReviewFace
      vocabulary={reviewState.vocabulary}
      showsTerm={isForward || isBack}
      showsMeaning={!isForward || isBack}
      speakTerm={delegate.speakTerm}
    />
  );
  return (
    <>
      <ReviewTop reviewState={reviewState} showMenu={delegate.showMenu} />
      <ReviewItem
        reviewState={reviewState}
        showAnswer={delegate.showAnswer}
        front={createFace(false)}
        back={createFace(true)}
      />
    </>
  );
});
