import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";

/** Parts the form from the other ways in. */
export function SignDivider({ theme }: { theme: Theme }) {
  const { outline, note } = getPalette(theme);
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
