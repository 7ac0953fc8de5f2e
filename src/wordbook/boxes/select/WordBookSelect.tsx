import { observer } from "mobx-react-lite";
import { strings } from "@/core/strings/strings";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { categoryStrings } from "../../categories/categoryStrings";
import { CategoryOption } from "../../categories/selector/CategoryOption";
import type { ObservableCategoryListState } from "../../library/ObservableCategoryListState";
import type { PracticeSkill } from "../../library/skills";
import { describeReviews } from "./describeReviews";
import type { WordBookSelectParams } from "./WordBookSelectParams";

interface Props extends WordBookSelectParams {
  screenLayout: Layout;
  state: ObservableCategoryListState;
}

/** The learner's word books. A touch chooses one. */
export const WordBookSelect = observer(function WordBookSelect(props: Props) {
  const { screenLayout, state, selectedCategoryName, selectCategory } = props;
  const { text } = usePalette();
  const {
    isShowAllCategories,
    isAllWb = isShowAllCategories === true && !selectedCategoryName,
    createCategory,
  } = props;
  const skill = props.isMixGame ? undefined : props.typeGame?.get();
  return (
    <>
      <DefaultText role="heading" kind="heading" style={{ color: text, paddingBottom: 8 }}>
        {strings.Choose_wordbook}
      </DefaultText>
      {createCategory ? (
        <CategoryOption
          testID="CREATE_WORD_BOOK_BTN"
          icon="plus"
          text={strings.Create_new}
          onPress={createCategory}
        />
      ) : null}
      <PagedListView
        list={state}
        isLocal
        isCompact
        style={{ maxHeight: screenLayout.height * 0.6 }}
        header={
          isShowAllCategories ? (
            <CategoryOption
              testID="ALL_WORD_BOOKS_OPTION"
              icon="layers"
              text={strings.All_categories}
              isSelected={isAllWb}
              onPress={() => selectCategory("", undefined, true)}
            />
          ) : undefined
        }
        empty={<StateView kind="empty" isCompact text={categoryStrings.noWordBooks} />}
        renderItem={({ item }) => (
          <CountedOption
            category={item}
            skill={skill}
            isSelected={!isAllWb && item.categoryName === selectedCategoryName}
            selectCategory={selectCategory}
          />
        )}
      />
    </>
  );
});

interface OptionProps extends Pick<Props, "selectCategory"> {
  category: ObservableCategory;
  skill: PracticeSkill | undefined;
  isSelected: boolean;
}

/** Its counts arrive after the word book itself. */
const CountedOption = observer(function CountedOption(props: OptionProps) {
  const { category, skill, isSelected, selectCategory } = props;
  const { categoryName, categoryImage } = category;
  return (
    <CategoryOption
      testID={`SELECT_BTN_BY_CATEGORY_NAME_${categoryName}`}
      cover={categoryImage}
      text={categoryName}
      note={describeReviews(category, skill)}
      isSelected={isSelected}
      onPress={() => selectCategory(categoryName, categoryImage ?? "", false)}
    />
  );
});
