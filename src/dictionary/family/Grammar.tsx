/*
 * Lays out a scrolling tab with the word's header, the tree of its family and a table of its
 * forms. The forms feed both parts: as a map they label words in the tree, and as rows they fill
 * the table. Each part appears with its heading only when it has something to show, so a word with
 * neither leaves just the header.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import type { DictionaryTabProps } from "../sheet/DictionaryTabProps";
import { tabStyles } from "../sheet/tabStyles";
import { WordHeader } from "../sheet/WordHeader";
import { TextAndMore } from "../views/TextAndMore";
import { convertToGrammarData, convertToGrammarData1 } from "./convertToGrammarData";
import { getFormName } from "./getFormName";
import { SiblingTree } from "./SiblingTree";

/** The family of the word, and its forms. */
export function Grammar(props: DictionaryTabProps) {
  const { text, family, document } = props;
  const { text: color, note, hairline } = usePalette();
  // Without a document the empty object yields no rows and no labels, so nothing below needs a
  // check of its own.
  const forms = document ?? {};
  // The groups are flattened, since the table shows no group headings. Past "went" and past
  // participle "gone" become two rows. A label occurs at most once over all groups, which lets it
  // be the key of its row.
  const rows = convertToGrammarData1(forms).flatMap(({ values }) => values);
  return (
    <ScrollView testID="WORD_FAMILY_TREE" contentContainerStyle={tabStyles.list}>
      <WordHeader {...props} />
      {family?.members.length ? (
        <>
          <TextAndMore text={dictionaryStrings.wordFamily} />
          <SiblingTree text={text} family={family} labels={convertToGrammarData(forms)} />
        </>
      ) : null}
      {rows.length > 0 ? <TextAndMore text={dictionaryStrings.wordForms} /> : null}
      {rows.map(({ type, value }) => (
        <View key={type} accessible style={[styles.form, { borderBottomColor: hairline }]}>
          <DefaultText kind="translation" style={[styles.cell, { color: note }]}>
            {getFormName(type)}
          </DefaultText>
          <DefaultText kind="name" style={[styles.cell, { color }]}>
            {value}
          </DefaultText>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Both cells take an equal share of the width, so the values line up from row to row.
 */
const styles = StyleSheet.create({
  form: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  cell: { flex: 1 },
});
