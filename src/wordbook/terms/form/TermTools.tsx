/*
 * Lays out three buttons that open the dictionary, the suggestions and the picker for extra
 * fields. It has no state and reads nothing from the form; each press goes straight to the
 * screen's delegate, which checks whether there is a word to work with.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { termStrings } from "../termStrings";
import type { VocabularyFormDelegate } from "./VocabularyFormDelegate";

interface Props {
  fieldsTestID: string;
  /**
   * These are passed as handlers without their object. They have to stay arrow properties in the
   * delegate, or they would lose "this".
   */
  screenDelegate: Pick<
    VocabularyFormDelegate,
    "lookUp" | "showSuggestions" | "showVocabularyExtraFieldsPicker"
  >;
}

/** What fills the form of a term without typing. */
export const TermTools = ({ fieldsTestID, screenDelegate }: Props) => (
  <View style={styles.buttons}>
    <Button
      testID="DICTIONARY_BTN"
      kind="tinted"
      icon="book-open"
      text={termStrings.dictionary}
      onPress={screenDelegate.lookUp}
    />
    <Button
      testID="SUGGESTIONS_BTN"
      kind="tinted"
      icon="list"
      text={termStrings.suggestions}
      onPress={screenDelegate.showSuggestions}
    />
    <Button
      testID={fieldsTestID}
      kind="text"
      icon="plus"
      text={strings.ExtraField}
      style={styles.more}
      onPress={screenDelegate.showVocabularyExtraFieldsPicker}
    />
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  // On a line of its own, with its icon below the edge of the inputs.
  more: { width: "100%", alignItems: "flex-start", marginLeft: -16, marginVertical: -8 },
});
