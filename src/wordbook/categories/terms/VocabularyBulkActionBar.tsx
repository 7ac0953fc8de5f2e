import { observer } from "mobx-react-lite";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { FunctionActionBar } from "../lists/FunctionActionBar";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";
import type { VocabularyBulkActionMenuDelegate } from "./VocabularyBulkActionMenuDelegate";

interface Props {
  state: ObservableVocabularyListState;
  bulkMenu: VocabularyBulkActionMenuDelegate;
  /** Of all terms in the list, where they have the same one. */
  status?: VocabularyStatus;
}

/** What can be done to the selected terms, while the learner selects. */
export const VocabularyBulkActionBar = observer(function VocabularyBulkActionBar(props: Props) {
  const { state, bulkMenu, status } = props;
  if (!state.isSelectionModeOn.get()) return null;
  return (
    <FunctionActionBar disabled={state.numOfVocabularySelected === 0} actions={bulkMenu} status={status} />
  );
});
