import type { SpeakText } from "../sound/SpeakText";

/** What the dictionary sheet can do, whichever screen shows it. */
export interface DictionaryActions {
  speakText: SpeakText;
  /** True when the meaning is in the word book. */
  addWord(definition: string, example?: string, term?: string): Promise<boolean>;
  checkAdded(text: string, definition?: string): boolean;
  openSelectActiveBook(): void;
  setSelectImg(address: string): void;
  goToListOnlineTranslate(): void;
  gotoWordhunt(): void;
  /** The language that is learned, and the learner's own. */
  readonly languages: readonly [string, string];
}
