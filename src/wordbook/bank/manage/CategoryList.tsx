import { observer } from "mobx-react-lite";
import { FlatList, RefreshControl, StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { StateView } from "@/ui-framework/controls/StateView";
import { bankStrings } from "../bankStrings";
import { CategoryItem } from "./CategoryItem";
import { ManageScreenIds as Ids } from "./ManageScreenIds";

import type { ManageScreenProps } from "./ManageScreenProps";

const GAP = 16;

/** The word books or clip books, loaded while the learner scrolls. */
export const CategoryList = observer(function CategoryList(props: ManageScreenProps) {
  const { props: screenProps, themeStore, observableScreen, screenDelegate } = props;
  const { theme } = themeStore;
  const { screen, selection, addWordBook } = screenDelegate;
  const { screenLayout, categoryListState, isClipbank, selectedVocabularyStatus } = observableScreen;
  const { categoryList, isSelectionModeOn, isRefreshing } = categoryListState;
  const fetchState = categoryListState.fetchState.get();
  if (!categoryList)
    return (
      <StateView
        theme={theme}
        kind={fetchState === ActivityState.ERROR ? "error" : "loading"}
        onAction={screen.refresh}
      />
    );
  const columns = screenLayout.width >= 768 ? 2 : 1;
  const margin = columns > 1 ? 32 : 16;
  const isArriving = screenProps.rootStore.syncStore.isSyncVocabulary;
  const canAdd = !isClipbank && selectedVocabularyStatus === VocabularyStatus.ACTIVE && !isArriving;
  const emptyText = isArriving
    ? strings.syncingVocabularyDesc
    : isClipbank
      ? strings.emptyClipBank
      : bankStrings.noWordBooks;
  return (
    <FlatList
      // The number of columns cannot change in a list that is there.
      key={columns}
      testID={Ids.CATEGORY_LIST}
      data={[...categoryList]}
      numColumns={columns}
      keyExtractor={([key]) => key}
      initialNumToRender={8}
      onEndReachedThreshold={1.5}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      columnWrapperStyle={columns > 1 ? { gap: GAP } : undefined}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing.get()}
          tintColor={config.styles.primaryColor}
          onRefresh={screen.pullRefresh}
        />
      }
      renderItem={({ item: [, category] }) => (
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
      ListEmptyComponent={
        <StateView
          theme={theme}
          kind="empty"
          text={emptyText}
          actionText={strings.Create_Wordbook}
          onAction={canAdd ? addWordBook : undefined}
        />
      }
      ListFooterComponent={
        fetchState === ActivityState.ACTIVE && categoryList.size > 0 ? <LoadingLines /> : undefined
      }
      onEndReached={screen.fetch}
    />
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingTop: 4, paddingBottom: 72 },
});
