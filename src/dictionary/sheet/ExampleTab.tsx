/*
 * Lists sentences for the word, gathered from the dictionary document and the translations, in
 * rows parted by a hairline. Beside the sentence stands a control that speaks it in the first of
 * the two languages, the one that is learned.
 */
import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet, View } from "react-native";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { LookupText } from "../views/LookupText";
import { SpokenText } from "../views/SpokenText";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { listExamples } from "./listExamples";

/** Sentences with the word, to read and to hear. */
export const ExampleTab = observer(function ExampleTab(props: DictionaryTabProps) {
  const { theme, text, translateScreen, document, actions } = props;
  const { text: color, hairline } = getPalette(theme);
  // The translations are read here, in the observer's own render. FlatList calls renderItem later,
  // outside that tracking, so an observable read only there would not redraw the list when it
  // changes.
  return (
    <FlatList
      testID="EXAMPLE_LIST"
      data={listExamples(document, translateScreen.translateFullListState.translates)}
      keyExtractor={(example) => example}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <View style={[styles.row, { borderBottomColor: hairline }]}>
          <View style={styles.text}>
            <LookupText text={item} word={text} style={{ color }} />
          </View>
          <SpokenText
            theme={theme}
            text={item}
            languageCode={actions.languages[0]}
            speakText={actions.speakText}
          />
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  row: {
    flexDirection: "row",
    alignItems: "flex-start",
    gap: 8,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  text: { flex: 1, paddingTop: 6 },
});
