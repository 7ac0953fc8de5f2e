/*
 * Carries out what the library screen does: it loads the lists of word books, clip books and the
 * other shelves, and answers the presses of the views. Results go into the observable model, which
 * the views read, while navigation and stored settings go out through the navigator delegate and
 * the event bus. Events on that bus are turned into reload requests, and one ReloadQueue decides
 * when they run, so that a hidden screen loads nothing until it is shown. The first load is
 * requested in start and runs once onAppear has told the queue that the screen is visible.
 */
import { compareStructural, observable, observableRef, runInAction } from "mobx";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { get } from "@/core/config/remoteSettings";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import type { KeyLearningType } from "@/core/enums/KeyLearningType";
import type { LibraryItemType } from "@/core/enums/LibraryItemType";
import type { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { SyncTask } from "@/core/enums/SyncTask";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { on } from "@/core/events/on";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { openActivity } from "@/state/learning-info/openActivity";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { saveActiveBook } from "@/state/user/activeBook";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { openDictionary } from "@/ui-framework/containers/openDictionary";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import type { DialogButtonRecord } from "@/ui-framework/dialogs/records/DialogButtonRecord";
import { SHELF_LIMIT } from "@/ui-framework/lists/shelfLimit";
import { addWordTo } from "../categories/menus/addWordTo";
import type { PublicSet } from "../public/sagas/libraryAnswers";
import { PublicSetListDelegate } from "../public/search/PublicSetListDelegate";
import { libraryShelves } from "./addLibraryShelves";
import { bookChanges } from "./bookChanges";
import { CategoryListDelegate } from "./CategoryListDelegate";
import { ClipBookListDelegate } from "./ClipBookListDelegate";
import { findPutAwayWords } from "./findPutAwayWords";
import { findVideos } from "./findVideos";
import { getLastGame } from "./getLastGame";
import type { OpenShelf } from "./LibraryShelf";
import { libraryStrings } from "./libraryStrings";
import type { ObservableMyLibraryScreen } from "./ObservableMyLibraryScreen";
import { ReloadQueue } from "./ReloadQueue";

/**
 * Spread as the first two arguments of both list fetches; as const keeps it a tuple, which
 * TypeScript needs for a spread into fixed parameters.
 */
const NEWEST_FIRST = [VocabularyStatus.ACTIVE, CategorySortType.SORT_BY_CREATION_TIME_DESC] as const;
/**
 * Kept as strings because maxShowBadge is stored as one, and each serves as key, label and stored
 * value alike.
 */
const DAILY_LIMITS = ["5", "10", "20", "30", "50", "100"];

/**
 * The constructor loads nothing. Call start once: a second call would subscribe to every event
 * again.
 */
export class MyLibraryScreenDelegate {
  /** Of the other features. */
  @observableRef accessor shelves: readonly OpenShelf[] = [];
  /**
   * The queue knows a reload by the identity of its function. That is why the loaders below are
   * arrow fields, one function per instance: an inline closure made for each request would never
   * be merged with an earlier one.
   */
  private readonly reloads = new ReloadQueue();

  private readonly model: ObservableMyLibraryScreen;
  private readonly categoryListDelegate: CategoryListDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableMyLibraryScreen>) {
    const model = screen.observableScreen;
    this.model = model;
    // The name is read from the model at each call, so the list delegate follows a change of the
    // chosen word book. While all word books are practised together it gets undefined.
    this.categoryListDelegate = new CategoryListDelegate(screen, model.categoryListState, () =>
      model.isAllWb ? undefined : model.wordBook?.categoryName,
    );
  }

  /** Loads the lists with the first showing, and from then on whenever something has changed them. */
  start(): void {
    // The shelves are created before the refresh is requested, since refresh goes through
    // this.shelves.
    const { screen } = this;
    this.categoryListDelegate.autoUpdateDueAndNewCounts();
    this.shelves = libraryShelves.map((shelf) => {
      // Made once per shelf, so that all changes of one shelf count as the same reload. It may
      // name delegate before its declaration because it reads it only when it runs.
      const load = () => delegate.load();
      const delegate = shelf.create({ ...screen, onChanged: (change) => this.reload(load, change) });
      return { shelf, delegate };
    });
    this.reload(this.refresh);
    this.autoRefreshOnSetChange();
    // Whenever the empty place changes, the search for put-away words starts again, or its last
    // result is cleared when there is no such place any more.
    screen.observer.reaction(() => this.emptyPlace, this.findPutAwayWords);
  }

  /** The word book in which there is nothing to practise, or the whole language. */
  private get emptyPlace() {
    const { categoryListState, canPlay, hasWords, wordBook } = this.model;
    // Before the list has arrived nothing can be said to be empty, so that counts as no place,
    // just as a playable word book does.
    if (!categoryListState.categoryList || canPlay) return undefined;
    // If other books have words, only the chosen one is searched. If none has any, the names stay
    // undefined and the search covers the whole language.
    const categoryNames = hasWords && wordBook ? [wordBook.categoryName] : undefined;
    return { setId: this.screen.rootStore.setStore.currentSetId, categoryNames };
  }

  /**
   * Sets the filter and the status together, both undefined when there is no empty place. A failed
   * search is reported and leaves the earlier values as they were.
   */
  private readonly findPutAwayWords = async (place: typeof this.emptyPlace): Promise<void> => {
    const set = (found?: Awaited<ReturnType<typeof findPutAwayWords>>) =>
      runInAction(() => {
        this.model.putAwayFilter = found?.filter;
        this.model.putAwayStatus = found?.status;
      });
    if (!place) set();
    else
      try {
        const found = await findPutAwayWords(this.screen.eventBus, place);
        // The learner may have moved on during the search, and then the late answer is dropped.
        // The comparison is by structure because emptyPlace builds a new object each time, so
        // identity would never match.
        if (compareStructural(place, this.emptyPlace)) set(found);
      } catch (failure) {
        reportFailure(failure, "Words that are not being learned");
      }
  };

  private autoRefreshOnSetChange(): void {
    // All these types request the same loadBooks, so a burst of different changes still merges
    // into one waiting reload.
    for (const type of bookChanges) this.subscribe(type, () => this.reload(this.loadBooks));
    this.subscribe(ActionType.VOCABULARY__ADD_SUCCEEDED, () => this.changeToNotiIcon());
    this.subscribe(ActionType.VIDEO__ADD_SUCCEEDED, ({ isAddPlayList }) => {
      if (isAddPlayList) this.changeToNotiIcon();
    });
    // The setting is read once, here; a later change of it neither adds nor removes this
    // subscription.
    if (get("showDuplicateUpdateWord"))
      this.subscribe(ActionType.VOCABULARY__DOWNLOAD_VOCABULARY_SUCCEEDED, () =>
        this.reload(this.loadCategories),
      );
    this.subscribe(ActionType.SYNC__SYNC_COMPLETED, ({ needUpdateMyLibraryScreen }) => {
      if (needUpdateMyLibraryScreen) this.reload(this.refresh);
    });
    this.subscribe(ActionType.SET__SELECT, () => {
      // The old language's books are dropped before the reload, which may have to wait until the
      // library is shown. One action for both keeps observers from seeing the store emptied but
      // the list still full.
      runInAction(() => {
        this.screen.rootStore.categoryStore.categories = null;
        this.model.categoryListState.clear();
      });
      this.reload(this.loadCategories);
    });
  }

  /** Runs once for all changes that come while the library is hidden. */
  private reload(load: () => void, { isNew = false }: { isNew?: boolean } = {}): void {
    // If the library is visible and this loader is not pausing, it runs within this call;
    // otherwise it waits in the queue.
    this.reloads.request(load);
    if (isNew) this.changeToNotiIcon();
  }

  private changeToNotiIcon(): void {
    // The learner needs no hint about a change while looking at the library. onAppear puts the
    // plain icon back.
    if (!this.reloads.isShown) this.showTabIcon("MY_LIBRARY_NEW");
  }

  /**
   * The counts are requested before onShown, so they join whatever else is waiting and run in the
   * order of request. On the first showing that puts the refresh from start ahead of them. The
   * last game is read at every showing, to pick up one stored since.
   */
  onAppear(): void {
    this.showTabIcon("MY_LIBRARY");
    this.countReviews();
    this.reloads.onShown();
    void this.loadLastGame();
  }

  onDisappear(): void {
    this.reloads.onHidden();
  }

  /** Words become due by themselves, also while the learner is elsewhere. */
  countReviews(): void {
    this.reload(this.loadReviewCounts);
  }

  /**
   * Goes to the list state directly and not through the queue, so the pause between reloads does
   * not hold it back.
   */
  readonly pullRefresh = (): void => this.model.categoryListState.refresh(this.refresh);

  /**
   * Only publishes the task and does not wait for it. The lists follow when a completed sync
   * carries needUpdateMyLibraryScreen.
   */
  readonly downloadWords = (): void =>
    this.screen.eventBus.publish(
      createAction(ActionType.SYNC__ADD_SYNC_TASK, { syncTask: SyncTask.DOWNLOAD_VOCABULARY }),
    );

  readonly playLastGame = (): void => this.play(this.model.latestGame.mode);

  /** Shows all games: whoever has written last may want to speak now. */
  readonly showGameMenu = (): void => this.play();

  /** The way to the learner's other languages. */
  readonly chooseSet = (): void => new SetSelectionMenuDelegate(this.screen).showActiveSetsForSetSelection();

  /**
   * The light box opens with the skill that practice counts for, or INPUT while nothing has been
   * counted. The last game counts as mixed when it names no skill.
   */
  readonly goToWordBook = (): void => {
    const { model } = this;
    this.screen.navigatorDelegate.showLightBox(ScreenName.WORD_BOOK_SELECT_CONTAINER, {
      selectedCategoryName: model.wordBook?.categoryName ?? "",
      typeGame: observable.box(model.practice?.skill ?? TypeSkillGame.INPUT),
      isShowAllCategories: true,
      isMixGame: model.latestGame.skill === undefined,
      isAllWb: model.isAllWb,
      // Picking one book also stores isAllWb as false, through the default value, and so ends the
      // practice of all books. Picking all of them leaves the saved active book untouched.
      selectCategory: (categoryName: string, _image?: string, isAllWb = false) => {
        this.screen.eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { isAllWb }));
        if (!isAllWb) void saveActiveBook(this.screen, categoryName);
        this.screen.navigatorDelegate.dismissLightBox();
      },
    });
  };

  readonly showMaxShowBadge = (): void => {
    const { maxShowBadge } = this.screen.rootStore.globalVarStore.dataStorage;
    this.screen.navigatorDelegate.showSelectionMenu({
      title: libraryStrings.selectOption,
      desc: libraryStrings.dailyLimitDesc,
      selectedIds: [maxShowBadge],
      items: new Map(
        DAILY_LIMITS.map((limit) => [
          limit,
          {
            testID: `testID${limit}`,
            text: limit,
            onPress: () => {
              const change = { maxShowBadge: limit };
              this.screen.eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, change));
              this.screen.dialogDelegate.dismiss();
            },
          },
        ]),
      ),
    });
  };

  /** To what raises that counter of the day. */
  readonly goOnWithGoal = (counter: KeyLearningType): void => openActivity(this.screen, counter);

  readonly chatAi = (): void => this.screen.navigatorDelegate.push(ScreenName.CHAT_AI_SCREEN);

  readonly goDic = (): void => openDictionary(this.screen.navigatorDelegate);

  readonly goToWordBank = (category: ObservableCategory): void =>
    this.screen.navigatorDelegate.push(ScreenName.CATEGORY_DETAIL_SCREEN, { category });

  readonly goToClipBank = (category: ObservableCategory): void =>
    this.screen.navigatorDelegate.push(ScreenName.CATEGORY_DETAIL_SCREEN, { category, isClipBank: true });

  readonly goToListWordBank = (): void => this.screen.navigatorDelegate.push(ScreenName.MANAGE_SCREEN, {});

  /**
   * Follows the same choice as emptyPlace, so that the screen opened covers what was searched: the
   * chosen book with its filter if other books have words, else the whole language with the status
   * found.
   */
  readonly showPutAwayWords = (): void => {
    const { hasWords, wordBook, putAwayFilter: filter, putAwayStatus: vocabularyStatus } = this.model;
    if (hasWords && wordBook)
      this.screen.navigatorDelegate.push(ScreenName.CATEGORY_DETAIL_SCREEN, { category: wordBook, filter });
    else this.screen.navigatorDelegate.push(ScreenName.MANAGE_SCREEN, { vocabularyStatus });
  };

  /**
   * The word goes into the chosen word book; without one, the general screen for adding words
   * opens.
   */
  readonly addWord = (): void => {
    const { wordBook } = this.model;
    if (wordBook) addWordTo(wordBook, this.screen.navigatorDelegate);
    else this.screen.navigatorDelegate.push(ScreenName.ADD_VOCABULARY_SCREEN, {});
  };

  readonly goToListClipBank = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.MANAGE_SCREEN, { isClipBank: true });

  readonly goToAddWordBook = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.ADD_WORDBOOK_CONTAINER, {});

  readonly goToFirstSet = (publicSet: PublicSet): void =>
    this.screen.navigatorDelegate.push(ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN, { publicSet });

  readonly goToMyLibraryListScreen = (type: LibraryItemType): void =>
    this.screen.navigatorDelegate.push(ScreenName.MY_LIBRARY_LIST_SCREEN, { type });

  readonly goToLibraryScreen = (): void => this.screen.navigatorDelegate.push(ScreenName.LIBRARY_SCREEN);

  /** Clips are cut out of videos, which are on the tab before this one. */
  readonly findVideos = (): void => findVideos(this.screen);

  /** Every list of the screen. */
  private readonly refresh = async (): Promise<void> => {
    const startedAt = Date.now();
    // Not awaited: the logged duration covers the word books and clip books only.
    for (const { delegate } of this.shelves) delegate.load();
    await this.loadBooks();
    // Milliseconds become seconds, so 1500 is logged as 1.5.
    RemoteLogger.logEvent("kest_practice_load", { duration: (Date.now() - startedAt) / 1000 });
  };

  /**
   * Both lists load side by side, and the promise resolves once both are done.
   */
  private readonly loadBooks = async (): Promise<void> => {
    await Promise.all([this.loadCategories(), this.loadClipBooks()]);
  };

  private readonly loadCategories = (): Promise<void> =>
    this.categoryListDelegate.prepareAndFetch(...NEWEST_FIRST, {
      // Practising all word books together needs the counts of every one.
      limit: Number.POSITIVE_INFINITY,
      // With no words in any book, the ready-made word books are searched too, with an empty
      // query; FirstWords shows them.
      onPage: () => {
        this.saveCache(false);
        const { categoryListState, publicSetListState } = this.model;
        if (categoryListState.totalWord === 0)
          new PublicSetListDelegate(this.screen, publicSetListState).prepareAndSearch("");
      },
    });

  private readonly loadReviewCounts = (): void => {
    // Without categories the list of names is empty.
    const { categories } = this.screen.rootStore.categoryStore;
    void this.categoryListDelegate.fetchDueAndNewCounts([...(categories?.keys() ?? [])]);
  };

  private readonly loadClipBooks = (): Promise<void> =>
    new ClipBookListDelegate(this.screen, this.model.clipBookListState).prepareAndFetch(...NEWEST_FIRST, {
      onPage: () => this.saveCache(true),
    });

  /**
   * Stores the first books of a shelf under a key with the learner's id, for instance
   * "clipbooks-42" for id 42, so that getShelvedBooks can show them before the next listing
   * arrives. Only the four fields of CachedBook are kept, as plain data.
   */
  private saveCache(isClipBank: boolean): void {
    const books = this.model
      .getShelvedBooks(isClipBank)
      ?.slice(0, SHELF_LIMIT)
      .map(({ id, categoryName, categoryImage, totalCount }) => ({
        id,
        categoryName,
        categoryImage,
        totalCount,
      }));
    this.screen.eventBus.publish(
      createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { [this.model.getCacheKey(isClipBank)]: books }),
    );
  }

  private async loadLastGame(): Promise<void> {
    try {
      const screen = await KeyValueStorage.getString(KeyStorage.KEY_LATEST_GAME);
      // After an await the code is outside any action, so the change needs one of its own. If
      // reading fails, the game known so far stays.
      runInAction(() => {
        this.model.latestGame = getLastGame(screen);
      });
    } catch (failure) {
      reportFailure(failure, "storage of the last game");
    }
  }

  /** Without a game, the learner chooses one. */
  private play(modeGame?: ModeMixGame): void {
    const { wordBook, isAllWb, canPlay } = this.model;
    // Every way into a game passes here, so an empty word book leads to the explanation instead of
    // the learn screen.
    if (!wordBook || !canPlay) {
      this.showCannotPlay();
      return;
    }
    // Undefined stands for all word books, a list for just the chosen one.
    const selectedCategoryNames = isAllWb ? undefined : [wordBook.categoryName];
    this.screen.navigatorDelegate.push(ScreenName.LEARN_SCREEN, { selectedCategoryNames, modeGame });
  }

  readonly explainAddingWords = (): void =>
    this.screen.navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
      link: get(getLanguage() === DisplayLanguage.VI ? "addNewWordToWbVi" : "addNewWordToWbEn"),
      screenTitle: strings.howToAddWord,
    });

  private showCannotPlay(): void {
    const understood: DialogButtonRecord = {
      text: strings.IGotIt,
      type: "save",
      onPress: () => this.screen.dialogDelegate.dismiss(),
    };
    const explain: DialogButtonRecord = {
      text: strings.howToAddWord,
      type: "text",
      // The dialog goes first, so that it is not left open when the page with the explanation
      // appears.
      onPress: () => {
        this.screen.dialogDelegate.dismiss();
        this.explainAddingWords();
      },
    };
    this.screen.dialogDelegate.showChoiceDialog({
      icon: Images.NO_IDEA,
      title: strings.cantPlayGame,
      message: strings.atLeast3Word,
      verticalBtn: true,
      buttonList: [understood, explain],
    });
  }

  /**
   * The type parameter ties each handler to the payload of its own action, so destructuring a
   * wrong field fails to compile.
   */
  private subscribe<Type extends ActionType>(type: Type, onEvent: (payload: PayloadOf<Type>) => void): void {
    this.screen.eventBus.subscribe(on(type, onEvent));
  }

  private showTabIcon(icon: string): void {
    this.screen.navigatorDelegate.mergeOptions({ bottomTab: { icon } });
  }
}
