/*
 * Draws a square frame with a globe in the middle and lays the site's picture over it. The globe
 * is positioned absolutely, so it takes no room from the picture, which is drawn later and covers
 * it.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { getSitePicture } from "@/core/theme/getSitePicture";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  image?: string | null;
  alias?: string;
  /**
   * Side of the square; the globe shrinks with it, so 96 gives a globe of 40.
   */
  size?: number;
}

/** The sign or picture of a site; a globe until it has come, and where there is none. */
export function SiteImage({ image, alias, size = 44 }: Props) {
  const { hairline, note, surface } = usePalette();
  // Without a picture nothing is laid over the globe, which then remains as the sign of the site.
  const picture = getSitePicture(image, alias);
  return (
    <View
      style={[styles.frame, { width: size, height: size, borderColor: hairline, backgroundColor: surface }]}
    >
      <Feather name="globe" size={size / 2.4} color={note} style={styles.globe} />
      {picture ? <Picture source={picture} width={size} fit="cover" /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: corners.cover,
  },
  globe: { position: "absolute" },
});
