/*
 * Draws one row from the category name in the form and leaves the choosing to `editCategory`.
 * `observer` redraws the row when that name changes, so a parent need not pass it down, and a term
 * without a name there shows the `noBook` text.
 */
import { observer } from "mobx-react-lite";
import { strings } from "@/core/strings/strings";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { termStrings } from "../termStrings";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";

interface Props {
  form: ObservableVocabularyFormState;
  editCategory(): void;
}

/** The word book that the term is saved in, and the way to another one. */
export const CategoryRow = observer(function CategoryRow({ form, editCategory }: Props) {
  return (
    <RowCard>
      <SectionRow
        testID="EDIT_CATEGORY_BTN"
        icon="bookmark"
        leftText={strings.saveOnWordbook}
        rightText={form.categoryName || termStrings.noBook}
        shrink="right"
        showArrow
        onPress={editCategory}
      />
    </RowCard>
  );
});
