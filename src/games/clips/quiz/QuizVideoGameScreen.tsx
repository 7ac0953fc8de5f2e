/*
 * Sets up the quiz game and its play area. The lines already built are listed quietly, with the
 * LineBuilder for the present question as the last row. A result brings up the button that leads
 * to the next question.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { ClipLineList } from "../frame/ClipLineList";
import { defineClipGame } from "../frame/defineClipGame";
import { GoOnButton } from "../frame/GoOnButton";
import { QuietLine } from "../frame/QuietLine";
import { LineBuilder } from "./LineBuilder";
import { ObservableQuizVideoGameScreen, QuizVideoGameScreenDelegate } from "./QuizVideoGameScreenDelegate";

export const QuizVideoGameScreenContainer = defineClipGame({
  name: ScreenName.QUIZ_VIDEO_GAME,
  Model: ObservableQuizVideoGameScreen,
  Delegate: QuizVideoGameScreenDelegate,
  playView: ({ screen, delegate }) => {
    const { question, rightAnswer, gameIdx, result } = screen;
    // Without a question there is nothing to build, so the play area stays empty.
    if (!question) return null;
    const renderLine = (index: number) =>
      index === gameIdx ? (
        <LineBuilder screen={screen} delegate={delegate} question={question} />
      ) : (
        <QuietLine testID={`CLIP_LINE_${index}`} text={rightAnswer[index] ?? ""} isDone />
      );
    // At gameIdx 2 the list has three rows: two finished lines and the one in work. Later lines
    // stay hidden.
    return (
      <>
        <ClipLineList count={gameIdx + 1} activeIndex={gameIdx} renderLine={renderLine} />
        {result === undefined ? null : <GoOnButton onPress={delegate.nextQuestion} />}
      </>
    );
  },
});
