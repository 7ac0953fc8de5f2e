import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { lessonStrings } from "../lessonStrings";

/** Says why only some courses and lessons are shown. */
export function OfflineNote({ onTranslate }: { onTranslate?(): void }) {
  const { tint, textOnTint } = usePalette();
  return (
    <View style={[styles.note, { backgroundColor: tint }]}>
      <Feather name="wifi-off" size={20} color={textOnTint} />
      <DefaultText kind="note" style={[styles.text, { color: textOnTint }]}>
        {lessonStrings.offlineNote}
      </DefaultText>
      {onTranslate ? (
        <IconButton testID="TRANSLATE_BTN" icon="book-open" label={strings.Translate} onPress={onTranslate} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: "row", alignItems: "center", gap: 12, borderRadius: 12, padding: 12 },
  text: { flex: 1 },
});
