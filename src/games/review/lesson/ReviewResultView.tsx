/*
 * Renders the end of a lesson: how many terms were graded, the points earned, and the buttons that
 * lead on. Figures are read from the observable `screen`, while presses go to the `delegate`,
 * whose `restartGame`, `showReviewGrades`, `saveGrades` and `quit` do the work. As the component
 * is an observer, a change of the save state, such as after a retry, renders it again.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { countText } from "@/core/strings/countText";
import { formatNumber } from "@/core/strings/formatNumber";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { GradesNotSaved } from "@/exercises/stage/GradesNotSaved";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ResultPage } from "@/ui-framework/controls/ResultPage";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { DueAndNewCounts } from "../../framework/counts/DueAndNewCounts";
import { ResultButtons } from "../../framework/views/ResultButtons";
import { QuizStage } from "../../quiz/QuizStage";
import { reviewStrings } from "../reviewStrings";
import type { ObservableReviewLesson } from "./ObservableReviewLesson";
import type { ReviewLessonDelegate } from "./ReviewLessonDelegate";

interface Props {
  /**
   * Must be the model that `delegate` works on, since the page mixes figures from both:
   * `isOnlyPractice` comes from the delegate, the score from here.
   */
  screen: ObservableReviewLesson;
  /**
   * Its actions are arrow fields, so `quit` and `saveGrades` can be passed on without losing
   * `this`. `restartGame` is wrapped in a function below, because an argument handed over by a
   * button would be taken for a priority.
   */
  delegate: ReviewLessonDelegate;
  /** How the lesson went. */
  text?: string;
}

/** What a lesson has brought, and the ways on. */
export const ReviewResultView = observer(function ReviewResultView({ screen, delegate, text }: Props) {
  const { screenLayout, score, gradeListState, saveState, counts } = screen;
  // The list is keyed by term, so a term answered twice counts once. It is 0 when the lesson was
  // ended before the first grade, and the title then falls back to a general text.
  const { size } = gradeListState.gradeList;
  const { reviewedOne, reviewedMany } = reviewStrings;
  // A failed save brings the note with its retry, and hides the due and new counts, which would
  // not include the grades of this lesson. A practice lesson shows its own text in place of the
  // counts either way.
  const isFailed = saveState.get() === ActivityState.ERROR;
  return (
    <QuizStage screen={screen} quit={delegate.quit}>
      <ResultPage
        testID="REVIEW_RESULT"
        layout={screenLayout}
        note={isFailed ? <GradesNotSaved onRetry={delegate.saveGrades} /> : null}
        buttons={
          <ResultButtons
            playAgainID="TAKE_ANOTHER_LESSON_BTN"
            playAgain={() => delegate.restartGame()}
            seeWords={delegate.showReviewGrades}
            goOn={delegate.quit}
          />
        }
      >
        <View style={styles.result}>
          <Picture source={tovi.joy} width={isLowScreen(screenLayout) ? 80 : 140} />
          <DefaultText kind="display" role="heading" style={styles.title}>
            {size > 0 ? countText(size, reviewedOne, reviewedMany) : gameViewStrings.wellDone}
          </DefaultText>
          {score > 0 ? (
            <DefaultText kind="heading" style={styles.points}>{`+${formatNumber(score)} XP`}</DefaultText>
          ) : null}
          {text ? <DefaultText style={styles.text}>{text}</DefaultText> : null}
          {delegate.isOnlyPractice ? (
            <DefaultText style={styles.text}>{gameViewStrings.noPoints}</DefaultText>
          ) : isFailed ? null : (
            <DueAndNewCounts
              counts={counts}
              showLeft
              reviewDueFirst={() => delegate.restartGame(ReviewPriority.DUE_TERMS_FIRST)}
              reviewNewFirst={() => delegate.restartGame(ReviewPriority.NEW_TERMS_FIRST)}
            />
          )}
        </View>
      </ResultPage>
    </QuizStage>
  );
});

const styles = StyleSheet.create({
  result: { alignItems: "center", gap: 12 },
  title: { color: stage.text, textAlign: "center" },
  points: { color: stage.accent },
  text: { color: stage.secondaryText, textAlign: "center" },
});
