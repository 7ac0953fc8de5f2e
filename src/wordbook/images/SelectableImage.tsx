/*
 * Draws one picture of the grid as a checkbox, with a border and a check mark while it is
 * selected. It holds no state: a tap reports the picture's id, and the new look arrives with the
 * next `isSelected`.
 */
import Feather from "@expo/vector-icons/Feather";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { Picture } from "@/core/theme/Picture";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { FoundImage } from "./ImageSearchSaga";
import { imageStrings } from "./imageStrings";

interface Props {
  image: FoundImage;
  /** Its place in the list, for those who cannot see it. */
  number: number;
  /**
   * The height is derived from it at 4 to 3, so a width of 200 gives 150.
   */
  width: number;
  isSelected: boolean;
  toggleSelect(id: number): void;
}

/**
 * Skips drawing while all props are unchanged, which needs a `toggleSelect` that is not created
 * anew on each draw of the parent.
 */
export const SelectableImage = memo(function SelectableImage(props: Props) {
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
 * The check mark is placed from the edge of the cell, not of the picture: 10 less the padding of 4
 * puts it 6 inside the picture's corner.
 */
const styles = StyleSheet.create({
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
