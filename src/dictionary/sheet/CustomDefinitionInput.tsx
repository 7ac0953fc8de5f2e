import Feather from "@expo/vector-icons/Feather";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";
import { ActionRow } from "../views/ActionRow";
import { CustomInputAdd } from "./CustomInputAdd";

interface Props {
  /** True when the text is in the word book. */
  setText(text: string): Promise<boolean>;
  /** Brings the opened field into view, with its buttons. */
  reveal(): void;
}

/** A pencil that opens the field for a meaning of the learner's own. */
export function CustomDefinitionInput({ setText, reveal }: Props) {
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

const styles = StyleSheet.create({ label: { flexShrink: 1 } });
