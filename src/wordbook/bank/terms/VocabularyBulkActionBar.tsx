/*
 * Shows the bar of bulk actions while selection mode is on, and nothing otherwise. The whole
 * delegate is passed on as the actions, and the bar is told to be disabled while no term is
 * selected.
 */
import { observer } from "mobx-react-lite";
import { FunctionActionBar } from "../lists/FunctionActionBar";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";
import type { VocabularyBulkActionMenuDelegate } from "./VocabularyBulkActionMenuDelegate";

interface Props {
  state: ObservableVocabularyListState;
  bulkMenu: VocabularyBulkActionMenuDelegate;
}

/** What can be done to the selected terms, while the learner selects. */
export const VocabularyBulkActionBar = observer(function VocabularyBulkActionBar({ state, bulkMenu }: Props) {
  if (!state.isSelectionModeOn.get()) return null;
  return <FunctionActionBar disabled={state.numOfVocabularySelected === 0} actions={bulkMenu} />;
});
