import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { fade } from "@/core/theme/changeColor";

const { white, grayDarkest } = config.styles;

/** In the middle of a picture: a tap leads to the video. */
export const PlayMark = () => (
  <View style={[StyleSheet.absoluteFill, styles.middle]}>
    <View style={[styles.middle, styles.disc]}>
      <Feather name="play" size={16} color={white} style={styles.icon} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  middle: { alignItems: "center", justifyContent: "center" },
  disc: { width: 32, height: 32, borderRadius: 16, backgroundColor: fade(grayDarkest, 0.3) },
  // A triangle looks centred a little right of the middle.
  icon: { marginLeft: 2 },
});
