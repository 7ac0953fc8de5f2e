/*
 * Draws a shelf of word books or clip books for the library screen, with its header, a row of
 * covers and, for word books, a search button once there are words. The totals come from the list
 * state of that kind, the covers from `getShelvedBooks`. Whether books are being fetched decides
 * between a loading sign and an invitation when the shelf is empty, and hides the counts on the
 * cards when it isn't.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { LibraryItemType } from "@/core/enums/LibraryItemType";
import { formatNumber } from "@/core/strings/formatNumber";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { SectionHeader } from "@/ui-framework/controls/SectionHeader";
import { StateView } from "@/ui-framework/controls/StateView";
import { ShelfRow } from "@/ui-framework/lists/ShelfRow";
import { SHELF_LIMIT } from "@/ui-framework/lists/shelfLimit";
import type { Layout } from "@/ui-framework/styles/Layout";
import { BookCover } from "./BookCover";
import { countTerms } from "./countTerms";
import { EmptyItem } from "./EmptyItem";
import { getCoverSize } from "./getCoverSize";
import { libraryStrings } from "./libraryStrings";
import { MyLibraryItem } from "./MyLibraryItem";
import type { MyLibraryScreenDelegate } from "./MyLibraryScreenDelegate";
import type { ObservableMyLibraryScreen } from "./ObservableMyLibraryScreen";

/**
 * The singular key stands at index 0 and the plural at index 1, as the book count below expects.
 */
const KINDS = {
  words: { title: "wordBooks", books: ["wordbook", "wordbooks"] },
  clips: { title: "clipBooks", books: ["clipBook", "clipBooks"] },
} as const;

interface Props {
  screenLayout: Layout;
  margin: number;
  kind: keyof typeof KINDS;
  observableScreen: ObservableMyLibraryScreen;
  screenDelegate: MyLibraryScreenDelegate;
}

/** The newest word books or clip books, with the number of them all. */
export const Carousel = observer(function Carousel(props: Props) {
  const { screenLayout, margin, kind, observableScreen, screenDelegate } = props;
  const { title, books } = KINDS[kind];
  const isClipBank = kind === "clips";
  // Both list states must offer the same two totals, since the kind only chooses which one is
  // read.
  const { totalCategory, totalWord } =
    observableScreen[isClipBank ? "clipBookListState" : "categoryListState"];
  // May be undefined, which is not the same as empty: both comparisons with a length of 0 then
  // fail, and a row without cards is drawn.
  const shelved = observableScreen.getShelvedBooks(isClipBank);
  // The function is taken off the delegate and called without it, so it has to be bound, as do the
  // handlers handed on below.
  const open = isClipBank ? screenDelegate.goToClipBank : screenDelegate.goToWordBank;
  // 1 book takes index 0 and 12 books take index 1. 0 would take the singular too, but the header
  // leaves out the note then.
  const bookCount = `${formatNumber(totalCategory)} ${strings[books[totalCategory > 1 ? 1 : 0]]}`;
  // Word books are there for every language, also where they hold no words.
  const note = totalWord > 0 ? `${bookCount} · ${countTerms(totalWord, isClipBank)}` : bookCount;
  const size = getCoverSize(screenLayout);
  // An empty list shows the loading sign while books are fetched and `EmptyItem` afterwards. Books
  // already there stay visible during a fetch, without their counts. A book without an id is keyed
  // by its name, so such names must differ within the row.
  return (
    <View style={styles.shelf}>
      <SectionHeader
        title={libraryStrings[title]}
        note={totalCategory > 0 ? note : undefined}
        actionTestID={isClipBank ? "ALL_CLIP_BOOKS_BTN" : "ALL_WORD_BOOKS_BTN"}
        onAction={isClipBank ? screenDelegate.goToListClipBank : screenDelegate.goToListWordBank}
      />
      {shelved?.length === 0 && observableScreen.isFetching ? (
        <StateView kind="loading" isCompact />
      ) : shelved?.length === 0 ? (
        <EmptyItem
          type={isClipBank ? LibraryItemType.CLIP_BANK : LibraryItemType.WORD_BANK}
          clickCta={isClipBank ? screenDelegate.findVideos : screenDelegate.goToAddWordBook}
        />
      ) : (
        <ShelfRow testID={isClipBank ? "CLIP_BOOK_LIST" : "WORD_BOOK_LIST"} margin={margin}>
          {shelved?.slice(0, SHELF_LIMIT).map((category) => (
            <MyLibraryItem
              key={category.id || category.categoryName}
              width={size.width}
              title={nameWordBook(category.categoryName)}
              note={observableScreen.isFetching ? undefined : countTerms(category.totalCount, isClipBank)}
              onPress={() => open(category)}
            >
              <BookCover image={category.categoryImage} name={category.categoryName} {...size} />
            </MyLibraryItem>
          ))}
        </ShelfRow>
      )}
      {isClipBank || !observableScreen.hasWords ? null : (
        <Button
          testID="FIND_WORDS_BTN"
          kind="tinted"
          icon="search"
          text={strings.wordBankLibraryCTA}
          style={styles.find}
          onPress={screenDelegate.goToLibraryScreen}
        />
      )}
    </View>
  );
});

/**
 * Without `flex-start` the search button would fill the width of the shelf.
 */
const styles = StyleSheet.create({ shelf: { gap: 10 }, find: { alignSelf: "flex-start" } });
