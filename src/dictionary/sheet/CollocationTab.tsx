/*
 * Draws the collocations of a word as groups of bordered cards, one card for each pattern and its
 * examples. An entry gets into the list only if at least one of its patterns has an example with
 * text, and patterns without one are left out again inside the group. The group title is the
 * entry's heading in lower case with the first occurrence of the searched word removed: "agree
 * verb" for "agree" gives "verb", and a heading that would become empty is kept whole.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Collocation } from "../documents/DictionaryDocument";
import { GroupTitle } from "../views/GroupTitle";
import { LookupText } from "../views/LookupText";
import type { DictionaryTabProps } from "./DictionaryTabProps";

/** Patterns without an example teach nothing. */
const getPatterns = ({ defs }: Collocation) => defs.filter(({ example }) => example.some(({ ex }) => ex));

/** Of "agree verb" the word itself needs no repeating. */
const getHeading = (pos: string, word: string) =>
  pos.toLowerCase().replace(word.toLowerCase(), "").trim() || pos.toLowerCase();

/** What the word is used together with. */
export function CollocationTab({ theme, text, document }: DictionaryTabProps) {
  const palette = getPalette(theme);
  // Without a document, or without collocations in it, data is undefined and the list is simply
  // empty. The keys are the texts themselves: headings among the groups, patterns within a group,
  // sentences within a pattern. Each must therefore be unique at its level, or React would mix up
  // the rows. A translation takes up room only where the example has one.
  return (
    <FlatList
      testID="COLLOCATION_LIST"
      data={document?.collocations?.filter((entry) => getPatterns(entry).length > 0)}
      keyExtractor={({ pos }) => pos}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <View style={styles.entry}>
          <GroupTitle theme={theme} text={getHeading(item.pos, text)} />
          {getPatterns(item).map(({ col, example }) => (
            <View key={col} style={[styles.card, { borderColor: palette.hairline }]}>
              <View style={{ backgroundColor: palette.quiet }}>
                <DefaultText kind="small" style={[styles.pattern, { color: palette.secondaryText }]}>
                  {col}
                </DefaultText>
              </View>
              {example
                .filter(({ ex }) => ex)
                .map(({ ex, excontent }) => (
                  <View key={ex} style={styles.example}>
                    <LookupText kind="name" text={ex} style={{ color: palette.text, fontWeight: "600" }} />
                    {excontent ? (
                      <LookupText
                        kind="translation"
                        text={excontent}
                        style={{ color: palette.secondaryText }}
                      />
                    ) : null}
                  </View>
                ))}
            </View>
          ))}
        </View>
      )}
    />
  );
}

/**
 * Side padding sits on the strip and on each example, not on the card, so the strip's background
 * runs from border to border. The card's clipping then rounds it at the top.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  entry: { gap: 8 },
  card: { borderWidth: StyleSheet.hairlineWidth, borderRadius: corners.field, overflow: "hidden" },
  pattern: { textTransform: "uppercase", paddingHorizontal: 12, paddingVertical: 6 },
  example: { gap: 2, paddingHorizontal: 12, paddingVertical: 8 },
});
