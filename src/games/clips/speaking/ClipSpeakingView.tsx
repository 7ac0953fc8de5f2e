/*
 * Lays out the speaking game below the clip: the line to say on top, and under it either the score
 * of the last try or the recorder. As an observer it follows the delegate's speech result and the
 * screen's own result, which are two different things. The speech result belongs to the current
 * try, the screen's result to the question.
 */
import { observer } from "mobx-react-lite";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import type { DialogLine } from "@/state/video/VideoRecord";
import { Button } from "@/ui-framework/controls/Button";
import { gameViewStrings } from "../../framework/views/gameViewStrings";
import { SkipBtn } from "../../framework/views/SkipBtn";
import { SpeechVisualizer } from "../../speak/recorder/SpeechVisualizer";
import type { ClipPlayProps } from "../frame/defineClipGame";
import type { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";
import type { ClipSpeakingDelegate } from "./ClipSpeakingDelegate";
import { LineToSay } from "./LineToSay";
import { SaidLine } from "./SaidLine";

export const ClipSpeakingView = observer(function ClipSpeakingView({
  screen,
  delegate,
}: ClipPlayProps<ObservableClipQuestionScreen<DialogLine>, ClipSpeakingDelegate>) {
  const { question, result, observableVideoDetailScreen: video } = screen;
  // A retry can empty the speech result while the question stays answered. The recorder then comes
  // back with a button to go on in place of the skip button.
  const { speakGameDelegate, lineIndex, nextQuestion, skip } = delegate;
  // Without a current question there is no line to show.
  if (!question) return null;
  return (
    <>
      <LineToSay
        text={question.transcript}
        translation={video.getTranslation(lineIndex)}
        delegate={delegate}
      />
      {speakGameDelegate.result ? (
        <SaidLine speakGameDelegate={speakGameDelegate} onNext={nextQuestion} />
      ) : (
        <>
          <SpeechVisualizer theme={Theme.DARK} engine={speakGameDelegate.engine} />
          {result ? (
            <Button
              testID="GO_ON_BTN"
              theme={Theme.DARK}
              size={ButtonSize.X_LARGE}
              text={gameViewStrings.goOn}
              onPress={nextQuestion}
            />
          ) : (
            <SkipBtn skip={skip} />
          )}
        </>
      )}
    </>
  );
});
