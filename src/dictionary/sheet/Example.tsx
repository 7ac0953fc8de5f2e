/*
 * Lists sentences for the word, gathered from the dictionary document and the translations, below
 * the word's header. A row holds the sentence, whose words can be looked up, the definition it
 * belongs to if there is one, and a control that speaks it in the learned language.
 */
import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet, View } from "react-native";
import { getWordClassName } from "@/state/terms/getWordClassName";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Tag } from "@/ui-framework/controls/Tag";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { LookupText } from "../views/LookupText";
import { TextAndSound } from "../views/TextAndSound";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { listExamples } from "./listExamples";
import { tabStyles } from "./tabStyles";
import { WordHeader } from "./WordHeader";

/** Sentences with the word, to read and to hear. */
export const Example = observer(function Example(props: DictionaryTabProps) {
  const { text, translateScreen, document, actions } = props;
  const { text: color, note, hairline } = usePalette();
  // The sentence itself is the key, so listExamples must not give the same text twice. The word
  // class depends on the definition: with a desc but no def neither is drawn, with a def but no
  // desc the definition stands alone.
  return (
    <FlatList
      testID="EXAMPLE_LIST"
      data={listExamples(document, translateScreen.translateFullListState.translates)}
      keyExtractor={(example) => example.text}
      contentContainerStyle={tabStyles.list}
      ListHeaderComponent={<WordHeader {...props} />}
      renderItem={({ item }) => (
        <View style={[styles.row, { borderBottomColor: hairline }]}>
          <View style={styles.text}>
            <LookupText text={item.text} word={text} style={{ color }} />
            {item.def && item.desc ? <Tag text={getWordClassName(item.desc)} /> : null}
            {item.def ? (
              <DefaultText kind="note" style={{ color: note }}>
                {item.def}
              </DefaultText>
            ) : null}
          </View>
          <TextAndSound text={item.text} languageCode={actions.languages[0]} speakText={actions.speakText} />
        </View>
      )}
    />
  );
});

/**
 * The text takes the width that the sound control leaves, so long sentences wrap beside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "flex-start",
    gap: 8,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  text: { flex: 1, gap: 2, paddingTop: 6 },
});
