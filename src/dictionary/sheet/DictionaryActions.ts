import type { SpeakText } from "../sound/SpeakText";
import type { DefinitionToSave } from "../translate/DefinitionToSave";
import type { DefinitionSheetDelegate } from "./DefinitionSheetDelegate";

/** What the dictionary sheet can do, whichever screen shows it. */
export interface DictionaryActions {
  readonly definitionDelegate: DefinitionSheetDelegate;
  speakText: SpeakText;
  /** True when the meaning is in the word book. */
  addWord(record: DefinitionToSave): Promise<boolean>;
  checkAdded(text: string, definition?: string): boolean;
  openSelectActiveBook(): void;
  setSelectImg(address: string): void;
  goToListOnlineTranslate(): void;
  readonly goToWordHunt?: () => void;
  /** The language that is learned, and the learner's own. */
  readonly languages: readonly [string, string];
}
