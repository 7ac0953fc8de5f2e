import type { Theme } from "@/core/enums/Theme";
import type { DictionaryDocument, WordFamily } from "../documents/DictionaryDocument";
import type { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import type { DictionaryActions } from "./DictionaryActions";

/** What every tab of the dictionary draws from. */
export interface DictionaryTabProps {
  theme: Theme;
  text: string;
  translateScreen: ObservableTranslateScreen;
  document: DictionaryDocument | null;
  family: WordFamily | null;
  actions: DictionaryActions;
}
