/*
 * Lays out a wrapping row of buttons, one for each tool it is given, with an icon above a label.
 * It keeps no state: the caller decides which tools there are and what a press does, and the
 * colours come from the current palette.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Tool {
  /**
   * Serves as the React key too, so it must be unique among the tools of one row.
   */
  testID: string;
  icon: IconPicture["icon"];
  text: string;
  onPress(): void;
}

/** What helps with any text, side by side. */
export function ItemHome({ tools }: { tools: readonly Tool[] }) {
  // The palette's text is a colour, which is why a tool's own text goes by the name label below.
  const { surface, accentText, text, hairline } = usePalette();
  return (
    <View style={styles.row}>
      {tools.map(({ testID, icon, text: label, onPress }) => (
        <Touchable
          key={testID}
          testID={testID}
          shrinks
          style={[styles.tool, { backgroundColor: surface, borderColor: hairline }]}
          onPress={onPress}
        >
          <Feather name={icon} size={20} color={accentText} />
          <DefaultText kind="small" style={{ color: text }}>
            {label}
          </DefaultText>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // A tool is as wide as its name; what finds no room goes into a second row.
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8, paddingBottom: 24 },
  tool: {
    flexGrow: 1,
    minWidth: 52,
    minHeight: 64,
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    borderWidth: 1,
    borderRadius: corners.field,
    padding: 8,
  },
});
