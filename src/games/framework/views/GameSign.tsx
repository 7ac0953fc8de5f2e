import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import type { IconPicture } from "@/core/theme/PictureSource";
import { stage } from "@/exercises/stage/stage";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  icon: IconPicture["icon"];
  size: number;
  /** Of the stage it has the colours, and of a list those of the theme. */
  isOnStage?: boolean;
}

/** What a game is known by, in the lists and on its start panel. */
export function GameSign({ icon, size, isOnStage }: Props) {
  const { tint, textOnTint } = usePalette();
  const [backgroundColor, color] = isOnStage ? [stage.control, stage.accent] : [tint, textOnTint];
  return (
    <View
      aria-hidden
      style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}
    >
      <Feather name={icon} size={Math.round(size * 0.46)} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: "center", justifyContent: "center" } });
