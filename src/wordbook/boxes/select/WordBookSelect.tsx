import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { bankStrings } from "../../bank/bankStrings";
import { CategoryOption } from "../../bank/selector/CategoryOption";
import type { ObservableCategoryListState } from "../../library/ObservableCategoryListState";
import type { PracticeSkill } from "../../library/skills";
import { boxStrings } from "../boxStrings";
import { countReviews } from "./countReviews";
import type { WordBookSelectParams } from "./WordBookSelectContainer";

interface Props extends WordBookSelectParams {
  theme: Theme;
  screenLayout: Layout;
  state: ObservableCategoryListState;
}

/** The learner's word books. A touch chooses one. */
export const WordBookSelect = observer(function WordBookSelect(props: Props) {
  const { theme, screenLayout, state, selectedCategoryName, selectCategory } = props;
  const { isShowAllWb, isAllWb = isShowAllWb === true && !selectedCategoryName, createCategory } = props;
  const skill = props.isMixGame ? undefined : props.typeGame?.get();
  return (
    <>
      <DefaultText role="heading" kind="heading" style={{ color: getPalette(theme).text, paddingBottom: 8 }}>
        {boxStrings.chooseWordBook}
      </DefaultText>
      {createCategory ? (
        <CategoryOption
          testID="CREATE_WORD_BOOK_BTN"
          theme={theme}
          icon="plus"
          text={strings.Create_new}
          onPress={createCategory}
        />
      ) : null}
      <PagedListView
        theme={theme}
        list={state}
        isLocal
        isCompact
        style={{ maxHeight: screenLayout.height * 0.6 }}
        header={
          isShowAllWb ? (
            <CategoryOption
              testID="ALL_WORD_BOOKS_OPTION"
              theme={theme}
              icon="layers"
              text={strings.All_categories}
              isSelected={isAllWb}
              onPress={() => selectCategory("", undefined, true)}
            />
          ) : undefined
        }
        empty={<StateView theme={theme} kind="empty" isCompact text={bankStrings.noWordBooks} />}
        renderItem={({ item }) => (
          <CountedOption
            theme={theme}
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

interface OptionProps extends Pick<Props, "theme" | "selectCategory"> {
  category: ObservableCategory;
  skill: PracticeSkill | undefined;
  isSelected: boolean;
}

/** Its counts arrive after the word book itself. */
const CountedOption = observer(function CountedOption(props: OptionProps) {
  const { theme, category, skill, isSelected, selectCategory } = props;
  const { categoryName, categoryImage } = category;
  return (
    <CategoryOption
      testID={`SELECT_BTN_BY_CATEGORY_NAME_${categoryName}`}
      theme={theme}
      cover={categoryImage}
      text={categoryName}
      note={countReviews(category, skill)}
      isSelected={isSelected}
      onPress={() => selectCategory(categoryName, categoryImage ?? "", false)}
    />
  );
});
