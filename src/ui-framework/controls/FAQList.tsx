/*
 * Lays out questions and answers in one scrolling column, each numbered by its place in
 * `sections`. It keeps no state, and every section is rendered at once with its answer open.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { getPageMargin } from "@/core/theme/measures";
import type { Layout } from "../styles/Layout";
import { usePalette } from "../styles/ThemeContext";
import { DefaultText } from "./DefaultText";

export interface FAQSection {
  /** Unique within its list. */
  title: string;
  content: string;
}

interface Props {
  /**
   * Only the width is read, for the margin at both sides.
   */
  screenLayout: Layout;
  sections: readonly FAQSection[];
}

/** Numbered questions with their answers. */
export function FAQList({ screenLayout, sections }: Props) {
  const { text, secondaryText, surface, outline } = usePalette();
  // React tells the sections apart by `title`, while the number is `index + 1`, so a section that
  // moves keeps its views and gets a new number.
  return (
    <ScrollView
      contentContainerStyle={[styles.list, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
    >
      {sections.map(({ title, content }, index) => (
        <View key={title}>
          <View style={styles.header}>
            <View style={[styles.badge, { backgroundColor: secondaryText }]}>
              <DefaultText
                maxFontSizeMultiplier={1}
                style={[styles.number, { color: surface }]}
              >{`${index + 1}`}</DefaultText>
            </View>
            <DefaultText role="heading" kind="listTitle" style={[styles.title, { color: text }]}>
              {title}
            </DefaultText>
          </View>
          <View style={[styles.answer, { borderLeftColor: outline }]}>
            <DefaultText style={{ color: text }}>{content}</DefaultText>
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, paddingVertical: 16 },
  header: { flexDirection: "row", gap: 12 },
  badge: { width: 24, height: 24, borderRadius: 12, alignItems: "center", justifyContent: "center" },
  number: { fontSize: 13, lineHeight: 18, fontWeight: "bold" },
  title: { flex: 1 },
  // The line hangs from the middle of the number.
  answer: { marginLeft: 11, borderLeftWidth: 2, paddingLeft: 23, paddingTop: 4 },
});
