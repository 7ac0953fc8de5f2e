import { StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { CategoryRow } from "./CategoryRow";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";

interface Props {
  addTestID: string;
  form: ObservableVocabularyFormState;
  screenDelegate: { addDefinitionSlot(): void; editCategory(): void };
}

/** What follows the meanings in a term's form: room for another one, and the word book. */
export function TermFormFooter({ addTestID, form, screenDelegate }: Props) {
  return (
    <>
      <Button
        testID={addTestID}
        kind="text"
        icon="plus"
        text={strings.newDefinition}
        style={styles.add}
        onPress={screenDelegate.addDefinitionSlot}
      />
      <CategoryRow form={form} editCategory={screenDelegate.editCategory} />
    </>
  );
}

const styles = StyleSheet.create({ add: { alignSelf: "flex-start" } });
