/*
 * Renders the card of one meaning: a header to move or delete it, an input for its plain text, and
 * an editor for its extra fields. The card keeps no text of its own. It reads the meaning through
 * `screenDelegate.fields` and sends each change back with its index, and being an observer it
 * renders again when the form changes. The index must therefore be the present place of the item
 * in the form.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { type GestureResponderHandlers, StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { elevation } from "@/core/theme/measures";
import { DefinitionExtraFieldDetails } from "@/database/extra-fields/DefinitionExtraFieldDetails";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ObservableVocabularyFormState } from "../form/ObservableVocabularyFormState";
import { takeWish, useCaret } from "../form/useCaret";
import { termStrings } from "../termStrings";
import { EditTermInput } from "./EditTermInput";
import type { EditTermScreenDelegate } from "./EditTermScreenDelegate";
import { ExtraFieldEditor } from "./ExtraFieldEditor";
import { SourceLinks } from "./SourceLinks";

interface Props {
  form: ObservableVocabularyFormState;
  item: ObservableDefinition;
  /**
   * Counts from 0; the learner sees it plus one, in the heading and in the labels for screen
   * readers.
   */
  index: number;
  /**
   * Spread over the grip alone, so that touching an input or a button of the card does not start a
   * drag.
   */
  grip: GestureResponderHandlers;
  /** It is being dragged. */
  isActive: boolean;
  screenDelegate: EditTermScreenDelegate;
}

/** One meaning with its own fields. */
export const EditTermDefinitionItem = observer(function EditTermDefinitionItem(props: Props) {
  const { form, item, index, grip, isActive, screenDelegate } = props;
  const palette = usePalette();
  // Splits the stored meaning into its plain text and lists of values by field name: "bánh
  // mì\n[pos: noun]" gives a `wordClass` of ["noun"].
  const { plainText, values } = screenDelegate.fields.getDefinition(item);
  // One wish for the whole form, holding the index of the card that should take the focus, or
  // null.
  const focus = form.shouldFocusDefinitionInput;
  const { ref } = useCaret({
    // True just for the card that the wish names. The callback sets the wish back to null, so that
    // a later render does not take the focus again.
    takeFocus: () => takeWish(focus.get() === index, false, () => focus.set(null)),
    takePosition: () => null,
  });
  // A single meaning has no grip, as there is nothing to move it past. For those who cannot drag,
  // the grip offers the actions "up" and "down", which become steps of -1 and 1. Changing an image
  // and taking the focus pass the item instead of the index, as they have to find the same meaning
  // even after a move.
  return (
    <Card style={[styles.card, isActive ? elevation.floating : undefined]}>
      <View style={styles.header}>
        <DefaultText role="heading" kind="label" style={{ flex: 1, color: palette.text }}>
          {`${strings.Definition} ${index + 1}`}
        </DefaultText>
        {form.definitions.length > 1 ? (
          <View
            {...grip}
            testID={`MOVE_DEFINITION_BTN_BY_INDEX_${index}`}
            accessible
            role="group"
            aria-label={formatString(termStrings.move, index + 1)}
            accessibilityActions={[
              { name: "up", label: termStrings.moveUp },
              { name: "down", label: termStrings.moveDown },
            ]}
            onAccessibilityAction={({ nativeEvent }) =>
              screenDelegate.moveDefinition(index, nativeEvent.actionName === "up" ? -1 : 1)
            }
            style={styles.grip}
          >
            <Feather name="menu" size={20} color={palette.note} />
          </View>
        ) : null}
        <IconButton
          testID={`DELETE_DEFINITION_BTN_BY_INDEX_${index}`}
          icon="trash-2"
          label={formatString(termStrings.deleteDefinition, index + 1)}
          onPress={() => screenDelegate.showConfirmDeleteDefinition(index)}
        />
      </View>
      <EditTermInput
        ref={ref}
        testID={`MEANING_INPUT_BY_INDEX_${index}`}
        label={strings.Definition}
        hidesLabel
        placeholder={termStrings.meaningHint}
        multiline
        value={plainText}
        onChange={(text) => screenDelegate.fields.updateExtraFieldDefinition("definition", text, index)}
      />
      <ExtraFieldEditor
        details={DefinitionExtraFieldDetails}
        values={values}
        update={(name, value, place) =>
          screenDelegate.fields.updateExtraFieldDefinition(name, value, index, place)
        }
        remove={(name, place) => screenDelegate.fields.deleteExtraFieldDefinition(name, index, place)}
        changeImage={(place) => screenDelegate.changeDefinitionImage(item, place)}
        takeFocus={(name, value) => screenDelegate.fields.takeOpened(name, value, item)}
      />
      <SourceLinks values={values} screenDelegate={screenDelegate} />
      <Button
        testID="EXTRA_FIELD_BTN"
        kind="text"
        icon="plus"
        text={strings.ExtraField}
        style={styles.add}
        onPress={() => screenDelegate.showDefinitionExtraFieldsPicker(index)}
      />
    </Card>
  );
});

/**
 * The grip is 44 wide around an icon of 20, which leaves 12 on each side as room for the finger.
 */
const styles = StyleSheet.create({
  card: { gap: 12, paddingTop: 4 },
  header: { flexDirection: "row", alignItems: "center", marginRight: -12, marginBottom: -8 },
  grip: { width: 44, height: 44, alignItems: "center", justifyContent: "center", cursor: "pointer" },
  add: { alignSelf: "flex-start", marginVertical: -8, marginLeft: -16 },
});
