/*
 * Draws a pressable card with the picture of a video and its name below, up to three lines. The
 * card takes what it needs for itself and hands the other props to the picture untouched.
 */
import { type DimensionValue, StyleSheet } from "react-native";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { getVideoName } from "../../views/getVideoName";
import { VideoPicture, type VideoPictureProps } from "../../views/VideoPicture";

/**
 * What the card doesn't name goes on to VideoPicture, except `style`, which the card sets after
 * the spread.
 */
interface Props extends VideoPictureProps {
  testID?: string;
  width?: DimensionValue;
  title: string;
  onClick(): void;
}

/** A video beside others. */
export function ItemVideoHorizontal({ testID, width = 140, title, onClick, ...picture }: Props) {
  // The text colour comes from the current palette, so it is added at render time and not in the
  // fixed styles.
  const { text } = usePalette();
  return (
    <Touchable testID={testID} shrinks style={[styles.card, { width }]} onPress={onClick}>
      <VideoPicture {...picture} style={styles.picture} />
      <DefaultText kind="name" numberOfLines={3} style={[styles.title, { color: text }]}>
        {getVideoName(title)}
      </DefaultText>
    </Touchable>
  );
}

/**
 * The picture fills the card, so `width` alone sizes both.
 */
const styles = StyleSheet.create({
  card: { gap: 6, borderRadius: corners.thumbnail },
  picture: { width: "100%", borderRadius: corners.thumbnail },
  title: { fontSize: 15, lineHeight: 20 },
});
