/*
 * Renders the paged list of books in one or two columns, depending on the screen width. Each row
 * gets its width, the selection state and the delegates it calls, while the list state itself
 * drives the paging. When there are no rows, the text shown depends on whether a sync is running
 * and on the kind of book listed.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { bankStrings } from "../bankStrings";
import { CategoryItem } from "./CategoryItem";
import { ManageScreenIds as Ids } from "./ManageScreenIds";

import type { ManageScreenProps } from "./ManageScreenProps";

/**
 * Used both between columns and in the width sum for a row's items, so the two stay in step.
 */
const GAP = 16;

/** The word books or clip books, loaded while the learner scrolls. */
export const CategoryList = observer(function CategoryList(props: ManageScreenProps) {
  const { props: screenProps, themeStore, observableScreen, screenDelegate } = props;
  const { theme } = themeStore;
  const { screen, selection, addWordBook } = screenDelegate;
  const { screenLayout, categoryListState, isClipbank, selectedVocabularyStatus } = observableScreen;
  const { isSelectionModeOn } = categoryListState;
  // A width of 800 gives two columns with margins of 32, so an item is at most (800 - 64 - 16) / 2
  // = 360 wide. A width of 400 gives one column with margins of 16 and an item of 368.
  const columns = screenLayout.width >= 768 ? 2 : 1;
  const margin = columns > 1 ? 32 : 16;
  const isArriving = screenProps.rootStore.syncStore.isSyncVocabulary;
  // Without this the empty view gets no action. An empty list during a sync may still fill up, and
  // an empty archive is not filled by creating a book.
  const canAdd = !isClipbank && selectedVocabularyStatus === VocabularyStatus.ACTIVE && !isArriving;
  // The sync text comes first, so it is shown for clip books too.
  const emptyText = isArriving
    ? strings.syncingVocabularyDesc
    : isClipbank
      ? strings.emptyClipBank
      : bankStrings.noWordBooks;
  return (
    <PagedListView
      testID={Ids.CATEGORY_LIST}
      theme={theme}
      list={categoryListState}
      isLocal
      numColumns={columns}
      initialNumToRender={8}
      onEndReachedThreshold={1.5}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      columnWrapperStyle={columns > 1 ? { gap: GAP } : undefined}
      onRefresh={screen.refresh}
      renderItem={({ item: category }) => (
        <CategoryItem
          theme={theme}
          // One that is alone in its row is no wider than the others.
          maxWidth={(screenLayout.width - 2 * margin - (columns - 1) * GAP) / columns}
          category={category}
          isClipbank={isClipbank}
          isSelectionModeOn={isSelectionModeOn}
          screenDelegate={screen}
          toggleSelection={isClipbank ? undefined : selection.toggleSelection}
        />
      )}
      empty={
        <StateView
          theme={theme}
          kind="empty"
          text={emptyText}
          actionText={strings.Create_Wordbook}
          onAction={canAdd ? addWordBook : undefined}
        />
      }
    />
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingTop: 4, paddingBottom: 72 },
});
