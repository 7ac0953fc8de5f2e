/*
 * Draws one shelf of the library, with word books or clip books, from the list state it is given.
 * `kind` picks the texts and, through `isClipbank`, the test IDs and the place that a press leads
 * to. A list that isn't there yet draws nothing, an empty one draws an invitation for clip books
 * only, and a filled one draws the totals above a row of covers. As an observer, the shelf is
 * drawn again when the state it has read changes.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { LibraryItemType } from "@/core/enums/LibraryItemType";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { SectionHeader } from "@/ui-framework/controls/SectionHeader";
import type { Layout } from "@/ui-framework/styles/Layout";
import { BookCover } from "./BookCover";
import { EmptyItem } from "./EmptyItem";
import { getCoverSize } from "./getCoverSize";
import { libraryStrings } from "./libraryStrings";
import type { MyLibraryScreenDelegate } from "./MyLibraryScreenDelegate";
import { MyLibraryScreenIds } from "./MyLibraryScreenIds";
import type { ObservableCategoryListState } from "./ObservableCategoryListState";
import { ShelfCard } from "./ShelfCard";
import { SHELF_LIMIT, ShelfRow } from "./ShelfRow";

/**
 * `title` is a key of `libraryStrings`, the others are keys of `strings`. Each pair has the
 * singular first, which `count` relies on.
 */
const KINDS = {
  words: { title: "wordBooks", books: ["wordbook", "wordbooks"], items: ["word", "words"] },
  clips: { title: "clipBooks", books: ["clipBook", "clipBooks"], items: ["clip", "clips"] },
} as const;

interface Props {
  theme: Theme;
  screenLayout: Layout;
  margin: number;
  kind: keyof typeof KINDS;
  state: ObservableCategoryListState;
  screenDelegate: MyLibraryScreenDelegate;
}

/** The newest word books or clip books, with the number of them all. */
export const BookShelf = observer(function BookShelf(props: Props) {
  const { theme, screenLayout, margin, kind, state, screenDelegate } = props;
  const { categoryList, totalCategory, totalWord } = state;
  const { title, books, items } = KINDS[kind];
  // The choices below test this flag alone, so a third entry in `KINDS` would be treated as word
  // books.
  const isClipbank = kind === "clips";
  const header = libraryStrings[title];
  // Holds for a missing list as well as for an empty one; the check inside tells them apart.
  if (!categoryList?.size) {
    // Where words come from, the card above says.
    if (!categoryList || !isClipbank) return null;
    // Only clip books whose list is there but empty get this far.
    return (
      <View style={styles.shelf}>
        <SectionHeader theme={theme} title={header} />
        <EmptyItem theme={theme} type={LibraryItemType.CLIP_BANK} clickCta={screenDelegate.findVideos} />
      </View>
    );
  }
  // 0 and 1 take the first key of the pair, larger amounts the second: 1 gives the text of
  // `wordbook`, 12 that of `wordbooks`.
  const count = (amount: number, [one, many]: typeof books | typeof items) =>
    `${amount} ${strings[amount > 1 ? many : one]}`;
  // Card and cover share this size, so that the title below is as wide as the picture.
  const size = getCoverSize(screenLayout);
  // The totals come from the state, not from the row, which stops after `SHELF_LIMIT` books in the
  // order of the map.
  return (
    <View style={styles.shelf}>
      <SectionHeader
        theme={theme}
        title={header}
        note={`${count(totalCategory, books)} | ${count(totalWord, items)}`}
        actionTestID={
          isClipbank ? MyLibraryScreenIds.ALL_CLIP_BOOKS_BTN : MyLibraryScreenIds.ALL_WORD_BOOKS_BTN
        }
        onAction={() => screenDelegate.goToBookList(isClipbank)}
      />
      <ShelfRow
        testID={isClipbank ? MyLibraryScreenIds.CLIP_BOOK_LIST : MyLibraryScreenIds.WORD_BOOK_LIST}
        margin={margin}
      >
        {[...categoryList].slice(0, SHELF_LIMIT).map(([key, category]) => (
          <ShelfCard
            key={key}
            theme={theme}
            width={size.width}
            title={category.categoryName}
            note={count(category.totalCount, items)}
            onPress={() => screenDelegate.goToBook(category, isClipbank)}
          >
            <BookCover image={category.categoryImage} name={category.categoryName} {...size} />
          </ShelfCard>
        ))}
      </ShelfRow>
      {isClipbank ? null : (
        <Button
          testID={MyLibraryScreenIds.FIND_WORDS_BTN}
          theme={theme}
          kind="tinted"
          icon="search"
          text={strings.wordBankLibraryCTA}
          style={styles.find}
          onPress={screenDelegate.findWords}
        />
      )}
    </View>
  );
});

/**
 * `flex-start` keeps the search button from stretching across the shelf.
 */
const styles = StyleSheet.create({ shelf: { gap: 10 }, find: { alignSelf: "flex-start" } });
