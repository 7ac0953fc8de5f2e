/*
 * Puts together the inputs of a whole term and binds them to the form's observable state. Typed
 * text goes into the form at once, while buttons go through the delegate, which changes the same
 * form. Each meaning is keyed by its definition's id, so an input stays with its meaning when one
 * before it is deleted and the indexes shift. Requests for focus and caret also travel through the
 * form: the delegate sets them and the input takes them.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { Card } from "@/ui-framework/controls/Card";
import { termStrings } from "../termStrings";
import { DefinitionInput } from "./DefinitionInput";
import { FormPictures } from "./FormPictures";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";
import { shownTerm } from "./shownTexts";
import { TermFormFooter } from "./TermFormFooter";
import { TermTools } from "./TermTools";
import { takeTermFocus, takeWish } from "./useCaret";
import type { VocabularyFormDelegate } from "./VocabularyFormDelegate";
import { VocabularyInput } from "./VocabularyInput";

interface Props {
  form: ObservableVocabularyFormState;
  screenDelegate: VocabularyFormDelegate;
}

/** Writes a term in full: the word, its meanings and its word book. */
export const VocabularyForm = observer(function VocabularyForm(props: Props) {
  const { form, screenDelegate } = props;
  return (
    <>
      <Card style={styles.card}>
        <VocabularyInput
          testID="VOCABULARY_TEXT_INPUT"
          label={strings.Term}
          placeholder={termStrings.termHint}
          getValue={() => shownTerm.read(form.vocabularyText)}
          onChange={(text) => {
            // The input holds only what read gives it, so write needs the present text as well as
            // the typed one.
            form.vocabularyText = shownTerm.write(form.vocabularyText, text);
          }}
          wishes={{
            takeFocus: () => takeTermFocus(form),
            takePosition: () =>
              takeWish(form.shouldMoveCursorOfVocabularyInput, null, () => {
                // Once it is cleared, asking for the same position again is a change that
                // observers notice.
                form.shouldMoveCursorOfVocabularyInput = null;
              }),
          }}
        />
        <FormPictures
          getAddresses={() => shownTerm.listPictures(form.vocabularyText)}
          remove={(address) => {
            form.vocabularyText = shownTerm.removePicture(form.vocabularyText, address);
          }}
        />
        <TermTools fieldsTestID="VOCABULARY_EXTRA_FIELDS_BTN" screenDelegate={screenDelegate} />
      </Card>
      {form.definitions.map((definition, index) => (
        <DefinitionInput
          key={definition.definitionId}
          definition={definition}
          index={index}
          form={form}
          screenDelegate={screenDelegate}
        />
      ))}
      <TermFormFooter addTestID="ADD_DEFINITION_BTN" form={form} screenDelegate={screenDelegate} />
    </>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12 },
});
