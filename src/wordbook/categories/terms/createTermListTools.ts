/*
 * Assembles the delegates for a screen that shows a list of terms, all from the one open screen.
 */
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { VocabularyActionMenuDelegate } from "./VocabularyActionMenuDelegate";
import {
  type ObservableTermListScreen,
  VocabularyBulkActionMenuDelegate,
} from "./VocabularyBulkActionMenuDelegate";
import { VocabularySelectionDelegate } from "./VocabularySelectionDelegate";

/**
 * Follows the returned object, so a new tool appears in the type by itself.
 */
export type TermListTools = ReturnType<typeof createTermListTools>;

/** What a list of terms offers for one of them and for those that are selected. */
export function createTermListTools(screen: OpenScreen<object, ObservableTermListScreen>) {
  // Created once and handed to both menus, so that they share their marks with the list.
  const selection = new VocabularySelectionDelegate(screen.observableScreen.vocabularyListState);
  return {
    selection,
    termMenu: new VocabularyActionMenuDelegate(screen, selection),
    bulkMenu: new VocabularyBulkActionMenuDelegate(screen, selection),
    speaker: createTermSpeaker(screen),
  };
}
