/*
 * Joins the state of the speak game to the SpeakScreen view and passes the delegate's methods on
 * as its handlers. It observes the game state, so a new question or a change of checking renders
 * it again.
 */
import { observer } from "mobx-react-lite";
import { SpeakScreen } from "@/exercises/speaking/question/SpeakScreen";
import type { PlayViewProps } from "../framework/play/PlayViewProps";
import type { SpeakScreenDelegate, SpeakScreenModel } from "./SpeakScreenDelegate";

export const SpeakPlayView = observer(function SpeakPlayView(
  props: PlayViewProps<SpeakScreenModel, SpeakScreenDelegate>,
) {
  const { screen, delegate, layout } = props;
  const { currentQuestion, checking } = screen.gameState;
  // Without a question there is nothing to say, and SpeakScreen needs one.
  if (!currentQuestion) return null;
  return (
    <SpeakScreen
      layout={layout}
      clips={delegate.termClipDelegate}
      question={currentQuestion}
      speakGameDelegate={delegate.speakGameDelegate}
      isLocked={checking}
      onListen={delegate.listen}
      onNext={delegate.submit}
      onSkip={delegate.skipSpeech}
    />
  );
});
