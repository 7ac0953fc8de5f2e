/*
 * Drives the management screen: it fetches the list, reacts to a new status or sort type, and
 * opens menus and other screens. Status and sort type live in the observable model, and every
 * fetch reads them from there, so a change must be written to the model before fetching. A
 * refresher is told which events concern the list and when the screen appears or disappears. The
 * methods handed out as callbacks are arrow fields, so they keep their instance when passed bare.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { CategoryListDelegate } from "../../library/CategoryListDelegate";
import type { ClipBookListDelegate } from "../../library/ClipBookListDelegate";
import { ListRefresher } from "../lists/ListRefresher";
import { showSortMenu } from "../lists/showSortMenu";
import type { CategoryActionMenuDelegate } from "../menus/CategoryActionMenuDelegate";
import type { CategorySelectionDelegate } from "./CategorySelectionDelegate";
import type { ObservableManageScreen } from "./ObservableManageScreen";
import type { Skill } from "./skills";

/** The full list of the learner's word books or clip books. */
export class ManageScreenDelegate {
  private readonly refresher: ListRefresher;

  constructor(
    eventBus: EventBus,
    private readonly model: ObservableManageScreen,
    private readonly setStore: ObservableSetStore,
    private readonly listDelegate: CategoryListDelegate | ClipBookListDelegate,
    private readonly selectionDelegate: CategorySelectionDelegate,
    private readonly categoryMenu: CategoryActionMenuDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {
    const { shouldShowRefreshNotice } = model.categoryListState;
    // Field initialisers run before the constructor body, so refresh already exists here. The
    // refresher gets the same flag that the view shows as a notice and that refresh resets.
    this.refresher = new ListRefresher(eventBus, shouldShowRefreshNotice, this.refresh);
  }

  start(): void {
    // Successful changes to categories, sets, vocabulary or practice results can make the listed
    // books or their counts stale. A new action that alters them needs an entry here for the
    // refresher to know of it.
    this.refresher.start([
      ActionType.MANAGE__INSERT_CATEGORY_SUCCEEDED,
      ActionType.MANAGE__UPDATE_CATEGORY_SUCCEEDED,
      ActionType.SET__EDIT_SUCCEEDED,
      ActionType.VOCABULARY__ADD_SUCCEEDED,
      ActionType.VOCABULARY__ADD_MULTIPLE_SUCCEEDED,
      ActionType.VOCABULARY__EDIT_SUCCEEDED,
      ActionType.VOCABULARY__EDIT_CATEGORY_SUCCEEDED,
      ActionType.VOCABULARY__EDIT_MULTIPLE_SUCCEEDED,
      ActionType.VOCABULARY__BULK_EDIT_SUCCEEDED,
      ActionType.SPACED_REPETITION__SAVE_RESULT_SUCCEEDED,
      ActionType.WRITING__SAVE_RESULT_SUCCEEDED,
    ]);
    // The two kinds of list delegate share prepareAndFetch, but not necessarily this method, so it
    // is looked for at run time, which also narrows the union type.
    if ("autoUpdateDueAndNewCounts" in this.listDelegate) this.listDelegate.autoUpdateDueAndNewCounts();
    this.prepareAndFetch();
  }

  onAppear(): void {
    this.refresher.onAppear();
  }

  onDisappear(): void {
    this.refresher.onDisappear();
  }

  /**
   * The single way to fetch, used by start, refresh and both selections. It takes no arguments, so
   * the model must be up to date before the call.
   */
  private prepareAndFetch(): void {
    const { selectedVocabularyStatus, selectedSortType } = this.model;
    this.listDelegate.prepareAndFetch(selectedVocabularyStatus, selectedSortType);
  }

  readonly refresh = (): void => {
    // Lowered before the fetch, so the notice goes at once. Unlike a change of status or sorting,
    // a refresh does not clear the list first.
    runInAction(() => this.model.categoryListState.shouldShowRefreshNotice.set(false));
    this.prepareAndFetch();
  };

  /**
   * The order matters: the status is set first because prepareAndFetch reads it, and the list is
   * cleared so that books of the former status are not left under the new one.
   */
  readonly selectStatus = (status: VocabularyStatus): void => {
    runInAction(() => {
      this.model.selectedVocabularyStatus = status;
    });
    this.model.categoryListState.clear();
    this.prepareAndFetch();
  };

  readonly showCategorySortMenu = (): void =>
    showSortMenu(
      this.navigatorDelegate,
      "CATEGORY_SORT_MENU",
      config.category.sortMap,
      this.model.selectedSortType,
      (sortType) => {
        // This runs when a sort type is chosen, not when the menu opens. Pages fetched in the
        // former order cannot be mixed with the new one, hence the clearing.
        runInAction(() => {
          this.model.selectedSortType = sortType;
        });
        this.model.categoryListState.clear();
        this.prepareAndFetch();
      },
    );

  /**
   * Clip books get no select callback, and the menu leaves out the item when there is none. For a
   * word book, selecting from here also turns selection mode on, through toggleSelection.
   */
  readonly showCategoryActionMenu = (category: ObservableCategory): void => {
    const { isClipbank, selectedVocabularyStatus: vocabularyStatus } = this.model;
    this.categoryMenu.show(category, {
      vocabularyStatus,
      isClipbank,
      select: isClipbank ? undefined : () => this.selectionDelegate.toggleSelection(category.categoryName),
      viewDetail: () => this.showCategoryDetail(category),
    });
  };

  readonly showCategoryDetail = (category: ObservableCategory): void => {
    // The selected status goes along as the filter, so the detail screen is told which status the
    // book was opened under.
    const { isClipbank, selectedVocabularyStatus: filter } = this.model;
    this.navigatorDelegate.push(ScreenName.CATEGORY_DETAIL_SCREEN, { category, isClipbank, filter });
  };

  readonly search = (): void => this.navigatorDelegate.push(ScreenName.SEARCH_SCREEN);

  readonly setUpAutoArchive = (): void => this.navigatorDelegate.push(ScreenName.AUTO_ARCHIVE_SCREEN);

  /**
   * Starts with this one book, in the game mode that the pressed skill carries.
   */
  readonly practise = ({ categoryName }: ObservableCategory, { modeGame }: Skill): void =>
    this.navigatorDelegate.push(ScreenName.LEARN_SCREEN, {
      selectedCategoryNames: [categoryName],
      modeGame,
    });

  /**
   * The skill knows which of the category's level counts are its own, so the same light box serves
   * all skills.
   */
  readonly showLevelBreakdown = (category: ObservableCategory, { getLevels }: Skill): void =>
    this.navigatorDelegate.showLightBox(
      ScreenName.LEVEL_BREAKDOWN_SCREEN,
      { levelCounts: getLevels(category) },
      SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES,
    );

  /** Clips are watched, and words that are not under review have nothing due. */
  get shownSkills(): readonly Skill["feature"][] {
    const { isClipbank, selectedVocabularyStatus } = this.model;
    if (isClipbank || selectedVocabularyStatus !== VocabularyStatus.ACTIVE) return [];
    // Without a current set, or without settings on it, the configured defaults decide.
    const features = this.setStore.currentSet?.featureSettings ?? config.set.defaultFeatureSettings;
    // Keeps the order of this array: with writing turned off and the others on, the result is
    // spacedRepetitionEnabled, then speakingEnabled.
    return (["spacedRepetitionEnabled", "writingEnabled", "speakingEnabled"] as const).filter(
      (feature) => features[feature],
    );
  }
}
