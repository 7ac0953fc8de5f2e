/*
 * Shows a picture, a title and three hints about the reader, coloured by the theme around it. It
 * brings neither scrolling nor buttons, so whatever shows it has to add them.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { textReaderStrings } from "../textReaderStrings";

/** What the reader can do. */
export function ClipboardExplainPopup() {
  const { text, secondaryText, accentText } = usePalette();
  // `as const` keeps each pair a tuple and each icon a literal name, which the `name` of `Feather`
  // needs. The icon is also the key of its row, so a new hint needs an icon that is not in the
  // list yet.
  const hints = [
    ["search", textReaderStrings.explainTap],
    ["move", textReaderStrings.explainHold],
    ["headphones", textReaderStrings.explainListen],
  ] as const;
  return (
    <View style={styles.explanation}>
      <Picture source={tovi.reading} width={112} />
      <DefaultText kind="heading" role="heading" style={[styles.title, { color: text }]}>
        {textReaderStrings.explainTitle}
      </DefaultText>
      <View style={styles.hints}>
        {hints.map(([icon, hint]) => (
          <View key={icon} style={styles.hint}>
            <Feather name={icon} size={20} color={accentText} />
            <DefaultText style={[styles.hint_text, { color: secondaryText }]}>{hint}</DefaultText>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * `hint_text` may shrink, so a long hint wraps beside its icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  explanation: { alignItems: "center", gap: 12 },
  title: { textAlign: "center" },
  hints: { gap: 12 },
  hint: { flexDirection: "row", gap: 12 },
  hint_text: { flexShrink: 1 },
});
