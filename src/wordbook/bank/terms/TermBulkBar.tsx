/*
 * Draws the row of buttons for the selected terms and hands each press to the bulk menu delegate.
 * The component keeps no state of its own: selection mode and the number of selected terms are
 * read from the shared list state, so it follows whatever the selection code changes there.
 */
import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { FunctionActionBar } from "../lists/FunctionActionBar";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";
import type { VocabularyBulkActionMenuDelegate } from "./VocabularyBulkActionMenuDelegate";

interface Props {
  theme: Theme;
  state: ObservableVocabularyListState;
  bulkMenu: VocabularyBulkActionMenuDelegate;
}

/** What can be done to the selected terms, while the learner selects. */
export const TermBulkBar = observer(function TermBulkBar({ theme, state, bulkMenu }: Props) {
  // Read inside the observer, so the bar comes and goes as the mode is switched.
  if (!state.isSelectionModeOn.get()) return null;
  // The handlers are passed without their object. That works because they are arrow properties of
  // the delegate; as ordinary methods they would lose `this`.
  return (
    <FunctionActionBar
      theme={theme}
      disabled={state.numOfVocabularySelected === 0}
      buttons={[
        { testID: "ARCHIVE_BTN", icon: "archive", text: strings.ArchiveCard, onPress: bulkMenu.archiveAll },
        { testID: "IGNORE_BTN", icon: "eye-off", text: strings.ignoreCard, onPress: bulkMenu.ignoreAll },
        { testID: "DELETE_BTN", icon: "trash", text: strings.delete, onPress: bulkMenu.deleteAll },
        { testID: "MORE_BTN", icon: "more-horizontal", text: strings.more, onPress: bulkMenu.show },
      ]}
    />
  );
});
