/*
 * Shows the result at the end of a lesson, with a rating and buttons for what to do next. The
 * screen supplies the state: the score, the rating given, the words and how far saving the grades
 * has come. The delegate carries out what the learner presses. As an observer, the view follows
 * these values while it is open, so the button for the grades or the notice of a failed save can
 * come and go.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { GameResultCard } from "@/exercises/stage/GameResultCard";
import { GradesNotSaved } from "@/exercises/stage/GradesNotSaved";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ResultPage } from "@/ui-framework/controls/ResultPage";
import { lessonStrings } from "../../lessonStrings";
import { playerStrings } from "../playerStrings";
import type { PlayerPanelProps } from "./PanelFrame";
import { RatingStars } from "./RatingStars";

/** What a lesson has brought, what the learner thinks of it, and the ways on. */
export const CourseLessonRatingView = observer(function CourseLessonRatingView(props: PlayerPanelProps) {
  const { screen, delegate, layout } = props;
  // A demo hides the rating, the lesson's words and the report, and its card counts stars against
  // the number of questions instead of points. The grades can be opened only when there are words
  // and saveState is INACTIVE. In the ERROR state a notice offers to save them again, so the two
  // are not on the page together.
  const { gameStats, courseGameResult, params, saveState } = screen;
  // This changes only the middle of the page: a practice shows a picture and a line of text in
  // place of the card with the score. The buttons, the rating and the notice about grades follow
  // their own conditions.
  const isPractice = screen.observableCourseReview.overDue;
  return (
    <ResultPage
      testID="LESSON_RESULT"
      layout={layout}
      note={
        params.isDemo ? undefined : (
          <RatingStars rate={courseGameResult.numberRate} onRate={delegate.ratingLesson} />
        )
      }
      buttons={
        <>
          <Button
            testID="QUIT_BTN"
            size={ButtonSize.X_LARGE}
            text={strings.Continue}
            onPress={delegate.goOn}
          />
          {!params.isDemo && screen.contexts.length > 0 ? (
            <Button
              testID="LESSON_WORDS_BTN"
              kind="tinted"
              size={ButtonSize.X_LARGE}
              text={lessonStrings.lessonWords}
              onPress={delegate.takeAnotherLesson}
            />
          ) : null}
          {screen.vocabularyList.size > 0 && saveState === ActivityState.INACTIVE ? (
            <Button
              testID="REVIEW_FEEDBACK_BTN"
              kind="text"
              size={ButtonSize.LARGE}
              text={playerStrings.seeGrades}
              onPress={delegate.showReviewGrades}
            />
          ) : null}
          <Button
            testID="INCORRECT_BTN"
            kind="text"
            size={ButtonSize.LARGE}
            text={playerStrings.playLessonAgain}
            onPress={delegate.restart}
          />
          {params.isDemo ? null : (
            <Button
              testID="REPORT_BTN"
              kind="text"
              size={ButtonSize.LARGE}
              text={playerStrings.report}
              onPress={delegate.report}
            />
          )}
        </>
      }
    >
      {isPractice ? (
        <>
          <Picture source={tovi.joy} width={140} style={styles.picture} />
          <DefaultText style={styles.text}>{playerStrings.reviewed}</DefaultText>
        </>
      ) : (
        <GameResultCard
          screenLayout={layout}
          title={params.isReview ? playerStrings.reviewDone : playerStrings.lessonDone}
          // Nobody has an account yet that could take the points.
          {...(params.isDemo
            ? { value: delegate.stars, total: gameStats.totalQuestion, showPoints: false }
            : { value: gameStats.score, bonusPoint: gameStats.bonus, total: delegate.fullPoint })}
        />
      )}
      {saveState === ActivityState.ERROR ? <GradesNotSaved onRetry={delegate.saveGrades} /> : null}
    </ResultPage>
  );
});

/**
 * The picture has a fixed width of 140, so it has to center itself.
 */
const styles = StyleSheet.create({
  text: { color: stage.secondaryText, textAlign: "center" },
  picture: { alignSelf: "center" },
});
