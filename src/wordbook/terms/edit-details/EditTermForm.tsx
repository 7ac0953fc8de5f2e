/*
 * Renders the form in which a term is edited: a card for the term itself, a list of cards for its
 * meanings that can be reordered, and a footer. Texts and extra fields are read through
 * `screenDelegate.fields`, the list of meanings directly from `form`. Changes go through the
 * delegate into the form state, and the observer then renders what has changed.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { VocabularyExtraFieldDetails } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { ReorderList } from "@/ui-framework/lists/ReorderList";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ObservableVocabularyFormState } from "../form/ObservableVocabularyFormState";
import { TermFormFooter } from "../form/TermFormFooter";
import { TermTools } from "../form/TermTools";
import { takeTermFocus, useCaret } from "../form/useCaret";
import { termStrings } from "../termStrings";
import { EditTermDefinitionItem } from "./EditTermDefinitionItem";
import { EditTermInput } from "./EditTermInput";
import type { EditTermScreenDelegate } from "./EditTermScreenDelegate";
import { ExtraFieldEditor } from "./ExtraFieldEditor";

interface Props {
  /**
   * Must be the form that the delegate works on: the term is read through the delegate and the
   * meanings from here, and the two have to belong together.
   */
  form: ObservableVocabularyFormState;
  screenDelegate: EditTermScreenDelegate;
}

/** A term with each of its details in a field of its own. */
export const EditTermForm = observer(function EditTermForm(props: Props) {
  const { form, screenDelegate } = props;
  const palette = usePalette();
  // Read during the render, so that the observer follows whatever state this touches.
  const { plainText, values } = screenDelegate.fields.getTerm();
  // The term input can be asked to take the focus, but is given no caret position.
  const { ref } = useCaret({ takeFocus: () => takeTermFocus(form), takePosition: () => null });
  // The list is keyed by `definitionId` and not by index, so a card keeps its inputs and their
  // focus when its place changes. Handlers such as `resetEditTerm` and `reorderDefinitions` are
  // passed on bare, which works because the delegate declares them as arrow properties; those of
  // `fields` are wrapped in functions to keep their object. The speaker goes to the fields of the
  // term and not to those of the meanings.
  return (
    <>
      <Card style={styles.card}>
        <View style={styles.header}>
          <DefaultText role="heading" kind="label" style={{ flex: 1, color: palette.text }}>
            {strings.Term}
          </DefaultText>
          <IconButton
            testID="RESET_BTN"
            icon="rotate-ccw"
            label={termStrings.reset}
            onPress={screenDelegate.resetEditTerm}
          />
        </View>
        <EditTermInput
          ref={ref}
          testID="VOCABULARY_TEXT_INPUT"
          label={strings.Term}
          hidesLabel
          placeholder={termStrings.termHint}
          value={plainText}
          onChange={(text) => screenDelegate.fields.updateExtraFieldTerm("term", text)}
        />
        <TermTools fieldsTestID="EXTRA_FIELD_BTN" screenDelegate={screenDelegate} />
        <ExtraFieldEditor
          details={VocabularyExtraFieldDetails}
          values={values}
          update={(name, value, place) => screenDelegate.fields.updateExtraFieldTerm(name, value, place)}
          remove={screenDelegate.deleteExtraFieldTerm}
          changeImage={screenDelegate.changeTermImage}
          takeFocus={(name, value) => screenDelegate.fields.takeOpened(name, value)}
          speaker={screenDelegate.speaker}
        />
      </Card>
      <ReorderList
        items={form.definitions}
        getKey={({ definitionId }) => definitionId}
        gap={16}
        onReorder={screenDelegate.reorderDefinitions}
        renderItem={(definition, index, grip, isActive) => (
          <EditTermDefinitionItem
            form={form}
            item={definition}
            index={index}
            grip={grip}
            isActive={isActive}
            screenDelegate={screenDelegate}
          />
        )}
      />
      <TermFormFooter addTestID="NEW_DEFINITION_BTN" form={form} screenDelegate={screenDelegate} />
    </>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12, paddingTop: 4 },
  header: { flexDirection: "row", alignItems: "center", marginRight: -12, marginBottom: -8 },
});
