import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { TextField } from "@/ui-framework/controls/TextField";

interface Props {
  theme: Theme;
  /** What was typed stays in the field until its parent closes it. */
  save(text: string): Promise<void>;
  cancel(): void;
}

/** The learner's own explanation of a word. */
export function CustomInputAdd({ theme, save, cancel }: Props) {
  const [text, setText] = useState("");
  const [isSaving, setIsSaving] = useState(false);
  const submit = () => {
    setIsSaving(true);
    void save(text).finally(() => setIsSaving(false));
  };
  return (
    <View style={styles.form}>
      <TextField
        testID="OWN_DEFINITION_INPUT"
        theme={theme}
        label={strings.Your_explanation}
        placeholder={strings.Text_your_explanation}
        value={text}
        multiline
        numberOfLines={3}
        autoFocus
        onChangeText={setText}
      />
      <View style={styles.buttons}>
        <Button theme={theme} kind="text" text={strings.Cancel} onPress={cancel} />
        <Button
          testID="SAVE_DEFINITION_BTN"
          theme={theme}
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
