import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import type { IconPicture } from "@/core/theme/PictureSource";
import { stage } from "@/exercises/stage/stage";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  icon: IconPicture["icon"];
  size: number;
  /** Of the list that it stands in. Without one it has the colours of the stage. */
  theme?: Theme;
}

/** What a game is known by, in the lists and on its start panel. */
export function GameSign({ icon, size, theme }: Props) {
  const palette = theme && getPalette(theme);
  const backgroundColor = palette?.tint ?? stage.control;
  return (
    <View
      aria-hidden
      style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}
    >
      <Feather name={icon} size={Math.round(size * 0.46)} color={palette?.textOnTint ?? stage.accent} />
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: "center", justifyContent: "center" } });
