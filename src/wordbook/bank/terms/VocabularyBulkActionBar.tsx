import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import { FunctionActionBar } from "../lists/FunctionActionBar";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";
import type { VocabularyBulkActionMenuDelegate } from "./VocabularyBulkActionMenuDelegate";

interface Props {
  theme: Theme;
  state: ObservableVocabularyListState;
  bulkMenu: VocabularyBulkActionMenuDelegate;
}

/** What can be done to the selected terms, while the learner selects. */
export const VocabularyBulkActionBar = observer(function VocabularyBulkActionBar({
  theme,
  state,
  bulkMenu,
}: Props) {
  if (!state.isSelectionModeOn.get()) return null;
  return (
    <FunctionActionBar theme={theme} disabled={state.numOfVocabularySelected === 0} actions={bulkMenu} />
  );
});
