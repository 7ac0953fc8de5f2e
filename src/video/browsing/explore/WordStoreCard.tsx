/*
 * Draws a card with a picture, two lines of text and an arrow, and passes a press on to the
 * caller. Picture and wording are fixed; only the colours vary, with the palette.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { scenes } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/** Leads to the ready-made word sets. */
export function WordStoreCard({ onPress }: { onPress(): void }) {
  // Read through a hook at each render, so the colours cannot move into the static styles below.
  const { text, note, accentText } = usePalette();
  return (
    <Card testID="WORD_STORE_BTN" style={styles.card} onPress={onPress}>
      <Picture source={scenes.notebook} width={72} height={54} fit="cover" style={styles.picture} />
      <View style={styles.texts}>
        <DefaultText kind="listTitle" style={{ color: text }}>
          {strings.Word_Store}
        </DefaultText>
        <DefaultText kind="note" style={{ color: note }}>
          {strings.wordStoreDescription}
        </DefaultText>
      </View>
      <Feather name="chevron-right" size={20} color={accentText} />
    </Card>
  );
}

/**
 * The texts take the width that picture and arrow leave, which holds the arrow at the right edge.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 12, padding: 12, marginBottom: 24 },
  picture: { borderRadius: corners.cover },
  texts: { flex: 1, gap: 2 },
});
