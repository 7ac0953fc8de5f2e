import type { DictionaryDocument, WordFamily } from "../documents/DictionaryDocument";
import type { ChatAIGetExplainAndExamDelegate } from "../explain/ChatAIGetExplainAndExamDelegate";
import type { SpeakText } from "../sound/createSpeakText";
import type { DefinitionToSave } from "../translate/DefinitionToSave";
import type { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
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

/** What every tab of the dictionary draws from. */
export interface DictionaryTabProps {
  text: string;
  translateScreen: ObservableTranslateScreen;
  document: DictionaryDocument | null;
  family: WordFamily | null;
  actions: DictionaryActions;
  /** It stands in the translator, which adds meanings and removes none. */
  lightBox?: boolean;
  /** It stands on the ground of a page, not on that of a sheet. */
  isPage?: boolean;
  /** Given where the AI's explanation is offered. */
  explainDelegate?: ChatAIGetExplainAndExamDelegate;
}
