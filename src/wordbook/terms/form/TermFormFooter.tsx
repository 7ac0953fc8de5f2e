/*
 * Ends the form of a term with a button for another meaning and a row that names the chosen word
 * book. The footer only passes the form on, while the row reads the name as an observer. Choosing
 * another word book therefore redraws the row without needing the footer to render again.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";

interface CategoryRowProps {
  form: ObservableVocabularyFormState;
  editCategory(): void;
}

/** The word book that the term is saved in, and the way to another one. */
const CategoryRow = observer(function CategoryRow({ form, editCategory }: CategoryRowProps) {
  // An empty name means that no word book was chosen, and the default one is shown in its place.
  return (
    <RowCard>
      <SectionRow
        testID="EDIT_CATEGORY_BTN"
        icon="bookmark"
        leftText={strings.saveOnWordbook}
        rightText={nameWordBook(form.categoryName || baseConstants.defaultCategoryName)}
        showArrow
        onPress={editCategory}
      />
    </RowCard>
  );
});

interface Props {
  addTestID: string;
  form: ObservableVocabularyFormState;
  /**
   * Both are handed on as bare functions, so they must work without their object, as arrow
   * properties do.
   */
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
