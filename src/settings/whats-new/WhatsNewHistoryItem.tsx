/*
 * Draws one version note as a card, lively while unread and muted once read. It keeps no state:
 * the caller says whether the note is active and handles presses. The row reports the note alone,
 * while the title adds the note's version_url as the link.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { timeFromNow } from "@/database/schedulers/timeFromNow";
import type { VersionNote } from "@/state/whats-new/ObservableWhatsNewHistoryState";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { whatsNewStrings } from "./whatsNewStrings";

interface Props {
  note: VersionNote;
  /** Not read yet. */
  isActive: boolean;
  /** With a link when another page than that of the note is wanted. */
  onPress(note: VersionNote, link?: string): void;
}

export function WhatsNewHistoryItem({ note, isActive, onPress }: Props) {
  const { version, title, type, desc, created_at: createdAt } = note;
  // The palette's note colour is renamed, as the prop called note already has that name.
  const { text, secondaryText, note: quiet, accentText, decoration } = usePalette();
  // A missing or unreadable date gives an empty string instead of reaching timeFromNow as an
  // invalid Date. The line below then drops it: type "News" without a time reads "News", with no
  // dot after it.
  const time = createdAt && Number.isFinite(Date.parse(createdAt)) ? timeFromNow(new Date(createdAt)) : "";
  return (
    <Card style={styles.card}>
      <Touchable testID={`VERSION_${version}`} style={styles.row} onPress={() => onPress(note)}>
        <Picture
          source={isActive ? tovi.joy : tovi.sleep}
          width={48}
          label={isActive ? whatsNewStrings.unread : undefined}
        />
        <View style={styles.texts}>
          {title ? (
            <DefaultText
              kind="listTitle"
              style={{ color: isActive ? text : quiet }}
              onPress={() => onPress(note, note.version_url)}
            >
              {title}
            </DefaultText>
          ) : null}
          {desc ? (
            <DefaultText
              kind="translation"
              numberOfLines={2}
              style={{ color: isActive ? secondaryText : quiet }}
            >
              {desc}
            </DefaultText>
          ) : null}
          <DefaultText kind="note" style={{ color: isActive ? accentText : quiet }}>
            {[type, time].filter(Boolean).join(" · ")}
          </DefaultText>
        </View>
        <Feather name="chevron-right" size={20} color={decoration} />
      </Touchable>
    </Card>
  );
}

/**
 * The padding sits on the row rather than the card, so the touchable area reaches the card's
 * edges. The flexible middle column takes the width left between picture and chevron.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: "hidden" },
  row: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  texts: { flex: 1, gap: 2 },
});
