import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { QuestionCard } from "./QuestionCard";

interface Props {
  theme: Theme;
  /** Only one of the two is filled. */
  question: { meaning: string; transcript: string };
  /** Reads the sentence aloud. */
  onListen?(): void;
}

/** Asks for a term by a meaning, or by a sentence that lacks it. */
export const ClueCard = ({ theme, question: { meaning, transcript }, onListen }: Props) => (
  <QuestionCard
    theme={theme}
    label={meaning ? strings.whatDoesThisWord : gameViewStrings.missingWord}
    text={meaning || transcript}
    onListen={transcript ? onListen : undefined}
  />
);
