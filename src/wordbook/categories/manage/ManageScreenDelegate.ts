/*
 * Turns what the learner does on the book list into model changes, fetches and pushes of other
 * screens. The model holds status, sort order and listed books, and the selection, the list
 * delegate and the refresher share its categoryListState. Call start() first, as it sets the
 * refresher going and makes the first fetch. Later fetches go through prepareAndFetch, either
 * keeping the list, as refresh does, or after emptying it for a new status or order.
 */
import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getGame, isOffered } from "@/state/games/gameTable";
import { getFeatureSettings } from "@/state/set/getFeatureSettings";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { skillStrings } from "@/state/terms/skillStrings";
import { skillTable } from "@/state/terms/skillTable";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { bookChanges } from "../../library/bookChanges";
import { CategoryListDelegate } from "../../library/CategoryListDelegate";
import { ClipBookListDelegate } from "../../library/ClipBookListDelegate";
import { categoryStrings } from "../categoryStrings";
import { ListRefresher } from "../lists/ListRefresher";
import { showSortMenu } from "../lists/showSortMenu";
import { CategoryActionMenuDelegate } from "../menus/CategoryActionMenuDelegate";
import { CategoryBulkActionMenuDelegate } from "../menus/CategoryBulkActionMenuDelegate";
import { CategorySelectionDelegate } from "./CategorySelectionDelegate";
import { getLevelCounts } from "./getLevelCounts";
import { getPercentChallengePoint } from "./getPercentChallengePoint";
import type { ObservableManageScreen } from "./ObservableManageScreen";

/**
 * Taken from the table itself, so a field added there is known here without a second declaration.
 */
type Skill = (typeof skillTable)[TypeSkillGame];

/**
 * The open screen with its delegate filled in, as the views get it. The constructor takes the type
 * without it, because the delegate does not exist yet at that point.
 */
export type ManageScreenProps = OpenScreen<object, ObservableManageScreen, ManageScreenDelegate>;

/** The full list of the learner's word books or clip books. */
export class ManageScreenDelegate {
  readonly selection: CategorySelectionDelegate;
  /**
   * Built on the selection above, so it acts on the books that are selected in this list.
   */
  readonly bulkMenu: CategoryBulkActionMenuDelegate;
  private readonly model: ObservableManageScreen;
  private readonly listDelegate: CategoryListDelegate | ClipBookListDelegate;
  private readonly refresher: ListRefresher;

  constructor(private readonly screen: OpenScreen<object, ObservableManageScreen>) {
    const { categoryListState, isClipBank } = screen.observableScreen;
    this.model = screen.observableScreen;
    this.selection = new CategorySelectionDelegate(categoryListState);
    this.bulkMenu = new CategoryBulkActionMenuDelegate(screen, this.selection);
    this.listDelegate = isClipBank
      ? new ClipBookListDelegate(screen, categoryListState)
      : new CategoryListDelegate(screen, categoryListState);
    // refresh can be passed as it is: arrow function fields are set before the constructor body
    // runs, and they keep their this.
    this.refresher = new ListRefresher(screen.eventBus, categoryListState, this.refresh);
  }

  start(): void {
    this.refresher.start(bookChanges, { followsSync: true });
    // The two list delegates do not share this method; the check narrows the union to the one that
    // has it.
    if ("autoUpdateDueAndNewCounts" in this.listDelegate) this.listDelegate.autoUpdateDueAndNewCounts();
    this.prepareAndFetch();
  }

  onAppear(): void {
    this.refresher.onAppear();
  }

  onDisappear(): void {
    this.refresher.onDisappear();
  }

  private prepareAndFetch(): void {
    const { selectedVocabularyStatus, selectedSortType, categoryListState } = this.model;
    // As many as are listed already, so that nobody loses their place.
    const listed = categoryListState.categoryList?.size ?? 0;
    // With a configured limit of 20 and 60 books listed, 60 are asked for. With 20 or fewer, or no
    // list yet, the limit is undefined and the choice is left to the list delegate.
    const limit = listed > config.manage.fetchCategoryLimit ? listed : undefined;
    // Not awaited: callers carry on before the books have arrived.
    void this.listDelegate.prepareAndFetch(selectedVocabularyStatus, selectedSortType, { limit });
  }

  /**
   * Unlike listAnew, this leaves the selection and the listed books alone when it asks for new
   * ones.
   */
  readonly refresh = (): void => {
    runInAction(() => this.model.categoryListState.shouldShowRefreshNotice.set(false));
    this.prepareAndFetch();
  };

