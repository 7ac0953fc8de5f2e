/*
 * Draws the entries of `listThesaurus` as a scrolled list, each with an optional title and up to
 * two groups of chips, synonyms before antonyms. The entries are computed anew in each drawing
 * from the dictionary document and the translator's answer. Both are read inside the observer, so
 * it can follow observable changes in them.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { dictionaryStrings } from "../dictionaryStrings";
import { GroupTitle } from "../views/GroupTitle";
import { WordChips } from "../views/WordChips";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { listThesaurus } from "./listThesaurus";

/** Words of the same and of the opposite meaning. Each can be looked up in its turn. */
export const ThesaurusTab = observer(function ThesaurusTab(props: DictionaryTabProps) {
  const { theme, document, translateScreen } = props;
  const { note } = getPalette(theme);
  const { synonyms: same, antonyms: opposite } = dictionaryStrings;
  // A kind without words gets neither label nor chips. The entry made from the translator's
  // synonyms has an empty `pos` and no antonyms, so it comes out as one group without a title.
  // Antonyms differ from synonyms by `isQuiet`.
  return (
    <ScrollView testID="THESAURUS_LIST" contentContainerStyle={styles.list}>
      {listThesaurus(document, translateScreen.translateFullListState.translates).map((entry) => (
        <View key={entry.pos} style={styles.entry}>
          {entry.pos ? <GroupTitle theme={theme} text={entry.pos} /> : null}
          {(
            [
              [same, entry.synonyms, "synonym"],
              [opposite, entry.antonyms, "antonym"],
            ] as const
          ).map(([label, words, kind]) =>
            words.length > 0 ? (
              <View key={kind} style={styles.group}>
                <DefaultText kind="small" style={[styles.label, { color: note }]}>
                  {label}
                </DefaultText>
                <WordChips theme={theme} words={words.map(({ word }) => word)} isQuiet={kind === "antonym"} />
              </View>
            ) : null,
          )}
        </View>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  entry: { gap: 12, paddingTop: 4 },
  group: { gap: 8 },
  label: { textTransform: "uppercase" },
});
