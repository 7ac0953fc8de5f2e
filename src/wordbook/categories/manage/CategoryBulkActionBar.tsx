/*
 * Joins the general action bar to the manage screen, taking the count and the status from the
 * screen's state and the handlers from its delegate.
 */
import { observer } from "mobx-react-lite";
import { FunctionActionBar } from "../lists/FunctionActionBar";
import type { ManageScreenProps } from "./ManageScreenProps";

/** What can be done to the selected word books, while the learner selects. */
export const CategoryBulkActionBar = observer(function CategoryBulkActionBar(props: ManageScreenProps) {
  const { observableScreen, screenDelegate } = props;
  const { categoryListState, selectedVocabularyStatus } = observableScreen;
  const { isSelectionModeOn, numOfCategoriesSelected } = categoryListState;
  // Mode and count are separate: with the mode on and 0 selected, the bar stays but is disabled.
  if (!isSelectionModeOn.get()) return null;
  return (
    <FunctionActionBar
      disabled={numOfCategoriesSelected === 0}
      actions={screenDelegate.bulkMenu}
      status={selectedVocabularyStatus}
    />
  );
});