  /**
   * The change has to come first, because prepareAndFetch reads status and sort order from the
   * model. Selection and list are cleared before the fetch, so books chosen under the old status
   * do not stay selected under the new one.
   */
  private listAnew(change: () => void): void {
    runInAction(change);
    this.selection.clearSelections();
    this.model.categoryListState.clear();
    this.prepareAndFetch();
  }

  /**
   * There is no check for the same status, so touching the selected chip also lists the books
   * again.
   */
  readonly selectStatus = (status: VocabularyStatus): void =>
    this.listAnew(() => {
      this.model.selectedVocabularyStatus = status;
    });

  readonly setScrolled = (isScrolled: boolean): void =>
    runInAction(() => {
      this.model.isScrolled = isScrolled;
    });

  readonly showCategorySortMenu = (): void =>
    showSortMenu(this.screen.navigatorDelegate, {
      testID: "CATEGORY_SORT_MENU",
      sortMap: config.category.sortMap,
      selectedSortType: this.model.selectedSortType,
      onSelect: (sortType) =>
        this.listAnew(() => {
          this.model.selectedSortType = sortType;
        }),
    });

  readonly showCategoryActionMenu = (category: ObservableCategory): void => {
    const { isClipBank, selectedVocabularyStatus: vocabularyStatus } = this.model;
    // Status and kind are read when the menu opens, so it fits the list as it is then. Clip books
    // get no showLevels handler.
    new CategoryActionMenuDelegate(this.screen).show(category, {
      vocabularyStatus,
      isClipBank,
      hasWords: category.totalCount > 0,
      hideAddTermButton: true,
      hideMoveButton: true,
      select: () => this.selection.toggleSelection(category),
      viewDetail: () => this.showCategoryDetail(category),
      showLevels: isClipBank ? undefined : () => this.showLevels(category),
    });
  };

  readonly showCategoryDetail = (category: ObservableCategory): void => {
    // The detail screen gets the status chosen here as its filter, so it opens on the words that
    // the list was counting.
    const { isClipBank, selectedVocabularyStatus: filter } = this.model;
    this.screen.navigatorDelegate.push(ScreenName.CATEGORY_DETAIL_SCREEN, { category, isClipBank, filter });
  };

  readonly search = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.SEARCH_SCREEN, { isClipBank: this.model.isClipBank });

  readonly goToAddWordBook = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.ADD_WORDBOOK_CONTAINER, {});

  readonly setUpAutoArchive = (): void => this.screen.navigatorDelegate.push(ScreenName.AUTO_ARCHIVE_SCREEN);

  /**
   * The learn screen takes several names, hence the list of one. The mode is looked up in the game
   * table by the game of the skill.
   */
  readonly practise = ({ categoryName }: ObservableCategory, { game }: Skill): void =>
    this.screen.navigatorDelegate.push(ScreenName.LEARN_SCREEN, {
      selectedCategoryNames: [categoryName],
      modeGame: getGame(game).mode,
    });

  /**
   * Built from shownSkills and not practisedSkills, so the levels can also be seen for words that
   * are not active. The levels field picks the counts: "sr" makes getLevelCounts read
   * srLevel0Count and its siblings.
   */
  private showLevels(category: ObservableCategory): void {
    const { challengePoint } = category;
    this.screen.navigatorDelegate.showLightBox(ScreenName.LEVEL_BREAKDOWN_SCREEN, {
      skills: this.shownSkills.map(({ name, levels }) => ({
        name: skillStrings[name],
        levelCounts: getLevelCounts(category, levels),
      })),
      challenge: {
        text: formatString(categoryStrings.challengePoints, challengePoint),
        percent: getPercentChallengePoint(challengePoint),
      },
    });
  }

  get title(): string {
    return this.model.isClipBank ? strings.clipBank : strings.wordBank;
  }

  /** What the books can be practised for. Clips are watched, not reviewed, and only words that are learned get due. */
  get practisedSkills(): readonly Skill[] {
    // An empty list makes DueRows render nothing at all.
    const { isClipBank, selectedVocabularyStatus } = this.model;
    return isClipBank || selectedVocabularyStatus !== VocabularyStatus.ACTIVE ? [] : this.shownSkills;
  }

  /**
   * Worked out at each read from the features of the current set, so another set can offer other
   * skills. The order of skillTable is kept, and it matters: DueRows treats the first skill as the
   * leading one.
   */
  private get shownSkills(): readonly Skill[] {
    const features = getFeatureSettings(this.screen.rootStore.setStore.currentSet);
    return Object.values(skillTable).filter(({ game }) => isOffered(getGame(game), features));
  }
}
