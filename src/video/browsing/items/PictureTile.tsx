/*
 * Draws a pressable tile of fixed height, with a title over a picture. The layers are stacked by
 * their order in the JSX: picture, veil, then title, so moving the veil last would dim the text
 * too.
 */
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";

interface Props {
  testID?: string;
  title: string;
  image: PictureSource;
  /**
   * In layout units; the height stays at 72 whatever is given.
   */
  width?: number;
  onPress(): void;
}

/** A topic or page, by its picture. */
export function PictureTile({ testID, title, image, width = 132, onPress }: Props) {
  return (
    <Touchable testID={testID} shrinks style={[styles.tile, { width }]} onPress={onPress}>
      <Picture source={image} fit="cover" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <DefaultText kind="label" numberOfLines={2} style={styles.title}>
        {title}
      </DefaultText>
    </Touchable>
  );
}

/**
 * Fixed colours, which do not follow the theme, because the title lies on the darkened picture and
 * not on the page.
 */
const { grayDarkest, white } = config.styles;

/**
 * `overflow` cuts the two filling layers to the rounded corners.
 */
const styles = StyleSheet.create({
  tile: {
    height: 72,
    borderRadius: corners.cover,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
    padding: 8,
  },
  veil: { backgroundColor: fade(grayDarkest, 0.45) },
  title: { color: white, textAlign: "center" },
});
