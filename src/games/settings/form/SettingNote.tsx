/*
 * Draws a note made of plain, bold and pressable parts. They are nested in one text element in the
 * given order, so they run on as a single paragraph.
 */
import { StyleSheet } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/**
 * The kinds are told apart by shape: a string, or an object with the key "bold" or "link".
 */
export type NotePart = string | { bold: string } | { link: string; onPress(): void };

interface Props {
  parts: readonly NotePart[];
  /** It stands below a row, not in it. */
  isBelow?: boolean;
}

/** What a setting does with the value that it has now. */
export function SettingNote({ parts, isBelow = false }: Props) {
  const { note, secondaryText, accentText } = usePalette();
  // Without parts there is no element at all, so no padding remains below the row. The palette
  // hook has to stay above this return, because hooks must run on every render.
  if (parts.length === 0) return null;
  return (
    <DefaultText kind="note" style={[{ color: note }, isBelow ? styles.below : undefined]}>
      {parts.map((part) => {
        if (typeof part === "string") return part;
        // The text is also the key, so bold parts and links within one note need different texts.
        if ("bold" in part)
          return (
            <DefaultText key={part.bold} kind="note" style={[styles.bold, { color: secondaryText }]}>
              {part.bold}
            </DefaultText>
          );
        return (
          <DefaultText
            key={part.link}
            kind="note"
            role="link"
            style={[styles.bold, { color: accentText }]}
            onPress={part.onPress}
          >
            {part.link}
          </DefaultText>
        );
      })}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  bold: { fontWeight: "600" },
  below: { paddingHorizontal: 16, paddingBottom: 12 },
});
