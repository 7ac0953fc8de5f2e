/*
 * Ties a card's turning and its change to the next card to the review state, with both faces
 * handed in ready made.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Transition } from "@/ui-framework/controls/Transition";
import { FlipCard } from "../../framework/views/FlipCard";
import type { ObservableReviewState } from "./ObservableSpacedRepetitionLessonScreen";

interface Props {
  reviewState: ObservableReviewState;
  showAnswer(): void;
  front: ReactNode;
  back: ReactNode;
}

/** The card of a lesson, which turns to its answer. */
export const ReviewItem = observer(function ReviewItem(props: Props) {
  const { reviewState, showAnswer, front, back } = props;
  const { shouldRunFadeOutAnimation, shouldShowAnswer, currentIndex, vocabulary } = reviewState;
  // The index and the term together name the card, so a term replaced in place also counts as a
  // new one. As a key it mounts a new FlipCard, which keeps the next card from inheriting the
  // turned state of the last.
  const card = `${currentIndex} ${vocabulary.vocabularyId}`;
  // Once the answer shows, a touch on the card does nothing.
  return (
    <Transition step={card} isLeaving={shouldRunFadeOutAnimation}>
      <FlipCard
        key={card}
        fills
        isTurned={shouldShowAnswer}
        onPress={shouldShowAnswer ? undefined : showAnswer}
        front={front}
        back={back}
      />
    </Transition>
  );
});
