import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { scenes } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";

/** Leads to the ready-made word sets. */
export function WordStoreCard({ theme, onPress }: { theme: Theme; onPress(): void }) {
  const { text, note, accentText } = getPalette(theme);
  return (
    <Card testID="WORD_STORE_BTN" theme={theme} style={styles.card} onPress={onPress}>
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

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 12, padding: 12, marginBottom: 24 },
  picture: { borderRadius: corners.cover },
  texts: { flex: 1, gap: 2 },
});
