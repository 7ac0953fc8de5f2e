import type { DictionaryDocument, WordFamily } from "../documents/DictionaryDocument";
import type { ChatAIGetExplainAndExamDelegate } from "../explain/ChatAIGetExplainAndExamDelegate";
import type { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import type { DictionaryActions } from "./DictionaryActions";

/** What every tab of the dictionary draws from. */
export interface DictionaryTabProps {
  text: string;
  translateScreen: ObservableTranslateScreen;
  document: DictionaryDocument | null;
  family: WordFamily | null;
  actions: DictionaryActions;
  /** It stands in the translator, which adds meanings and removes none. */
  lightBox?: boolean;
  /** Given where the AI's explanation is offered. */
  explainDelegate?: ChatAIGetExplainAndExamDelegate;
}
