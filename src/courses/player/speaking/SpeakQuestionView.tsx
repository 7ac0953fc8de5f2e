/*
 * Connects the delegate of a sentence question to the general speaking screen. It supplies the
 * meaning, passes the player's lock on and closes the delegate when the view goes away.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { SpeakScreen } from "@/exercises/speaking/question/SpeakScreen";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import type { CourseSpeakDelegate } from "./CourseSpeakDelegate";

export const SpeakQuestionView = observer(function SpeakQuestionView(
  props: QuestionViewProps<CourseSpeakDelegate>,
) {
  const { delegate, prompt, player, layout } = props;
  const { question, speakGameDelegate, listen, submit, skip, close } = delegate;
  // The function close keeps its identity for the life of the delegate, so the cleanup runs on
  // unmount or when another delegate takes over, not on each redraw.
  useEffect(() => close, [close]);
  // An empty translation also falls back to the cached one. The meaning is put into a copy, and
  // the delegate's question stays as it was.
  const meaning = prompt.translation || player.getTransTextCache(question.vocabularyTerm);
  return (
    <SpeakScreen
      layout={layout}
      question={{ ...question, meaning }}
      speakGameDelegate={speakGameDelegate}
      hasInstruction={prompt.instruction !== ""}
      isLocked={player.isChecking}
      onListen={listen}
      onNext={submit}
      onSkip={skip}
    />
  );
});
