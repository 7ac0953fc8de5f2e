/** A word that the learner met in a clip, as the clip games take it. */
export interface ClipWord {
  word: string;
  /** The line that it was met in. */
  subtitle?: string;
  definitions: readonly { content: string; context: string }[];
  /** It is not in the word book. */
  isNotAdd?: boolean;
}
