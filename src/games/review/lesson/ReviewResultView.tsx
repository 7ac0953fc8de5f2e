import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { GameResultCard } from "@/exercises/stage/GameResultCard";
import { GradesNotSaved } from "@/exercises/stage/GradesNotSaved";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ResultPage } from "@/ui-framework/controls/ResultPage";
import { DueAndNewCounts } from "../../framework/counts/DueAndNewCounts";
import { ResultButtons } from "../../framework/views/ResultButtons";
import { QuizStage } from "../../quiz/QuizStage";
import type { ObservableReviewLesson } from "./ObservableReviewLesson";
import type { ReviewLessonDelegate } from "./ReviewLessonDelegate";

interface Props {
  screen: ObservableReviewLesson;
  delegate: ReviewLessonDelegate;
  /** How the lesson went. */
  text: string;
}

/** What a lesson has brought, and the ways on. */
export const ReviewResultView = observer(function ReviewResultView({ screen, delegate, text }: Props) {
  const { screenLayout, score, vocabularyList, saveState, counts } = screen;
  return (
    <QuizStage screen={screen} quit={delegate.quit}>
      <ResultPage
        testID="REVIEW_RESULT"
        layout={screenLayout}
        note={
          saveState.get() === ActivityState.ERROR ? <GradesNotSaved onRetry={delegate.saveGrades} /> : null
        }
        buttons={
          <ResultButtons
            counts={counts}
            playAgainID="TAKE_ANOTHER_LESSON_BTN"
            playAgain={() => delegate.restartGame()}
            seeWords={delegate.showReviewGrades}
            quit={delegate.quit}
          />
        }
      >
        <GameResultCard
          screenLayout={screenLayout}
          title={gameViewStrings.wellDone}
          value={score}
          total={vocabularyList.size * delegate.pointsPerAnswer}
        >
          <DefaultText style={styles.text}>{text}</DefaultText>
          {delegate.isOnlyPractice ? (
            <DefaultText style={styles.text}>{gameViewStrings.noPoints}</DefaultText>
          ) : saveState.get() === ActivityState.ERROR ? null : (
            <DueAndNewCounts
              counts={counts}
              showLeft
              reviewDueFirst={() => delegate.restartGame(ReviewPriority.DUE_TERMS_FIRST)}
              reviewNewFirst={() => delegate.restartGame(ReviewPriority.NEW_TERMS_FIRST)}
            />
          )}
        </GameResultCard>
      </ResultPage>
    </QuizStage>
  );
});

const styles = StyleSheet.create({
  text: { color: stage.secondaryText, textAlign: "center" },
});
