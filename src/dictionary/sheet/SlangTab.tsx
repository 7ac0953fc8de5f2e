/*
 * Lists the casual meanings of a word in rows, with the numbers of likes and dislikes under the
 * meaning. The entries come straight from the translate state, and the row shows whether its
 * meaning has been added already.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { dictionaryStrings } from "../dictionaryStrings";
import { MeaningRow } from "../views/MeaningRow";
import type { DictionaryTabProps } from "./DictionaryTabProps";

/** What the word means to those who speak it casually, and what others think of that. */
export const SlangTab = observer(function SlangTab(props: DictionaryTabProps) {
  const { theme, text, translateScreen, actions } = props;
  const { note } = getPalette(theme);
  // Draws one of the two numbers. The icon has no words of its own, so the label, filled in with
  // the value, speaks for the pair.
  const count = (icon: "thumbs-up" | "thumbs-down", value: number, label: string) => (
    <View accessible aria-label={formatString(label, value)} style={styles.count}>
      <Feather name={icon} size={12} color={note} />
      <DefaultText kind="small" style={{ color: note }}>
        {value}
      </DefaultText>
    </View>
  );
  // What is added is asked for inside renderItem, which runs outside the observer's tracking.
  // Reading wordCheckAdded here and passing it as extraData lets a change of it reach the rows.
  // The definition is the key and must be unique; a missing slang list gives an empty one.
  return (
    <FlatList
      testID="SLANG_LIST"
      data={translateScreen.translateFullListState.slang?.translations}
      extraData={translateScreen.activeBook.wordCheckAdded}
      keyExtractor={({ def }) => def}
      contentContainerStyle={styles.list}
      renderItem={({ item: { title, def, likes, dislikes } }) => (
        <View>
          <MeaningRow
            theme={theme}
            type={title}
            text={def}
            isAdded={actions.checkAdded(text, def)}
            add={() => actions.addWord(def, "", text)}
          />
          <View style={styles.counts}>
            {count("thumbs-up", likes, dictionaryStrings.likes)}
            {count("thumbs-down", dislikes, dictionaryStrings.dislikes)}
          </View>
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  counts: { flexDirection: "row", gap: 12, paddingTop: 4 },
  count: { flexDirection: "row", alignItems: "center", gap: 4 },
});
