/*
 * Draws a caption between two thin lines, coloured from the current palette.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/** Parts the form from the other ways in. */
export function SignDivider() {
  const { outline, note } = usePalette();
  // Placed twice below. Both copies have flex 1, so they share the width that the caption leaves
  // over and the caption stays in the middle.
  const line = <View style={[styles.line, { backgroundColor: outline }]} />;
  return (
    <View style={styles.row}>
      {line}
      <DefaultText kind="note" style={{ color: note }}>
        {strings.OR_Login_with}
      </DefaultText>
      {line}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  line: { flex: 1, height: 1 },
});
