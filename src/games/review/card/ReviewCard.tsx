import { observer } from "mobx-react-lite";
import type { CardLessonDelegate } from "./CardLessonDelegate";
import type { ObservableSpacedRepetitionLessonScreen } from "./ObservableSpacedRepetitionLessonScreen";
import { ReviewFace } from "./ReviewFace";
import { ReviewItem } from "./ReviewItem";
import { ReviewTop } from "./ReviewTop";

interface Props<Screen extends ObservableSpacedRepetitionLessonScreen> {
  screen: Screen;
  delegate: CardLessonDelegate<Screen>;
}

/** The card in view, with its question above it. */
export const ReviewCard = observer(function ReviewCard<Screen extends ObservableSpacedRepetitionLessonScreen>(
  props: Props<Screen>,
) {
  const { screen, delegate } = props;
  const { reviewState } = screen;
  const isForward = reviewState.currentQuestionType === "forward";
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
