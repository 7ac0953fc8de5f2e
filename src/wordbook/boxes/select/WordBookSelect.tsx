import type { IObservableValue } from "mobx";
import { observer } from "mobx-react-lite";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { categoryStrings } from "../../categories/categoryStrings";
import { CategoryOption } from "../../categories/selector/CategoryOption";
import { CategoryListDelegate } from "../../library/CategoryListDelegate";
import type { ObservableCategoryListState } from "../../library/ObservableCategoryListState";
import type { PracticeSkill } from "../../library/skills";
import { describeReviews } from "./describeReviews";
import { ObservableSelectWordBookScreen } from "./ObservableSelectWordBookScreen";

interface WordBookSelectParams {
  /** Empty for none. */
  selectedCategoryName: string;
  /** Gets an empty name for all word books. Whoever opened the light box closes it. */
  selectCategory(categoryName: string, categoryImage?: string, isAllWb?: boolean): void;
  /** Offers to create a word book. */
  createCategory?(): void;
  /** The skill whose reviews are counted; without one, or for a mix of skills, words are. */
  typeGame?: IObservableValue<PracticeSkill>;
  isMixGame?: boolean;
  /** Offers all word books together. */
  isShowAllCategories?: boolean;
  isAllWb?: boolean;
}

interface Props extends WordBookSelectParams {
  screenLayout: Layout;
  state: ObservableCategoryListState;
}

/** The learner's word books. A touch chooses one. */
const WordBookSelect = observer(function WordBookSelect(props: Props) {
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

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WORD_BOOK_SELECT_CONTAINER]: WordBookSelectParams;
  }
}

export const WordBookSelectContainer = defineLightBox({
  name: ScreenName.WORD_BOOK_SELECT_CONTAINER,
  model: () => new ObservableSelectWordBookScreen(),
  delegate: ({ eventBus, observableScreen, rootStore }) => {
    const { setStore, categoryStore } = rootStore;
    return new CategoryListDelegate(eventBus, setStore, categoryStore, observableScreen.categoryListState);
  },
  onMount: ({ screenDelegate }) => {
    screenDelegate.autoUpdateDueAndNewCounts();
    screenDelegate.prepareAndFetch(VocabularyStatus.ACTIVE, CategorySortType.SORT_BY_NAME_ASC);
  },
  view: (screen) => {
    const { screenLayout } = screen.observableScreen;
    return (
      <SheetFrame
        {...toLightBoxViewProps(screen)}
        testID={ScreenName.WORD_BOOK_SELECT_CONTAINER}
        label={strings.Choose_wordbook}
      >
        <WordBookSelect
          {...screen.passedProps}
          screenLayout={screenLayout}
          state={screen.observableScreen.categoryListState}
        />
      </SheetFrame>
    );
  },
});
