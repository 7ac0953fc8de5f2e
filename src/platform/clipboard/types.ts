export interface Clipboard {
  /** Empty when there is no text, or the learner does not let the app see it. */
  getText(): Promise<string>;
  setText(text: string): Promise<void>;
}
