import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { scenes } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";

interface Props {
  /** A media path or an address. */
  image?: string;
  style?: StyleProp<ViewStyle>;
}

/** The picture of a course, over a drawing that shows until it has come. */
export function CoursePicture({ image, style }: Props) {
  return (
    <View aria-hidden style={[styles.frame, style]}>
      <Picture source={scenes.books} fit="cover" style={StyleSheet.absoluteFill} />
      {image ? <FallbackImage uri={image} style={StyleSheet.absoluteFill} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: "hidden", borderRadius: corners.cover } });
