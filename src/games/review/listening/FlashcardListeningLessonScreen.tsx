import { observer } from "mobx-react-lite";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatString } from "@/core/strings/formatString";
import { Button } from "@/ui-framework/controls/Button";
import { CardStage } from "../card/CardStage";
import { ReviewCard } from "../card/ReviewCard";
import { ReviewResultView } from "../lesson/ReviewResultView";
import { reviewStrings } from "../reviewStrings";
import type { FlashcardListeningLessonScreenDelegate } from "./FlashcardListeningLessonScreenDelegate";
import { ListeningControls } from "./ListeningControls";
import type { ObservableFlashcardListeningLessonScreen } from "./ObservableFlashcardListeningLessonScreen";

interface Props {
  screen: ObservableFlashcardListeningLessonScreen;
  delegate: FlashcardListeningLessonScreenDelegate;
}

export const FlashcardListeningLessonScreen = observer(function FlashcardListeningLessonScreen(props: Props) {
  const { screen, delegate } = props;
  if (screen.shouldShowResult.get()) {
    const { size } = screen.gradeListState.gradeList;
    const text = formatString(reviewStrings.reviewed, size, screen.reviewState.total);
    return <ReviewResultView screen={screen} delegate={delegate} text={text} />;
  }
  return (
    <CardStage
      screen={screen}
      quit={delegate.quit}
      controls={
        <Button
          testID="END_BTN"
          kind="text"
          size={ButtonSize.NORMAL}
          text={reviewStrings.end}
          onPress={delegate.end}
        />
      }
      bottom={<ListeningControls {...props} />}
    >
      <ReviewCard screen={screen} delegate={delegate} />
    </CardStage>
  );
});
