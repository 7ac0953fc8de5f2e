/*
 * Lays out a speaking question in two halves: the card with the term, and the answer. The answer
 * half depends on speakGameDelegate.result: without one it offers the microphone and the skip
 * button, with one it shows SpeakResult in their place. Clearing the result therefore brings the
 * microphone back.
 */
import { observer } from "mobx-react-lite";
import { Theme } from "@/core/enums/Theme";
import type { Layout } from "@/ui-framework/styles/Layout";
import { QuestionHalves } from "../../framework/views/QuestionHalves";
import { SkipBtn } from "../../framework/views/SkipBtn";
import { SpeechVisualizer } from "../recorder/SpeechVisualizer";
import type { SpeakGameDelegate } from "../SpeakGameDelegate";
import type { SpeakQuestion } from "../SpeakQuestion";
import { SpeakCard } from "./SpeakCard";
import { SpeakResult } from "./SpeakResult";

interface Props {
  theme: Theme;
  layout: Layout;
  question: SpeakQuestion;
  speakGameDelegate: SpeakGameDelegate;
  /** The question has its answer. */
  isLocked: boolean;
  /**
   * Handed to the card, for hearing the term.
   */
  onListen(): void;
  /**
   * Can be reached only from SpeakResult, so never before there is a result.
   */
  onNext(): void;
  /** For those who can't speak now. */
  onSkip(): void;
}

/** One term to say, on the night of a game. */
export const SpeakScreen = observer(function SpeakScreen(props: Props) {
  // When locked, the microphone is disabled and the skip button gets undefined instead of a
  // handler.
  const { theme, layout, question, speakGameDelegate, isLocked, onListen, onNext, onSkip } = props;
  return (
    <QuestionHalves
      layout={layout}
      question={
        <SpeakCard
          theme={theme}
          question={question}
          speakGameDelegate={speakGameDelegate}
          onListen={onListen}
        />
      }
      answer={
        speakGameDelegate.result ? (
          <SpeakResult speakGameDelegate={speakGameDelegate} isLocked={isLocked} onNext={onNext} />
        ) : (
          <>
            <SpeechVisualizer theme={Theme.DARK} engine={speakGameDelegate.engine} disabled={isLocked} />
            <SkipBtn skip={isLocked ? undefined : onSkip} />
          </>
        )
      }
    />
  );
});
