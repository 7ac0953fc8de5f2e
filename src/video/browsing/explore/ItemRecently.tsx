import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { link } from "@/core/media/link";
import { scenes } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../browsingStrings";
import { TitledPicture } from "../items/TitledPicture";
import type { HistoryEntry } from "./getReadingHistory";

interface Props {
  entry: HistoryEntry;
  onPress(entry: HistoryEntry): void;
}

/** A page or text that the learner has read, and where it comes from. */
export function ItemRecently({ entry, onPress }: Props) {
  const { id, title, url = "", image, isClipboard } = entry;
  const { note } = usePalette();
  return (
    <Touchable testID={`HISTORY_${id}`} shrinks style={styles.card} onPress={() => onPress(entry)}>
      <TitledPicture title={title || url} image={image ? { uri: link(image) } : scenes.notebook} />
      <View style={styles.source}>
        <Feather name={isClipboard ? "clipboard" : "globe"} size={14} color={note} />
        <DefaultText kind="small" numberOfLines={1} style={[styles.address, { color: note }]}>
          {isClipboard ? browsingStrings.ownText : url.replace(/^https?:\/\/(www\.)?/i, "")}
        </DefaultText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: 153, gap: 6, borderRadius: corners.cover },
  source: { flexDirection: "row", alignItems: "center", gap: 4 },
  address: { flex: 1 },
});
