import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import type { Layout } from "@/ui-framework/styles/Layout";
import { termStrings } from "../termStrings";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";
import { VocabularyFormIds } from "./VocabularyFormIds";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  form: ObservableVocabularyFormState;
  editCategory(): void;
}

/** The word book that the term is saved in, and the way to another one. */
export const CategoryRow = observer(function CategoryRow({ theme, screenLayout, form, editCategory }: Props) {
  return (
    <RowCard theme={theme}>
      <SectionRow
        testID={VocabularyFormIds.EDIT_CATEGORY_BTN}
        theme={theme}
        screenLayout={screenLayout}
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
