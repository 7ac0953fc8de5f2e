/*
 * Shows a site as a framed picture with its title beneath, the whole of it one button. The icon is
 * drawn first and the picture, if there is one, over it, so the frame is not blank while a picture
 * loads.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { getSitePicture } from "@/core/theme/getSitePicture";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  testID?: string;
  title?: string | null;
  image?: string | null;
  alias?: string;
  /** Shows until the picture has come, and where there is none. */
  icon?: IconPicture["icon"];
  onPress(): void;
}

/** A site worth reading, by the sign it gives itself. */
export function ItemReader({ testID, title, image, alias, icon = "globe", onPress }: Props) {
  const { surface, hairline, note, text } = usePalette();
  // A site's own image is fitted whole at 32 wide, while a picture found without one fills the
  // frame: 56 less a border of 1 on either side leaves 54.
  const picture = getSitePicture(image, alias);
  return (
    <Touchable testID={testID} shrinks style={styles.site} onPress={onPress}>
      <View style={[styles.frame, { backgroundColor: surface, borderColor: hairline }]}>
        <Feather name={icon} size={22} color={note} style={styles.icon} />
        {picture ? (
          <Picture source={picture} width={image ? 32 : 54} fit={image ? "contain" : "cover"} />
        ) : null}
      </View>
      <DefaultText kind="small" numberOfLines={3} style={[styles.title, { color: text }]}>
        {title}
      </DefaultText>
    </Touchable>
  );
}

/**
 * The icon is positioned absolutely so that it takes no room and the picture is centred as if
 * alone; the frame clips what reaches past its round corners.
 */
const styles = StyleSheet.create({
  site: { width: 100, alignItems: "center", gap: 6, borderRadius: corners.cover },
  frame: {
    width: 56,
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: corners.field,
  },
  icon: { position: "absolute" },
  title: { textAlign: "center" },
});
