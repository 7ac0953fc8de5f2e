/*
 * A light box in which one word book, or all of them together, can be picked. On mount the
 * delegate starts updating the counts and fetches the active word books by name; the view reads
 * the list state, lifts the chosen word book into the header and leaves it out of the rows below.
 * Touches go straight to the callbacks in passedProps, so the choice isn't kept here. The options
 * are observers, so counts that come later redraw them.
 */
import type { IObservableValue } from "mobx";
import { observer } from "mobx-react-lite";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { ScreenName } from "@/core/enums/ScreenName";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { formatString } from "@/core/strings/formatString";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { skillTable } from "@/state/terms/skillTable";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { categoryStrings } from "../../categories/categoryStrings";
import { CategoryOption } from "../../categories/selector/CategoryOption";
import { CategoryListDelegate } from "../../library/CategoryListDelegate";
import { countTerms } from "../../library/countTerms";
import { ObservableCategoryListState } from "../../library/ObservableCategoryListState";
import { categoryBoxStrings } from "../categoryBoxStrings";

class ObservableSelectWordBookScreen extends ObservableScreen {
  /**
   * The delegate is given this same object, so the list it prepares is the one the view reads.
   */
  readonly categoryListState = new ObservableCategoryListState();
}

interface WordBookSelectParams {
  /** Empty for none. */
  selectedCategoryName: string;
  /** Gets an empty name for all word books. Whoever opened the light box closes it. */
  selectCategory(categoryName: string, categoryImage?: string, isAllWb?: boolean): void;
  /** Offers to create a word book. */
  createCategory?(): void;
  /** The skill whose reviews are counted; without one, or for a mix of skills, words are. */
  typeGame?: IObservableValue<TypeSkillGame>;
  isMixGame?: boolean;
  /** Offers all word books together. */
  isShowAllCategories?: boolean;
  isAllWb?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WORD_BOOK_SELECT_CONTAINER]: WordBookSelectParams;
  }
}

/** The learner's word books. A touch chooses one. */
export const WordBookSelectContainer = defineLightBox({
  name: ScreenName.WORD_BOOK_SELECT_CONTAINER,
  model: () => new ObservableSelectWordBookScreen(),
  delegate: (screen) => new CategoryListDelegate(screen, screen.observableScreen.categoryListState),
  onMount: ({ screenDelegate }) => {
    screenDelegate.autoUpdateDueAndNewCounts();
    // The chosen one stands first, wherever its name comes.
    const limit = Number.POSITIVE_INFINITY;
    // `void` drops the promise, so mounting doesn't wait for the word books. Were the limit 20, a
    // selected word book that sorts 35th could be left out of what is loaded, and the view would
    // find no `chosen` to put on top.
    void screenDelegate.prepareAndFetch(VocabularyStatus.ACTIVE, CategorySortType.SORT_BY_NAME_ASC, {
      limit,
    });
  },
  view: (screen) => {
    const { text } = usePalette();
    const { observableScreen, passedProps } = screen;
    const { selectedCategoryName, selectCategory, createCategory, typeGame, isMixGame } = passedProps;
    // An explicit isAllWb wins, even if it is false. Left out, it is true only if all word books
    // are offered and no name is selected: with isShowAllCategories true and "Verbs" selected it
    // becomes false. isShowAllCategories has to stand first in this pattern because the default
    // reads it.
    const { isShowAllCategories, isAllWb = isShowAllCategories === true && !selectedCategoryName } =
      passedProps;
    // A mix leaves the skill undefined even when typeGame is given, so the options fall back to
    // the number of words. The skill is read once here and handed to each option, so they count
    // the same thing.
    const skill = isMixGame ? undefined : typeGame?.get();
    const { categoryListState: list } = observableScreen;
    // Undefined if all word books are chosen, if the list has no map yet, or if the name isn't in
    // it. The header then has no chosen option and the list view gets no `data` of its own.
    const chosen = isAllWb ? undefined : list.categoryList?.get(selectedCategoryName);
    // Draws the option in the header as well as the rows. Selection goes by identity, as does the
    // filter for `data`, so both rely on categoryList and items holding the same object for a word
    // book.
    const renderOption = (category: ObservableCategory) => (
      <CountedOption
        category={category}
        skill={skill}
        isSelected={category === chosen}
        selectCategory={selectCategory}
      />
    );
    // With A, B and C loaded and B chosen, the header shows B and the rows are A and C; without
    // the filter B would stand there twice. The list may grow to 0.6 of the screen's height, so
    // 480 on a height of 800, and scrolls beyond that.
    return (
      <SheetFrame {...screen} testID={ScreenName.WORD_BOOK_SELECT_CONTAINER} label={strings.Choose_wordbook}>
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
          list={list}
          data={chosen ? list.items?.filter((item) => item !== chosen) : undefined}
          isLocal
          isCompact
          style={{ maxHeight: observableScreen.screenLayout.height * 0.6 }}
          header={
            <>
              {isShowAllCategories ? (
                <CategoryOption
                  testID="ALL_WORD_BOOKS_OPTION"
                  icon="layers"
                  text={strings.All_categories}
                  isSelected={isAllWb}
                  onPress={() => selectCategory("", undefined, true)}
                />
              ) : null}
              {chosen ? renderOption(chosen) : null}
            </>
          }
          empty={<StateView kind="empty" isCompact text={categoryStrings.noWordBooks} />}
          renderItem={({ item }) => renderOption(item)}
        />
      </SheetFrame>
    );
  },
});

interface OptionProps extends Pick<WordBookSelectParams, "selectCategory"> {
  category: ObservableCategory;
  skill: TypeSkillGame | undefined;
  isSelected: boolean;
}

/** Its counts arrive after the word book itself. */
const CountedOption = observer(function CountedOption(props: OptionProps) {
  // describeReviews reads the counts during this render, so the observer redraws the option when
  // they arrive, without the light box's view having to read them.
  const { category, skill, isSelected, selectCategory } = props;
  const { categoryName, categoryImage } = category;
  return (
    <CategoryOption
      testID={`SELECT_BTN_BY_CATEGORY_NAME_${categoryName}`}
      cover={categoryImage}
      text={nameWordBook(categoryName)}
      note={describeReviews(category, skill)}
      isSelected={isSelected}
      onPress={() => selectCategory(categoryName, categoryImage ?? "", false)}
    />
  );
});

/** What a word book has to review with a skill; how many words it has where none is practised. */
function describeReviews(category: ObservableCategory, skill: TypeSkillGame | undefined): string {
  // Without a skill, or before the counts of that skill are there, this is falsy and the number of
  // words is shown. The test is on the counts object and not on its numbers, so 0 due and 0 new
  // still give the dueAndNew text.
  const counts = skill && category[skillTable[skill].counts];
  return counts
    ? formatString(categoryBoxStrings.dueAndNew, counts.due, counts.new)
    : countTerms(category.totalCount);
}
