/*
 * A form for typing an explanation, which hands the text to its parent and shows a busy button
 * until the parent's promise settles. The draft lives in this component alone, so it is lost once
 * the parent stops rendering the form.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { TextField } from "@/ui-framework/controls/TextField";

interface Props {
  /** What was typed stays in the field until its parent closes it. */
  save(text: string): Promise<void>;
  cancel(): void;
}

/** The learner's own explanation of a word. */
export function CustomInputAdd({ save, cancel }: Props) {
  const [text, setText] = useState("");
  const [isSaving, setIsSaving] = useState(false);
  // The text is passed on as typed, with outer spaces, though a text of nothing but spaces keeps
  // the button disabled. The busy state ends after success and failure alike, so a form that stays
  // open can be submitted again.
  const submit = () => {
    setIsSaving(true);
    void save(text).finally(() => setIsSaving(false));
  };
  return (
    <View style={styles.form}>
      <TextField
        testID="OWN_DEFINITION_INPUT"
        label={strings.Your_explanation}
        placeholder={strings.Text_your_explanation}
        value={text}
        multiline
        numberOfLines={3}
        autoFocus
        onChangeText={setText}
      />
      <View style={styles.buttons}>
        <Button kind="text" text={strings.Cancel} onPress={cancel} />
        <Button
          testID="SAVE_DEFINITION_BTN"
          text={strings.save}
          disabled={!text.trim()}
          busy={isSaving}
          onPress={submit}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 8, paddingTop: 16 },
  buttons: { flexDirection: "row", justifyContent: "flex-end", gap: 8 },
});
