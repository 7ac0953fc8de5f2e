/*
 * Shows the terms of a list state in one or two columns and asks for more as the end comes near.
 * Until a first list exists, a full-size view reports loading or failure; afterwards both are
 * shown below the rows. The component only reads the state and leaves loading to `fetchNext` and
 * `refresh`.
 */
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { FlatList, RefreshControl, StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Theme } from "@/core/enums/Theme";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { StateView } from "@/ui-framework/controls/StateView";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { TermSpeaker } from "../../terms/speech/TermSpeaker";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";
import { VocabularyItem, type VocabularyItemActions } from "./VocabularyItem";

interface Props extends VocabularyItemActions {
  testID: string;
  theme: Theme;
  screenLayout: Layout;
  vocabularyListState: ObservableVocabularyListState;
  textSearch?: string;
  speaker?: TermSpeaker;
  /** Of the words. */
  language?: string;
  empty: ReactElement;
  /**
   * Called when the end is within one and a half screen lengths, possibly while a page is loading.
   * The function must itself ignore calls that come too early, as `TermPages.fetch` does.
   */
  fetchNext(): void;
  refresh(): void;
}

/** Terms, loaded while the learner scrolls. Only a row whose own term changes is drawn again. */
export const VocabularyList = observer(function VocabularyList(props: Props) {
  // Whatever is not named here ends up in `item` and is spread into each row, including `speaker`,
  // `language` and `textSearch`. A new prop meant for the list alone has to be taken out here.
  const { testID, theme, screenLayout, vocabularyListState, empty, fetchNext, refresh, ...item } = props;
  // `isSelectionModeOn` is handed to the rows as an observable, without reading its value here, so
  // that this component need not follow the mode.
  const { vocabularyList, terms, isSelectionModeOn, isRefreshing } = vocabularyListState;
  const fetchState = vocabularyListState.fetchState.get();
  // Null means that nothing has arrived yet. A list that arrived without terms goes on to the
  // `empty` element instead.
  if (!vocabularyList)
    return (
      <StateView
        theme={theme}
        kind={fetchState === ActivityState.ERROR ? "error" : "loading"}
        onAction={refresh}
      />
    );
  // At a width of 768 there are two columns and a row may take 50%; at 767 there is one, with
  // 100%.
  const columns = screenLayout.width >= 768 ? 2 : 1;
  // An error under loaded rows offers `refresh`, which starts over, rather than another try at the
  // next page.
  return (
    <FlatList
      // The number of columns cannot change in a list that is there.
      key={columns}
      testID={testID}
      data={terms}
      numColumns={columns}
      keyExtractor={({ vocabularyId }) => vocabularyId}
      keyboardShouldPersistTaps="handled"
      initialNumToRender={15}
      // Every row of the window is drawn again for each letter of a search.
      windowSize={5}
      maxToRenderPerBatch={5}
      onEndReachedThreshold={1.5}
      contentContainerStyle={styles.list}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing.get()}
          tintColor={config.styles.primaryColor}
          onRefresh={refresh}
        />
      }
      renderItem={({ item: vocabulary }) => (
        <VocabularyItem
          {...item}
          maxWidth={`${100 / columns}%`}
          theme={theme}
          vocabulary={vocabulary}
          isSelectionModeOn={isSelectionModeOn}
        />
      )}
      ListEmptyComponent={empty}
      ListFooterComponent={
        terms.length === 0 ? undefined : fetchState === ActivityState.ERROR ? (
          <StateView theme={theme} kind="error" isCompact onAction={refresh} />
        ) : fetchState === ActivityState.ACTIVE ? (
          <LoadingLines />
        ) : undefined
      }
      onEndReached={fetchNext}
    />
  );
});

// Room for the buttons and messages at the bottom.
const styles = StyleSheet.create({ list: { flexGrow: 1, paddingBottom: 88 } });
