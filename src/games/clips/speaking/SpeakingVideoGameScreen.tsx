/*
 * Defines the shadowing screen as a list of lines with a recording area beneath. The line at the
 * current place is the one that can be heard, looked up and said, while the others are shown
 * quietly and marked once they are done. When a try has a result, the answer takes the place of
 * the recorder until the learner retries or goes on.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import type { DialogLine } from "@/state/video/VideoRecord";
import { Button } from "@/ui-framework/controls/Button";
import { ClipLineList } from "../frame/ClipLineList";
import { defineClipGame } from "../frame/defineClipGame";
import { ObservableSpokenClipScreen } from "../frame/ObservableClipGameScreen";
import { QuietLine } from "../frame/QuietLine";
import { RecordArea } from "../frame/RecordArea";
import { SpokenAnswer } from "../frame/SpokenAnswer";
import { LineToSay } from "./LineToSay";
import { SpeakingVideoGameScreenDelegate } from "./SpeakingVideoGameScreenDelegate";

export const SpeakingVideoGameScreenContainer = defineClipGame({
  name: ScreenName.SPEAKING_VIDEO_GAME_SCREEN,
  Model: ObservableSpokenClipScreen<DialogLine>,
  Delegate: SpeakingVideoGameScreenDelegate,
  playView: ({ screen, delegate }) => {
    // This result tells that the question was answered. It can outlast the result of a try, so
    // after a retry the learner may go on and need not skip.
    const { questions, gameIdx, strArr, result, observableVideoDetailScreen: video } = screen;
    const { speakingQuestion, nextQuestion, skip } = delegate;
    const renderLine = (index: number) => {
      // An index without a question gives an empty line instead of an error.
      const text = questions[index]?.transcript ?? "";
      // The list counts questions, but the translation is found by the delegate's line index in
      // the video, so the two numbers must not be swapped.
      return index === gameIdx ? (
        <LineToSay text={text} translation={video.getTranslation(delegate.lineIndex)} delegate={delegate} />
      ) : (
        <QuietLine testID={`CLIP_LINE_${index}`} text={text} isDone={strArr.has(index)} />
      );
    };
    return (
      <>
        <ClipLineList count={questions.length} activeIndex={gameIdx} renderLine={renderLine} />
        {speakingQuestion.result ? (
          <SpokenAnswer
            question={speakingQuestion}
            onTryAgain={speakingQuestion.tryQuestionAgain}
            onNext={nextQuestion}
          />
        ) : (
          <RecordArea
            engine={speakingQuestion.engine}
            right={
              result ? (
                <Button testID="GO_ON_BTN" text={gameViewStrings.goOn} onPress={nextQuestion} />
              ) : (
                <SkipBtn size={ButtonSize.NORMAL} skip={skip} />
              )
            }
          />
        )}
      </>
    );
  },
});
