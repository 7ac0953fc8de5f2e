/*
 * Lays out a paged list of word books in one of two forms: a grid of covers for browsing, or
 * single rows for what a search has found. The form and the screen width settle the number of
 * columns, and from that follows the width of a grid item. Refreshing and the empty view are
 * handed to `PagedListView`, together with the observable state. In both forms a press gives the
 * pressed set to `showSetDetailModal`.
 */
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { countText } from "@/core/strings/countText";
import { corners, getListMargin } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BookCover } from "../../library/BookCover";
import { MyLibraryItem } from "../../library/MyLibraryItem";
import { publicStrings } from "../publicStrings";
import type { PublicSet } from "../sagas/libraryAnswers";
import type { ObservablePublicListState } from "./PublicListDelegate";
import { FLOATING_BUTTON_ROOM } from "./SearchFloatingButton";

interface Props {
  testID: string;
  screenLayout: Layout;
  state: ObservablePublicListState<PublicSet>;
  /** What a search has found stands in rows. */
  isSearchResult: boolean;
  header?: ReactElement;
  empty: ReactElement;
  showSetDetailModal(publicSet: PublicSet): void;
  refresh(): void;
}

/**
 * Space between columns. The width sum and the row style both use it; if they differed, the items
 * would no longer fill a row exactly.
 */
const GAP = 12;

/** Word books of the public library, side by side. */
export const PublicSetList = observer(function PublicSetList(props: Props) {
  const { testID, screenLayout, state, isSearchResult, showSetDetailModal } = props;
  const margin = getListMargin(screenLayout.width);
  // The grid has one column for each full 220 of width, but at least two: 700 gives 3, and 400
  // gives 2 although 220 fits only once. Rows always have one column, so a change between grid and
  // rows changes the key of the list too, and React builds it anew.
  const columns = isSearchResult ? 1 : Math.max(2, Math.floor(screenLayout.width / 220));
  // What is left after both margins and the gaps between columns is shared out evenly. With a
  // width of 400, 2 columns and a margin of 16, say, it is (400 - 32 - 12) / 2 = 178, and the
  // cover is then 110 high.
  const width = (screenLayout.width - 2 * margin - (columns - 1) * GAP) / columns;
  return (
    <PagedListView
      // A list can't change the number of its columns.
      key={columns}
      testID={testID}
      list={state}
      numColumns={columns}
      columnWrapperStyle={isSearchResult ? undefined : styles.row}
      contentContainerStyle={[styles.list, { paddingHorizontal: margin, gap: isSearchResult ? 8 : 20 }]}
      onRefresh={props.refresh}
      header={props.header}
      empty={props.empty}
      renderItem={({ item }) => {
        // The name is part of the test ID, so two sets of the same name share one.
        const itemID = `VIEW_DETAIL_BTN_BY_SET_TITLE_${item.name}`;
        // The two forms treat a missing count differently: a grid item leaves its note out when
        // the count is missing or 0, while a row shows 0.
        return isSearchResult ? (
          <PublicSearchSetItem testID={itemID} set={item} showSetDetailModal={showSetDetailModal} />
        ) : (
          <MyLibraryItem
            testID={itemID}
            width={width}
            title={item.name}
            note={
              item.phraseCount
                ? countText(item.phraseCount, publicStrings.oneWord, publicStrings.wordCount)
                : undefined
            }
            onPress={() => showSetDetailModal(item)}
          >
            <BookCover image={item.image} name={item.name} width={width} height={Math.round(width * 0.62)} />
          </MyLibraryItem>
        );
      }}
    />
  );
});

interface PublicSearchSetItemProps {
  testID: string;
  set: PublicSet;
  showSetDetailModal(set: PublicSet): void;
}

/**
 * Also the base of the corner radius, so a new size keeps the cover round.
 */
const COVER = 52;

/** A word book that a search has found, with the number of its words. */
function PublicSearchSetItem({ testID, set, showSetDetailModal }: PublicSearchSetItemProps) {
  const { surface, quiet, text, note } = usePalette();
  return (
    <Touchable
      testID={testID}
      pressedColor={quiet}
      style={[styles.result, { backgroundColor: surface }]}
      onPress={() => showSetDetailModal(set)}
    >
      <BookCover image={set.image} name={set.name} width={COVER} height={COVER} style={styles.cover} />
      <View style={styles.texts}>
        <DefaultText kind="name" style={{ color: text }}>
          {set.name}
        </DefaultText>
        <DefaultText kind="note" style={{ color: note }}>
          {countText(set.phraseCount ?? 0, publicStrings.oneWord, publicStrings.wordCount)}
        </DefaultText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: GAP },
  result: { flexDirection: "row", alignItems: "center", gap: 12, borderRadius: corners.card, padding: 12 },
  list: { flexGrow: 1, paddingTop: 12, paddingBottom: FLOATING_BUTTON_ROOM },
  cover: { borderRadius: COVER / 2 },
  texts: { flex: 1 },
});
