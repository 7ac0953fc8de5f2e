import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { lessonStrings } from "../lessonStrings";

/** Says why only some courses and lessons are shown. */
export function OfflineNote({ theme }: { theme: Theme }) {
  const { tint, textOnTint } = getPalette(theme);
  return (
    <View style={[styles.note, { backgroundColor: tint }]}>
      <Feather name="wifi-off" size={20} color={textOnTint} />
      <DefaultText kind="note" style={[styles.text, { color: textOnTint }]}>
        {lessonStrings.offlineNote}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: "row", alignItems: "center", gap: 12, borderRadius: 12, padding: 12 },
  text: { flex: 1 },
});
