import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { scenes } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  /** A media path or an address. */
  image?: string;
  style?: StyleProp<ViewStyle>;
}

/** The picture of a course, or a drawing where there is none. Until it has come, its place is quiet. */
export function CoursePicture({ image, style }: Props) {
  const { quiet } = usePalette();
  const [missing, setMissing] = useState<string>();
  return (
    <View aria-hidden style={[styles.frame, { backgroundColor: quiet }, style]}>
      {image && image !== missing ? (
        <FallbackImage uri={image} style={StyleSheet.absoluteFill} onFailed={() => setMissing(image)} />
      ) : (
        <Picture source={scenes.books} fit="cover" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: "hidden", borderRadius: corners.cover } });
