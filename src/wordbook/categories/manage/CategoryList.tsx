/*
 * Shows the books as a paged list of cards below a picture header, and a fitting view when there
 * are none. The screen's size decides the number of columns, the margins, the card width and the
 * height of the picture. Each scroll event feeds two things: the animated value that the header
 * gets, and the delegate, which learns whether the list has left its top.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { LibraryItemType } from "@/core/enums/LibraryItemType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { getListMargin, isWide } from "@/core/theme/measures";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { EmptyItem } from "../../library/EmptyItem";
import { findVideos } from "../../library/findVideos";
import { categoryStrings } from "../categoryStrings";
import { CategoryItem } from "./CategoryItem";
import { ManageHeader } from "./ManageHeader";
import type { ManageScreenProps } from "./ManageScreenDelegate";

/**
 * Stands between two columns and so counts in the width of a card. With a screen of 800 and a
 * margin of, say, 24, a card gets (800 - 48 - 16) / 2 = 368.
 */
const GAP = 16;

/** The word books or clip books, loaded while the learner scrolls. */
export const CategoryList = observer(function CategoryList(props: ManageScreenProps) {
  const { rootStore, observableScreen, screenDelegate } = props;
  const { screenLayout, categoryListState, isClipBank, selectedVocabularyStatus } = observableScreen;
  const columns = isWide(screenLayout.width) ? 2 : 1;
  // Pads the content at both sides. The header takes the same amount back with a negative margin,
  // so that its picture reaches the edges.
  const margin = getListMargin(screenLayout.width);
  // The initialiser runs once. A new value on each render would start at 0 again and lose the
  // scroll position.
  const [scrollY] = useState(() => new Animated.Value(0));
  // A fifth of the screen, but at most 160: a height of 700 gives 140, one of 1000 gives 160 and
  // not 200.
  const pictureHeight = Math.min(Math.round(screenLayout.height / 5), 160);
  const isSyncing = rootStore.syncStore.currentState === "SYNCING";
  // Only active lists offer a way to add something when empty; for another status the view has
  // text but no action. A running sync comes first and shows as loading in any list.
  const isActive = selectedVocabularyStatus === VocabularyStatus.ACTIVE;
  return (
    <PagedListView
      testID="CATEGORY_LIST"
      list={categoryListState}
      isLocal
      numColumns={columns}
      // A card is heavy: more of them at once would hold up a frame.
      initialNumToRender={4}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      onEndReachedThreshold={1.5}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      columnWrapperStyle={columns > 1 ? { gap: GAP } : undefined}
      onRefresh={screenDelegate.refresh}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        scrollY.setValue(contentOffset.y);
        // Called on each scroll event, not just when the limit is crossed. With a picture of 160
        // the limit is 40.
        screenDelegate.setScrolled(contentOffset.y > pictureHeight / 4);
      }}
      header={
        <View style={{ marginHorizontal: -margin, marginBottom: -8 }}>
          <ManageHeader {...props} pictureHeight={pictureHeight} scrollY={scrollY} />
        </View>
      }
      renderItem={({ item: category }) => (
        <CategoryItem
          // One that is alone in its row is no wider than the others.
          maxWidth={(screenLayout.width - 2 * margin - (columns - 1) * GAP) / columns}
          category={category}
          isClipBank={isClipBank}
          state={categoryListState}
          screenDelegate={screenDelegate}
        />
      )}
      empty={
        isSyncing ? (
          <StateView kind="loading" text={strings.syncingVocabularyDesc} isCompact />
        ) : isClipBank && isActive ? (
          <EmptyItem type={LibraryItemType.CLIP_BANK} clickCta={() => findVideos(props)} />
        ) : (
          <StateView
            kind="empty"
            text={isClipBank ? strings.emptyClipBank : categoryStrings.noWordBooks}
            actionText={strings.Create_Wordbook}
            onAction={isActive ? screenDelegate.goToAddWordBook : undefined}
          />
        )
      }
    />
  );
});

/**
 * `flexGrow` makes the content at least as tall as the list, so the view for an empty list has the
 * remaining height to use.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, paddingBottom: 72 },
});
