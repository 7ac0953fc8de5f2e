import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { fade } from "@/core/theme/changeColor";
import { paint } from "@/ui-framework/styles/paint";

/** In the middle of a picture: a tap leads to the video. */
export const PlayMark = () => (
  <View style={[StyleSheet.absoluteFill, styles.middle]}>
    <View style={[styles.middle, styles.disc]}>
      <Feather name="play" size={16} color={paint.white} style={styles.icon} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  middle: { alignItems: "center", justifyContent: "center" },
  disc: { width: 32, height: 32, borderRadius: 16, backgroundColor: fade(paint.shade, 0.3) },
  // A triangle looks centred a little right of the middle.
  icon: { marginLeft: 2 },
});
