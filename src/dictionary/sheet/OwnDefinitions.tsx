import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import { ActionRow } from "../views/ActionRow";
import { ItemDef } from "../views/ItemDef";
import { TextAndMore } from "../views/TextAndMore";
import { toMeaningKey } from "./convertDataDict";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { getSaving } from "./getSaving";

interface CustomInputAddProps {
  /** What was typed stays in the field until its parent closes it. */
  save(text: string): Promise<void>;
  cancel(): void;
}

/** The learner's own explanation of a word. */
function CustomInputAdd({ save, cancel }: CustomInputAddProps) {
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

interface CustomDefinitionInputProps {
  /** True when the text is in the word book. */
  setText(text: string): Promise<boolean>;
  /** Brings the opened field into view, with its buttons. */
  reveal(): void;
}

/** A pencil that opens the field for a meaning of the learner's own. */
function CustomDefinitionInput({ setText, reveal }: CustomDefinitionInputProps) {
  const [isEditing, setIsEditing] = useState(false);
  const { accentText } = usePalette();
  const { ownMeaning } = dictionaryStrings;
  const save = async (text: string) => setIsEditing(!(await setText(text)));
  if (isEditing)
    return (
      <View onLayout={reveal}>
        <CustomInputAdd save={save} cancel={() => setIsEditing(false)} />
      </View>
    );
  return (
    <ActionRow testID="OWN_DEFINITION_BTN" label={ownMeaning} onPress={() => setIsEditing(true)}>
      <DefaultText kind="label" style={[styles.label, { color: accentText }]}>
        {ownMeaning}
      </DefaultText>
      <Feather name="edit-3" size={20} color={accentText} />
    </ActionRow>
  );
}

interface Props extends DictionaryTabProps {
  /** The meanings that stand above already. */
  listed: readonly string[];
  /** Of the list that ends with this. */
  scrollToEnd(): void;
  /** Between the meanings and the field. */
  children?: ReactNode;
}

/** What else the word book says of the word, and the way to write one more meaning. */
export const OwnDefinitions = observer(function OwnDefinitions(props: Props) {
  const { text, actions, listed, explainDelegate } = props;
  const shown = new Set([...listed, explainDelegate?.aiExplainItem.explain ?? ""].map(toMeaningKey));
  const saved = actions.definitionDelegate.listSaved(text).filter((own) => !shown.has(toMeaningKey(own)));
  return (
    <>
      {saved.length > 0 ? <TextAndMore text={dictionaryStrings.savedMeanings} /> : null}
      {saved.map((definition) => (
        <ItemDef key={definition} title={definition} languageCode="" {...getSaving(props, { definition })} />
      ))}
      {props.children}
      <CustomDefinitionInput
        reveal={props.scrollToEnd}
        setText={(definition) => actions.addWord({ definition, term: text })}
      />
    </>
  );
});

const styles = StyleSheet.create({
  label: { flexShrink: 1 },
  form: { gap: 8, paddingTop: 16 },
  buttons: { flexDirection: "row", justifyContent: "flex-end", gap: 8 },
});
