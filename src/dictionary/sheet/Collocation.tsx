/*
 * Lists the patterns a word is used in, grouped by the entry's heading, with example sentences
 * under each pattern. Groups whose patterns all lack an example are dropped before the list sees
 * them, and the same filter runs again when a group is drawn, so no card is left without a
 * sentence. The word's header scrolls along as the top of the list, and colours come from the
 * theme context.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { getWordClassName } from "@/state/terms/getWordClassName";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { CollocationGroup as CollocationEntry } from "../documents/DictionaryDocument";
import { LookupText } from "../views/LookupText";
import { TextAndMore } from "../views/TextAndMore";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { tabStyles } from "./tabStyles";
import { WordHeader } from "./WordHeader";

/** Patterns without an example teach nothing. */
const getPatterns = ({ defs }: CollocationEntry) =>
  defs.filter(({ example }) => example.some(({ ex }) => ex));

/** Of "agree verb" the word itself needs no repeating. */
function getHeading(pos: string, words: readonly string[]): string {
  // The space at the end makes the comparison one of whole words: "agree " begins "agree verb ",
  // but not "agreement noun ".
  const heading = `${pos.toLowerCase()} `;
  // The first match counts, so the document's id goes before the text that was searched. This
  // helps when the two differ, as with an inflected form: for "agreed" the heading may still begin
  // with "agree".
  const word = words.map((text) => `${text.toLowerCase()} `).find((start) => heading.startsWith(start));
  // From "agree verb " the first six characters go and "verb" is left to be named. Without a
  // match, slice(undefined) keeps the whole heading. If nothing remains after the cut, as for a
  // heading of just "agree", the full text is used, so a title is never blank through the cut.
  return getWordClassName(heading.slice(word?.length).trim() || pos.toLowerCase());
}

/** What the word is used together with. */
export function Collocation(props: DictionaryTabProps) {
  const { text, document } = props;
  const palette = usePalette();
  return (
    <FlatList
      testID="COLLOCATION_LIST"
      data={document?.collocations?.filter((entry) => getPatterns(entry).length > 0)}
      keyExtractor={({ pos }) => pos}
      contentContainerStyle={tabStyles.list}
      ListHeaderComponent={<WordHeader {...props} />}
      renderItem={({ item }) => (
        <View style={styles.entry}>
          <TextAndMore text={getHeading(item.pos, [document?._id ?? "", text])} />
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
                    <LookupText kind="name" text={ex} word={text} style={{ color: palette.text }} />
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
 * The card has to clip its content, or the square corners of the shaded pattern strip would stick
 * out over the rounded border.
 */
const styles = StyleSheet.create({
  entry: { gap: 8 },
  card: { borderWidth: StyleSheet.hairlineWidth, borderRadius: corners.field, overflow: "hidden" },
  pattern: { textTransform: "uppercase", paddingHorizontal: 12, paddingVertical: 6 },
  example: { gap: 2, paddingHorizontal: 12, paddingVertical: 8 },
});
