import { strings } from "@/core/strings/strings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { QuestionCard } from "./QuestionCard";

interface Props {
  /** Either a meaning, or a sentence with a hint at what it lacks. */
  question: { meaning: string; transcript: string; hint: string };
  /** Reads the sentence aloud. */
  onListen?(): void;
}

/** Asks for a term by a meaning, or by a sentence that lacks it. */
export const ClueCard = ({ question: { meaning, transcript, hint }, onListen }: Props) => (
  <QuestionCard
    label={meaning ? strings.whatDoesThisWord : gameViewStrings.missingWord}
    text={meaning || transcript}
    hint={hint}
    onListen={transcript ? onListen : undefined}
  />
);
