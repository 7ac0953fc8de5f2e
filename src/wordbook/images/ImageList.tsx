/*
 * Draws the found pictures as a grid, with a credit to their provider above it. The grid observes
 * the screen's paged list, selection and layout, while its cells receive plain values. A tap
 * travels by id to the delegate, which replaces the set of selected ids; that change redraws the
 * grid and reaches the cell as `isSelected`. Until a first search there is only a prompt to find
 * pictures.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { formatString } from "@/core/strings/formatString";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { FoundImage } from "./ImageSearchSaga";
import type {
  ImageSelectorScreenDelegate,
  ObservableImageSelectorScreen,
} from "./ImageSelectorScreenDelegate";
import { imageStrings } from "./imageStrings";

interface Props {
  observableScreen: ObservableImageSelectorScreen;
  screenDelegate: ImageSelectorScreenDelegate;
}

/**
 * The least width aimed at for a column; the real width follows from the screen.
 */
const WIDTH = 150;

/** The pictures that were found, and who provides them. */
export const ImageList = observer(function ImageList({ observableScreen, screenDelegate }: Props) {
  // Read here, inside the observer, so that a new selection draws the grid again; the set is also
  // passed as `extraData`, because the list of items itself has not changed.
  const { images, selectedIds, screenLayout } = observableScreen;
  // Both tests are needed: a running or failed first search has no items either, but must not show
  // the prompt.
  if (!images.items && images.fetchState === ActivityState.INACTIVE)
    return <StateView kind="empty" text={imageStrings.findPictures} />;
  // A width of 400 gives 2 columns and 640 gives 4, while 280 would give 1 and is raised to 2. The
  // cells then share what the side padding of 12 on each side leaves: (400 - 24) / 2 is 188.
  const columns = Math.max(2, Math.floor(screenLayout.width / WIDTH));
  return (
    <PagedListView
      testID="IMAGE_LIST"
      list={images}
      extraData={selectedIds}
      numColumns={columns}
      contentContainerStyle={styles.list}
      onRefresh={images.reload}
      renderItem={({ item, index }) => (
        <SelectableImage
          image={item}
          number={index + 1}
          width={(screenLayout.width - 24) / columns}
          isSelected={selectedIds.has(item.id)}
          toggleSelect={screenDelegate.toggleSelect}
        />
      )}
      header={<Credit onPress={screenDelegate.showPixabayWebsite} />}
      empty={<StateView kind="empty" />}
    />
  );
});

function Credit({ onPress }: { onPress(): void }) {
  const { note, accentText } = usePalette();
  return (
    <View style={styles.credit}>
      <DefaultText kind="note" style={{ color: note }}>
        {imageStrings.picturesFrom}
      </DefaultText>
      <Touchable testID="IMAGE_PROVIDER_BTN" role="link" style={styles.link} onPress={onPress}>
        <DefaultText kind="note" style={{ color: accentText }}>
          Pixabay
        </DefaultText>
      </Touchable>
    </View>
  );
}

interface SelectableImageProps {
  image: FoundImage;
  /** Its place in the list, for those who cannot see it. */
  number: number;
  /**
   * Outer width of the cell, including the padding that separates the pictures.
   */
  width: number;
  isSelected: boolean;
  /**
   * Takes the id, so one function can serve all cells and keeps its identity between draws.
   */
  toggleSelect(id: number): void;
}

/**
 * With `memo` a tap redraws only the cells whose props differ, as long as `toggleSelect` stays the
 * same function. The height is three quarters of the width: 188 gives 141.
 */
const SelectableImage = memo(function SelectableImage(props: SelectableImageProps) {
  const { image, number, width, isSelected, toggleSelect } = props;
  const { quiet } = usePalette();
  return (
    <Touchable
      testID={`SELECT_IMAGE_${image.id}`}
      role="checkbox"
      aria-checked={isSelected}
      aria-label={formatString(imageStrings.picture, number)}
      shrinks
      style={[styles.cell, { width, height: width * 0.75 }]}
      onPress={() => toggleSelect(image.id)}
    >
      <Picture
        source={{ uri: image.previewURL }}
        fit="cover"
        style={[styles.image, { backgroundColor: quiet }, isSelected ? styles.selected : undefined]}
      />
      {isSelected ? (
        <View style={styles.check}>
          <Feather name="check" size={16} color={paint.white} />
        </View>
      ) : null}
    </Touchable>
  );
});

/**
 * `flexGrow` lets the content fill the screen even when there is little to list. The radius of the
 * check mark is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 12, paddingBottom: 24 },
  credit: { flexDirection: "row", gap: 4, paddingHorizontal: 4, paddingBottom: 8 },
  link: { height: 18, borderRadius: 4 },
  cell: { padding: 4 },
  image: { flex: 1, borderRadius: 8 },
  selected: { borderWidth: 3, borderColor: paint.accent },
  check: {
    position: "absolute",
    top: 10,
    right: 10,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: paint.accent,
  },
});
