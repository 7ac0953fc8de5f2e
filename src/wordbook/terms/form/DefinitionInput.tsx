/*
 * Lets the learner edit one definition as text, with its pictures listed apart from it. The text
 * goes through `shownMeaning` in both directions: `read` gives what the input shows, and `write`
 * turns the typed text back into the stored meaning. Requests for focus and caret position lie in
 * the form, which all definitions share, so each input compares their index with its own before it
 * takes one.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { termStrings } from "../termStrings";
import { FormPictures } from "./FormPictures";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";
import { shownMeaning } from "./shownTexts";
import { takeWish } from "./useCaret";
import type { VocabularyFormDelegate } from "./VocabularyFormDelegate";
import { VocabularyInput } from "./VocabularyInput";

interface Props {
  definition: ObservableDefinition;
  /**
   * Counts from 0, as the form and the delegate expect; the labels add one, so index 0 is read out
   * as definition 1.
   */
  index: number;
  form: ObservableVocabularyFormState;
  screenDelegate: VocabularyFormDelegate;
}

/** One meaning of the term with its word classes and extra fields, as text. */
export const DefinitionInput = observer(function DefinitionInput(props: Props) {
  const { definition, index, form, screenDelegate } = props;
  // These hold the wishes and are not the wishes themselves. `get()` is called inside the
  // callbacks below, so a wish made after this render is still found.
  const { shouldFocusDefinitionInput: focus, shouldMoveCursorOfDefinitionInput: cursor } = form;
  return (
    <Card style={styles.card}>
      <VocabularyInput
        testID={`MEANING_INPUT_BY_INDEX_${index}`}
        label={`${strings.Definition} ${index + 1}`}
        placeholder={termStrings.meaningHint}
        getValue={() => shownMeaning.read(definition.meaning)}
        onChange={(text) => {
          // `write` needs the stored meaning beside the typed text, because whatever `read` leaves
          // out of the input could not be recovered from the text alone.
          definition.meaning = shownMeaning.write(definition.meaning, text);
        }}
        wishes={{
          // With a wish for index 2, the comparison gives true in input 2 and false in inputs 0
          // and 1, which is the same value as the one passed for no wish.
          takeFocus: () => takeWish(focus.get() === index, false, () => focus.set(null)),
          takePosition: () => {
            const wish = cursor.get();
            // For a wish of position 4 at index 1, input 1 takes the 4 and the other inputs get
            // null without touching it. When there is no wish, `wish?.index` is undefined and
            // equals no index, so the answer is null as well.
            return wish?.index === index ? takeWish(wish.position, null, () => cursor.set(null)) : null;
          },
        }}
      />
      <FormPictures
        getAddresses={() => shownMeaning.listPictures(definition.meaning)}
        remove={(address) => {
          // The picture is named by its address and not by its position in the list, and the whole
          // meaning is replaced by the one without it.
          definition.meaning = shownMeaning.removePicture(definition.meaning, address);
        }}
      />
      <View style={styles.buttons}>
        <Button
          testID={`DEFINITION_EXTRA_FIELDS_BTN_BY_INDEX_${index}`}
          kind="text"
          icon="plus"
          text={strings.ExtraField}
          onPress={() => screenDelegate.showDefinitionExtraFieldsPicker(index)}
        />
        <IconButton
          testID={`DELETE_DEFINITION_BTN_BY_INDEX_${index}`}
          icon="trash-2"
          label={formatString(termStrings.deleteDefinition, index + 1)}
          onPress={() => screenDelegate.showConfirmDeleteDefinition(index)}
        />
      </View>
    </Card>
  );
});

/**
 * The negative margin lets the row of buttons reach 8 further out on both sides than the input
 * above it.
 */
const styles = StyleSheet.create({
  card: { gap: 4, paddingBottom: 4 },
  buttons: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginHorizontal: -8,
  },
});
