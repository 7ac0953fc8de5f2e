import { observer } from "mobx-react-lite";
import { type ReactElement, useDeferredValue } from "react";
import { StyleSheet } from "react-native";
import { isWide } from "@/core/theme/measures";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";
import { VocabularyItem, type VocabularyItemActions } from "./VocabularyItem";

interface Props extends VocabularyItemActions {
  testID: string;
  screenLayout: Layout;
  vocabularyListState: ObservableVocabularyListState;
  /** Absent for clips. */
  speaker?: TermSpeaker;
  /** Of the words. */
  language?: string;
  /** Scrolls away with the terms. */
  header?: ReactElement;
  empty: ReactElement;
  refresh(): void;
}

/** So much of the screen's height comes to one row, with its share of the bars above the list. */
const ROW_ROOM = 84;

/** Terms, loaded while the learner scrolls. Only a row whose own term changes is drawn again. */
export const VocabularyList = observer(function VocabularyList(props: Props) {
  const { testID, screenLayout, vocabularyListState, header, empty, refresh, ...item } = props;
  const columns = isWide(screenLayout.width) ? 2 : 1;
  // New rows are drawn between the frames, and give way to the next letter.
  const { terms, textSearch } = useDeferredValue(vocabularyListState.found);
  return (
    <PagedListView
      // What another text finds begins at the top, with one screen of rows. Who types in the header is there already.
      key={header ? undefined : textSearch}
      header={header}
      data={terms}
      testID={testID}
      list={vocabularyListState}
      isLocal
      numColumns={columns}
      initialNumToRender={Math.ceil(screenLayout.height / ROW_ROOM)}
      windowSize={5}
      maxToRenderPerBatch={2}
      onEndReachedThreshold={1.5}
      contentContainerStyle={styles.list}
      onRefresh={refresh}
      renderItem={({ item: vocabulary }) => (
        <VocabularyItem
          {...item}
          maxWidth={`${100 / columns}%`}
          vocabulary={vocabulary}
          textSearch={textSearch}
          state={vocabularyListState}
        />
      )}
      empty={empty}
    />
  );
});

// Room for the buttons and messages at the bottom.
const styles = StyleSheet.create({ list: { flexGrow: 1, paddingBottom: 88 } });
