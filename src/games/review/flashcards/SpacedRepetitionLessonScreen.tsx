import { observer } from "mobx-react-lite";
import { formatString } from "@/core/strings/formatString";
import { CardStage } from "../card/CardStage";
import type { ObservableSpacedRepetitionLessonScreen } from "../card/ObservableSpacedRepetitionLessonScreen";
import { ReviewActionBar } from "../card/ReviewActionBar";
import { ReviewBottom } from "../card/ReviewBottom";
import { ReviewCard } from "../card/ReviewCard";
import { ReviewResultView } from "../lesson/ReviewResultView";
import { reviewStrings } from "../reviewStrings";
import type { SpacedRepetitionLessonScreenDelegate } from "./SpacedRepetitionLessonScreenDelegate";

interface Props {
  screen: ObservableSpacedRepetitionLessonScreen;
  delegate: SpacedRepetitionLessonScreenDelegate;
  openToolTip(): void;
}

export const SpacedRepetitionLessonScreen = observer(function SpacedRepetitionLessonScreen(props: Props) {
  const { screen, delegate, openToolTip } = props;
  if (screen.shouldShowResult.get()) {
    const { size } = screen.gradeListState.gradeList;
    const text = formatString(reviewStrings.reviewed, size, screen.reviewState.total);
    return <ReviewResultView screen={screen} delegate={delegate} text={text} />;
  }
  return (
    <CardStage
      screen={screen}
      quit={delegate.quit}
      controls={<ReviewActionBar delegate={delegate} />}
      bottom={
        <ReviewBottom
          screen={screen}
          showAnswer={delegate.showAnswer}
          next={delegate.nextItem}
          setGrade={delegate.setGrade}
          openToolTip={openToolTip}
        />
      }
    >
      <ReviewCard screen={screen} delegate={delegate} />
    </CardStage>
  );
});
