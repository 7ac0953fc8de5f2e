import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { config } from "@/core/config/config";
import { corners, elevation } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { welcomeStrings } from "./welcomeStrings";

const { light, white, azure } = config.styles;

/** The card of the tapped word in a picture of the app. Its style says where it floats. */
export const LookUpBubble = ({ style }: { style: ViewStyle }) => (
  <View style={[styles.bubble, style]}>
    <View style={styles.line}>
      <DefaultText kind="listTitle" maxFontSizeMultiplier={1} style={styles.word}>
        dawn
      </DefaultText>
      <Feather name="volume-2" size={17} color={azure} />
    </View>
    <DefaultText kind="translation" maxFontSizeMultiplier={1} style={styles.meaning}>
      {welcomeStrings.dawn}
    </DefaultText>
    <View style={styles.pointer} />
  </View>
);

const styles = StyleSheet.create({
  bubble: {
    position: "absolute",
    borderRadius: corners.card,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: white,
    ...elevation.floating,
  },
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  word: { color: light.highEmphasis, fontWeight: "700" },
  meaning: { color: light.secondaryTextColor },
  pointer: {
    position: "absolute",
    bottom: -6,
    left: 32,
    width: 14,
    height: 14,
    backgroundColor: white,
    transform: [{ rotate: "45deg" }],
  },
});
