import { observer } from "mobx-react-lite";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { TermClipDelegate } from "../../clips/TermClipDelegate";
import { QuestionHalves } from "../../stage/QuestionHalves";
import { SkipBtn } from "../../stage/SkipBtn";
import type { ObservableSpeakQuestion } from "../ObservableSpeakQuestion";
import { SpeechVisualizer } from "../recorder/SpeechVisualizer";
import type { SpeakGameDelegate } from "../SpeakGameDelegate";
import { SpeakButtons } from "./SpeakButtons";
import { SpeakCard } from "./SpeakCard";
import { SpeakResult } from "./SpeakResult";

interface Props {
  layout: Layout;
  clips?: TermClipDelegate;
  question: ObservableSpeakQuestion;
  speakGameDelegate: SpeakGameDelegate;
  /** The question has its answer. */
  isLocked: boolean;
  onListen(): void;
  onNext(): void;
  /** For those who can't speak now. */
  onSkip(): void;
}

/** One term to say, on the night of a game. */
export const SpeakScreen = observer(function SpeakScreen(props: Props) {
  const { layout, question, speakGameDelegate, isLocked, onListen, onNext, onSkip } = props;
  const { result, engine, showPronun, pronunsMap, tryQuestionAgain } = speakGameDelegate;
  return (
    <QuestionHalves
      layout={layout}
      clips={props.clips}
      question={<SpeakCard question={question} speakGameDelegate={speakGameDelegate} onListen={onListen} />}
      footer={
        result ? <SpeakButtons isLocked={isLocked} onTryAgain={tryQuestionAgain} onNext={onNext} /> : null
      }
      answer={
        result ? (
          <SpeakResult result={result} engine={engine} pronunciations={showPronun ? pronunsMap : undefined} />
        ) : (
          <>
            <SpeechVisualizer engine={engine} disabled={isLocked} />
            <SkipBtn skip={isLocked ? undefined : onSkip} />
          </>
        )
      }
    />
  );
});
