/*
 * Draws a topic as a picture tile that acts either as a plain button or as a checkbox, depending
 * on whether isChecked is given. The tile keeps no state of its own: a press only calls onPress,
 * and the caller passes the new isChecked.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";

interface Props {
  testID?: string;
  title: string;
  image: PictureSource;
  width?: number;
  /** Left out where nothing is being chosen. */
  isChecked?: boolean;
  onPress(): void;
}

/** A topic: its picture under a veil, with its name in the middle. */
export function ItemCategoryInHomePage({ testID, title, image, width = 132, isChecked, onPress }: Props) {
  // There are three cases: undefined gives a button without a box, false an empty box and true a
  // ticked one. The tests compare with undefined because plain truthiness would turn a topic that
  // is not chosen into a button.
  return (
    <Touchable
      testID={testID}
      role={isChecked === undefined ? "button" : "checkbox"}
      aria-checked={isChecked}
      shrinks
      style={[styles.tile, { width }]}
      onPress={onPress}
    >
      <View style={styles.frame}>
        <Picture source={image} fit="cover" style={StyleSheet.absoluteFill} />
        <View style={[StyleSheet.absoluteFill, styles.veil]} />
        <DefaultText kind="label" numberOfLines={2} style={styles.title}>
          {title}
        </DefaultText>
      </View>
      {isChecked === undefined ? null : (
        <Feather
          name={isChecked ? "check-square" : "square"}
          size={18}
          color={isChecked ? paint.marker : paint.white}
          style={styles.check}
        />
      )}
    </Touchable>
  );
}

/**
 * The frame clips picture and veil to the rounded corners. The box lies outside the frame and
 * after it, so it is drawn on top, 6 from the tile's top and right edges. A height of 72 less 8 of
 * padding above and below leaves 56 for the title's two lines.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: corners.cover },
  frame: {
    height: 72,
    borderRadius: corners.cover,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
    padding: 8,
  },
  veil: { backgroundColor: fade(paint.shade, 0.4) },
  title: { color: paint.white, textAlign: "center" },
  check: { position: "absolute", top: 6, right: 6 },
});
