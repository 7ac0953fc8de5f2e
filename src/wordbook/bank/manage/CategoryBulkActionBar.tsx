/*
 * Shows a bar of bulk actions while selection mode is on, and nothing otherwise. The selected
 * names and the listed status come from the observable screen, and each press hands them to the
 * bulk menu delegate, which does the work. Archive, ignore and delete go through its changeAll,
 * while the last button opens the longer menu.
 */
import { observer } from "mobx-react-lite";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { FunctionActionBar } from "../lists/FunctionActionBar";

import type { ManageScreenProps } from "./ManageScreenProps";

/** What can be done to the selected word books, while the learner selects. */
export const CategoryBulkActionBar = observer(function CategoryBulkActionBar(props: ManageScreenProps) {
  const { themeStore, observableScreen, screenDelegate } = props;
  const { categoryListState, selectedVocabularyStatus: status } = observableScreen;
  // Selecting nothing does not hide the bar: with the mode on and no names, it stays with its
  // buttons disabled.
  if (!categoryListState.isSelectionModeOn.get()) return null;
  const { selection, bulkMenu } = screenDelegate;
  const names = categoryListState.selectedCategoryNames;
  const { ARCHIVED, IGNORED, DELETED } = VocabularyStatus;
  // Calling this during render only builds the press handler. The selection is cleared through the
  // onDone argument, so it lasts until the change has been started.
  const change = (newStatus: typeof ARCHIVED | typeof IGNORED | typeof DELETED) => () =>
    bulkMenu.changeAll(status, names, newStatus, selection.clearSelections);
  return (
    <FunctionActionBar
      theme={themeStore.theme}
      disabled={names.length === 0}
      buttons={[
        { testID: "ARCHIVE_BTN", icon: "archive", text: strings.ArchiveCard, onPress: change(ARCHIVED) },
        { testID: "IGNORE_BTN", icon: "eye-off", text: strings.ignoreCard, onPress: change(IGNORED) },
        { testID: "DELETE_BTN", icon: "trash", text: strings.delete, onPress: change(DELETED) },
        {
          testID: "MORE_BTN",
          icon: "more-horizontal",
          text: strings.more,
          onPress: () => bulkMenu.show(status, names, selection.selectAll),
        },
      ]}
    />
  );
});
