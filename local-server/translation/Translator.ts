/** Translates what our own tables don't know. */
export interface Translator {
  /** Nothing for languages that it doesn't know. Throws when it can't be reached, refuses or answers nonsense. */
  translate(text: string, from: string, to: string): Promise<string | undefined>;
}
