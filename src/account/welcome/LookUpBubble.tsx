/*
 * Draws a small floating card with a word, a speaker icon, its translation and a pointer below.
 * Nothing in it reacts to a press. Font scaling is held at 1, so that large system fonts don't
 * burst the picture around it.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { corners, elevation } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { welcomeStrings } from "./welcomeStrings";

/**
 * Taken once and always light, so the card looks the same when the app itself is dark.
 */
const light = getPalette(Theme.LIGHT);

/** The card of the tapped word in a picture of the app. Its style says where it floats. */
export const LookUpBubble = ({ style }: { style: ViewStyle }) => (
  <View style={[styles.bubble, style]}>
    <View style={styles.line}>
      <DefaultText kind="listTitle" maxFontSizeMultiplier={1} style={styles.word}>
        dawn
      </DefaultText>
      <Feather name="volume-2" size={17} color={light.accentText} />
    </View>
    <DefaultText kind="translation" maxFontSizeMultiplier={1} style={styles.meaning}>
      {welcomeStrings.dawn}
    </DefaultText>
    <View style={styles.pointer} />
  </View>
);

/**
 * The pointer is a 14-point square turned by 45 degrees. Its centre lies 1 point above the card's
 * lower edge, so a tip of about 9 points shows below.
 */
const styles = StyleSheet.create({
  bubble: {
    position: "absolute",
    borderRadius: corners.card,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: light.surface,
    ...elevation.floating,
  },
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  word: { color: light.text, fontWeight: "700" },
  meaning: { color: light.secondaryText },
  pointer: {
    position: "absolute",
    bottom: -6,
    left: 32,
    width: 14,
    height: 14,
    backgroundColor: light.surface,
    transform: [{ rotate: "45deg" }],
  },
});
