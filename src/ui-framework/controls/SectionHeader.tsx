/*
 * Draws a title with an optional note below it and, at the far end, a link with an arrow. The
 * texts take the width that the link leaves, so a long title wraps instead of pushing the link
 * out.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { usePalette } from "../styles/ThemeContext";
import { DefaultText } from "./DefaultText";
import { Touchable } from "./Touchable";

interface Props {
  title: string;
  /**
   * An empty note counts as none.
   */
  note?: string;
  /** "See all" when not given. */
  actionText?: string;
  actionTestID?: string;
  /**
   * Without it neither the link nor its arrow is drawn, and `actionText` and `actionTestID` have
   * no effect.
   */
  onAction?(): void;
}

/** The title of a shelf, with the way to all of it. */
export function SectionHeader({ title, note, actionText, actionTestID, onAction }: Props) {
  const palette = usePalette();
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <DefaultText role="heading" kind="heading" style={{ color: palette.text }}>
          {title}
        </DefaultText>
        {note ? (
          <DefaultText kind="note" style={{ color: palette.note }}>
            {note}
          </DefaultText>
        ) : null}
      </View>
      {onAction ? (
        <Touchable testID={actionTestID} style={styles.action} onPress={onAction}>
          <DefaultText kind="label" style={{ color: palette.accentText }}>
            {actionText ?? strings.seeAll}
          </DefaultText>
          <Feather name="chevron-right" size={18} color={palette.accentText} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * `flex-start` keeps the link level with the title when a note or a second line makes the texts
 * taller.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  texts: { flex: 1 },
  action: { height: 26, flexDirection: "row", alignItems: "center", gap: 4, borderRadius: 13 },
});
