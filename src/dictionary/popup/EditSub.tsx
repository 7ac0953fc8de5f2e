/*
 * Shows the form in which learners write a meaning of their own. For a looked-up word, chips offer
 * its translations; a tap copies one into the text field, where it can still be changed. The
 * field's text is the only thing saved, and the chips merely set it. Saving goes through
 * `screenDelegate`, whose answer decides whether the form closes.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import { TranslateWordbookBar } from "../views/TranslateWordbookBar";
import { listNativeDefinitions } from "./LookupDefinition";
import type { PopupPartProps } from "./PopupPartProps";

/**
 * Counted after equal texts are removed, so up to eight different ones are offered.
 */
const MAX_CHOICES = 8;

/** The learner picks a meaning and puts it into words of their own. */
export const EditSub = observer(function EditSub(props: PopupPartProps) {
  const { observableScreen, observableTranslateScreen, screenDelegate } = props;
  const { args, selectedDef, translateText, translates } = observableScreen;
  // The same translation may stand under several parts of speech. The set keeps the first of each
  // in order, and the chips need that, as their text is also their key. A single choice is not
  // shown at all.
  const choices = [
    ...new Set((translates ? listNativeDefinitions(translates) : []).map((item) => item.definition)),
  ];
  // Read only when the form appears, so a later change of the selected meaning does not overwrite
  // what was typed. A word starts with its selected translation. If a source definition is
  // selected, or the text is not a word, it starts with `translateText`.
  const [definition, setDefinition] = useState(
    (args?.lookUp && selectedDef?.isNative && selectedDef.definition) || translateText,
  );
  // Shows the button as busy from the press until the answer is there.
  const [isSaving, setIsSaving] = useState(false);
  const { secondaryText } = usePalette();
  const save = async () => {
    setIsSaving(true);
    const isSaved = await screenDelegate.onAddSubEdit({ definition });
    setIsSaving(false);
    // When nothing was saved the form stays open with its text, so the learner can press again.
    if (isSaved) screenDelegate.hideEditSubFull();
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      {args?.lookUp && choices.length > 1 ? (
        <>
          <DefaultText kind="label" style={{ color: secondaryText }}>
            {dictionaryStrings.chooseMeaning}
          </DefaultText>
          <View role="radiogroup" style={styles.choices}>
            {choices.slice(0, MAX_CHOICES).map((text) => (
              <Chip
                key={text}
                text={text}
                isSelected={text === definition}
                onPress={() => setDefinition(text)}
              />
            ))}
          </View>
        </>
      ) : null}
      <TextField
        testID="OWN_MEANING_INPUT"
        label={strings.Your_explanation}
        placeholder={strings.Text_your_explanation}
        value={definition}
        multiline
        autoFocus
        onChangeText={setDefinition}
      />
      <View style={styles.end}>
        <TranslateWordbookBar
          selectedCategory={observableTranslateScreen.activeBook.selectedCategory}
          color={secondaryText}
          onPress={screenDelegate.openSelectActiveBook}
        />
        <Button
          testID="SAVE_MEANING_BTN"
          size={ButtonSize.LARGE}
          text={strings.save}
          disabled={!definition.trim()}
          busy={isSaving}
          onPress={save}
        />
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  form: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  choices: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  end: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
});
