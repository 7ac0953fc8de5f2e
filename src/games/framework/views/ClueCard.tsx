import { strings } from "@/core/strings/strings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { QuestionCard } from "./QuestionCard";

interface Props {
  /** Only one of the two is filled. */
  question: { meaning: string; transcript: string };
  /** Reads the sentence aloud. */
  onListen?(): void;
}

/** Asks for a term by a meaning, or by a sentence that lacks it. */
export const ClueCard = ({ question: { meaning, transcript }, onListen }: Props) => (
  <QuestionCard
    label={meaning ? strings.whatDoesThisWord : gameViewStrings.missingWord}
    text={meaning || transcript}
    onListen={transcript ? onListen : undefined}
  />
);
