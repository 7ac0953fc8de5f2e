import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { link } from "@/core/media/link";
import { shortenAddress } from "@/core/text/shortenAddress";
import { scenes } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import type { ObservableNews } from "@/state/content/ObservableNews";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../browsingStrings";
import { describeNews } from "./describeNews";
import type { HistoryEntry } from "./getReadingHistory";

/** More letters than three lines take. */
const LONGEST = 100;

interface Props {
  entry: HistoryEntry;
  /** The article that it is, where the feed has it. */
  news?: ObservableNews;
  onPress(entry: HistoryEntry): void;
}

/** A page or text that the learner has read, and where it comes from. */
export function ItemRecently({ entry, news, onPress }: Props) {
  const { id, title, url = "", image, isClipboard, source } = entry;
  // A text that was only pasted has its first letters for a name, which mostly end within a word.
  const beginning = source && "earlier" in source ? source.earlier.text?.slice(0, LONGEST) : undefined;
  const { tint, text, note } = usePalette();
  return (
    <Touchable testID={`HISTORY_${id}`} shrinks style={styles.card} onPress={() => onPress(entry)}>
      <View style={[styles.picture, { backgroundColor: tint }]}>
        <Picture
          source={image ? { uri: link(image) } : scenes.notebook}
          fit="cover"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <DefaultText kind="name" numberOfLines={3} style={[styles.title, { color: text }]}>
        {beginning || title || url}
      </DefaultText>
      <View style={styles.source}>
        {news ? null : <Feather name={isClipboard ? "clipboard" : "globe"} size={14} color={note} />}
        <DefaultText kind="small" numberOfLines={2} style={[styles.name, { color: note }]}>
          {news ? describeNews(news) : isClipboard ? browsingStrings.ownText : shortenAddress(url)}
        </DefaultText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: 153, gap: 6, borderRadius: corners.cover },
  picture: { aspectRatio: 16 / 9, borderRadius: corners.cover, overflow: "hidden" },
  title: { fontSize: 15, lineHeight: 20 },
  source: { flexDirection: "row", alignItems: "center", gap: 4 },
  name: { flex: 1 },
});
