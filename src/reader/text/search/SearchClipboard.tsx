/*
 * Draws the list of search results over the reader from what the search left in the model. Being
 * an observer, the list is drawn again when the model gets new results or a new search text. A tap
 * on a row goes to the search delegate, which closes this screen and shows the place.
 */
import { observer } from "mobx-react-lite";
import { FlatList, Keyboard, StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import { textReaderStrings } from "../textReaderStrings";
import type { ReaderSearchDelegate } from "./ReaderSearchDelegate";
import type { SearchResult } from "./searchText";

interface Props {
  observableScreen: ObservableClipboardReaderScreen;
  searchDelegate: ReaderSearchDelegate;
}

/** Every place of the text where the words stand. */
export const SearchClipboard = observer(function SearchClipboard(props: Props) {
  const { observableScreen, searchDelegate } = props;
  const { searchResult, textSearch } = observableScreen;
  const { surface, note } = usePalette();
  // The keyboard was opened for the search field and would otherwise still cover the page that is
  // shown next.
  const open = (index: number) => {
    Keyboard.dismiss();
    searchDelegate.openResult(index);
  };
  // There are three cases: results, a message when a search found nothing, and an empty layer
  // while the search text is blank. Taps are handled with the keyboard open, so the first one
  // already opens a row. The start of a range serves as key because no two results begin at the
  // same offset.
  return (
    <View testID="SEARCH_RESULTS" style={[styles.layer, { backgroundColor: surface }]}>
      {searchResult.length > 0 ? (
        <FlatList
          data={searchResult}
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ range }) => String(range.start)}
          ListHeaderComponent={
            <DefaultText kind="small" style={[styles.count, { color: note }]}>
              {formatString(textReaderStrings.results, searchResult.length)}
            </DefaultText>
          }
          renderItem={({ item, index }) => <SearchTextResultItem result={item} onPress={() => open(index)} />}
        />
      ) : textSearch.trim() ? (
        <StateView kind="empty" text={formatString(textReaderStrings.notFound, textSearch)} />
      ) : null}
    </View>
  );
});

interface ItemProps {
  result: SearchResult;
  onPress(): void;
}

/**
 * Cuts the snippet in three to mark the middle part. For "cat" in "Tom saw a cat, an old one." the
 * highlight is 10 to 13, which gives "Tom saw a ", "cat" and ", an old one.". Pages count from 0
 * in the result and from 1 on the screen.
 */
function SearchTextResultItem({ result, onPress }: ItemProps) {
  const { text, startIndexHighlight: start, endIndexHighlight: end, page } = result;
  const palette = usePalette();
  return (
    <Touchable
      testID="SEARCH_RESULT"
      pressedColor={palette.quiet}
      style={[styles.row, { borderBottomColor: palette.hairline }]}
      onPress={onPress}
    >
      <DefaultText kind="translation" numberOfLines={2} style={{ color: palette.text }}>
        {text.slice(0, start)}
        <DefaultText kind="translation" style={styles.found}>
          {text.slice(start, end)}
        </DefaultText>
        {text.slice(end)}
      </DefaultText>
      <DefaultText kind="small" style={{ color: palette.note }}>
        {formatString(textReaderStrings.resultPage, page + 1)}
      </DefaultText>
    </Touchable>
  );
}

/**
 * These are built once when the module loads, so colours from the palette are added while drawing.
 * The found words keep the same two colours in any palette.
 */
const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  count: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4 },
  row: { gap: 4, borderBottomWidth: StyleSheet.hairlineWidth, paddingHorizontal: 16, paddingVertical: 12 },
  found: { backgroundColor: paint.marker, color: paint.ink },
});
