/*
 * Shows one shelf at a time under a strip of tabs. The chosen tab picks an open shelf, and that
 * shelf's delegate supplies the items, the loading state and the action for an empty shelf. The
 * component itself keeps only the selected type; since the items are observable, `observer` draws
 * them again when a delegate changes them. The row holds at most `SHELF_LIMIT` items, and the
 * button below it leads to the list screen for the same type.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { LibraryItemType } from "@/core/enums/LibraryItemType";
import { link } from "@/core/media/link";
import { strings } from "@/core/strings/strings";
import { Picture } from "@/core/theme/Picture";
import { Button } from "@/ui-framework/controls/Button";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { ShelfRow } from "@/ui-framework/lists/ShelfRow";
import { SHELF_LIMIT } from "@/ui-framework/lists/shelfLimit";
import type { Layout } from "@/ui-framework/styles/Layout";
import { EmptyItem } from "./EmptyItem";
import { getCoverSize } from "./getCoverSize";
import type { OpenShelf } from "./LibraryShelf";
import { MyLibraryItem } from "./MyLibraryItem";
import type { MyLibraryScreenDelegate } from "./MyLibraryScreenDelegate";
import { ShelfState } from "./ShelfState";

interface Props {
  screenLayout: Layout;
  /**
   * The side padding of the page around this component. The strip of tabs cancels it to reach the
   * edges: with 16, it starts 16 further left and its first tab is moved 16 back in.
   */
  margin: number;
  shelves: readonly OpenShelf[];
  screenDelegate: MyLibraryScreenDelegate;
}

/** The material of other features, one kind at a time. */
export const LibraryShelves = observer(function LibraryShelves(props: Props) {
  const { screenLayout, margin, shelves, screenDelegate } = props;
  const [selected, setSelected] = useState<LibraryItemType>();
  // Before any tab is pressed, and also when the selected type is not among the shelves, the first
  // shelf is open. Without shelves nothing is drawn.
  const open = shelves.find(({ shelf }) => shelf.type === selected) ?? shelves[0];
  if (!open) return null;
  const { shelf, delegate } = open;
  // Null and an empty list differ: with null there is neither the empty message nor the button,
  // with an empty list `EmptyItem` replaces the row, and from one item on both the row and the
  // button appear.
  const { items } = delegate;
  const size = getCoverSize(screenLayout);
  return (
    <View style={styles.shelves}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: margin }}
        style={{ marginHorizontal: -margin }}
      >
        <TextTabs
          tabs={shelves.map((each) => ({ key: each.shelf.type, text: each.shelf.getTitle() }))}
          selected={shelf.type}
          onSelect={setSelected}
        />
      </ScrollView>
      <ShelfState delegate={delegate} isCompact />
      {items?.length === 0 ? (
        <EmptyItem type={shelf.type} clickCta={delegate.findFirst} />
      ) : (
        <ShelfRow testID="SHELF_LIST" margin={margin}>
          {items?.slice(0, SHELF_LIMIT).map(({ key, title, image, fallbackImage, open: onPress }) => (
            <MyLibraryItem key={key} width={size.width} title={title} onPress={onPress}>
              <Picture
                source={typeof image === "string" ? { uri: link(image) } : image}
                fallback={fallbackImage}
                {...size}
                fit="cover"
                style={styles.cover}
              />
            </MyLibraryItem>
          ))}
        </ShelfRow>
      )}
      {items?.length ? (
        <Button
          testID="SHELF_ALL_BTN"
          kind="tinted"
          icon="list"
          text={strings.seeAll}
          style={styles.all}
          onPress={() => screenDelegate.goToMyLibraryListScreen(shelf.type)}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  shelves: { gap: 10 },
  all: { alignSelf: "flex-start" },
  cover: { borderRadius: 8 },
});
