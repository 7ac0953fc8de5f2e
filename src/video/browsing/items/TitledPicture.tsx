/*
 * Draws a title over a darkened picture, in a tile that can't be pressed itself. It sets no width,
 * so the parent's layout decides that, while the height stays at 72.
 */
import { StyleSheet, View } from "react-native";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";

/** A small picture under a veil, with a title in its middle. */
export function TitledPicture({ title, image }: { title: string; image: PictureSource }) {
  // Later children are drawn over earlier ones, so the veil must stand between picture and title.
  return (
    <View style={styles.tile}>
      <Picture source={image} fit="cover" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <DefaultText kind="label" numberOfLines={2} style={styles.title}>
        {title}
      </DefaultText>
    </View>
  );
}

/**
 * `overflow` cuts picture and veil to the rounded corners, since both fill the tile absolutely.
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
  veil: { backgroundColor: fade(paint.shade, 0.4) },
  title: { color: paint.white, textAlign: "center" },
});
