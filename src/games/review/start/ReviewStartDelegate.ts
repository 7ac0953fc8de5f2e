/*
 * Starts reviews: it fetches terms for the chosen word books and pushes a lesson with them. The
 * observable model keeps the choices that outlive a single lesson, namely the word books and
 * whether the learner plays for fun. The delegate reads them at each start, and the lesson
 * receives startLesson itself, so the next lesson takes the same path. An empty result, or a
 * failure for too few terms, leads to an offer of other ways, which may change the model and start
 * again.
 */
import { action, type IObservableArray, observable, observableRef, runInAction } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { skillTable } from "@/state/terms/skillTable";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import type { GameTerm } from "../../framework/fetching/formatGameTerms";
import type { Unfit } from "../../framework/fetching/NotEnoughTermsDelegate";
import { frameworkStrings } from "../../framework/frameworkStrings";
import { chooseWordBook } from "../../framework/play/chooseWordBook";
import { offerOtherWays } from "../../framework/play/offerOtherWays";
import type { SkillGameParams } from "../../framework/play/SkillGameParams";
import { saveLatestGame } from "../../framework/play/saveLatestGame";

export type ReviewStartName =
  ScreenName.SPACED_REPETITION_SCREEN | ScreenName.FLASHCARD_LISTENING_SCREEN | ScreenName.WRITING_SCREEN;

export interface ReviewStartParams extends SkillGameParams {
  /** Of the terms to review; absent: active and starred ones. */
  vocabularyStatus?: VocabularyStatus;
  /** For terms that the opener has offered to practise; absent: as the learner has set it. */
  reviewPriority?: ReviewPriority;
}

interface SettingsReader {
  getCurrentSettings(): { limit: number; reviewPriority: ReviewPriority };
}

/** What tells one start screen from another. */
export interface ReviewKind<Name extends ReviewStartName = ReviewStartName> {
  /**
   * Stays the exact member of ReviewStartName, so that defineReviewStart can name its screen with
   * it.
   */
  screenName: Name;
  lessonScreen:
    | ScreenName.SPACED_REPETITION_LESSON_SCREEN
    | ScreenName.FLASHCARD_LISTENING_LESSON_SCREEN
    | ScreenName.WRITING_LESSON_SCREEN;
  faqScreen: PlainScreenName;
  settingsScreen: PlainScreenName;
  skill: TypeSkillGame;
  /** What analytics call it. */
  game: string;
  /** Absent: every term can be reviewed. */
  canAsk?(term: GameTerm): boolean;
  /**
   * The class, not an instance: ReviewStartDelegate constructs it with its own event bus and set
   * store.
   */
  SettingsDelegate: new (eventBus: EventBus, setStore: ObservableSetStore) => SettingsReader;
}

/** Where a review is started from, again and again. */
export class ObservableReviewStartScreen extends ObservableScreen {
  /** Undefined: all word books. */
  @observableRef accessor selectedCategoryNames: IObservableArray<string> | undefined;
  /** Nothing is due, and the learner plays on for fun. */
  @observable accessor isPlayNotPoint = false;

  /** @param vocabularyStatus of the terms to review; absent: active and starred ones */
  constructor(
    selectedCategoryNames: readonly string[] | undefined,
    readonly vocabularyStatus?: VocabularyStatus,
  ) {
    super();
    // Copied, so that the caller's list is not shared. Undefined passes through as "all word
    // books", whereas an empty list is truthy and stays an empty list.
    this.selectedCategoryNames = selectedCategoryNames && observable.array([...selectedCategoryNames]);
  }

  /** Playing for fun was chosen for a word book with nothing due: the next one may have due terms. */
  @action setCategories(names: readonly string[] | undefined): void {
    this.selectedCategoryNames = names && observable.array([...names]);
    this.isPlayNotPoint = false;
  }
}

/** Fetches the terms of each lesson, and opens it. Lessons come back here for the next one. */
export class ReviewStartDelegate {
  private readonly model: ObservableReviewStartScreen;
  private readonly requestDialogs: RequestDialogs;
  private readonly fetchVocabularyDelegate: FetchVocabularyDelegate;
  /** Asked at each start. */
  private readonly settingsDelegate: SettingsReader;
  /**
   * True while terms are being fetched; a start during that time is dropped, not queued.
   */
  private isFetching = false;

  constructor(
    private readonly screen: OpenScreen<ReviewStartParams, ObservableReviewStartScreen>,
    private readonly kind: Omit<ReviewKind, "faqScreen" | "settingsScreen">,
  ) {
    const { dialogDelegate, eventBus, observableScreen, rootStore } = screen;
    this.model = observableScreen;
    this.requestDialogs = new RequestDialogs(dialogDelegate);
    this.fetchVocabularyDelegate = new FetchVocabularyDelegate(screen);
    this.settingsDelegate = new kind.SettingsDelegate(eventBus, rootStore.setStore);
  }

  /**
   * An arrow function, because it is handed to lessons and called there without this delegate. The
   * priority holds for this one start and is not remembered.
   */
  readonly startLesson = async (priority?: ReviewPriority): Promise<void> => {
    if (this.isFetching) return;
    // Set before the first await, so that a second press in the same moment already finds it.
    this.isFetching = true;
    const { model, kind, fetchVocabularyDelegate } = this;
    const { limit, reviewPriority } = this.settingsDelegate.getCurrentSettings();
    RemoteLogger.logEvent("kest_game_start", { where: "review", game: kind.game });
    saveLatestGame(kind.screenName);
    let terms: GameTerm[];
    try {
      // The skill names the fetch method to call. The priority comes from the caller, else from
      // the opener, else from the settings: with DUE_TERMS_FIRST set and NEW_TERMS_FIRST from the
      // opener, new terms come first. The word books go in as a plain copy, not as the observable
      // array.
      terms = await fetchVocabularyDelegate[skillTable[kind.skill].fetch]({
        reviewPriority: priority ?? this.screen.passedProps.reviewPriority ?? reviewPriority,
        selectedCategoryNames: model.selectedCategoryNames?.slice(),
        limit,
        isPlayNotPoint: model.isPlayNotPoint,
        vocabularyStatus: model.vocabularyStatus,
        canAsk: kind.canAsk,
      });
    } catch (caught) {
      // Returns after showing the failure, so openLesson never runs without terms.
      this.showFailure(toFailure(caught));
      return;
    } finally {
      // Runs after the return above as well, so a failed fetch does not block the next start.
      this.isFetching = false;
    }
    this.openLesson(terms);
  };

  readonly selectCategory = (): void =>
    chooseWordBook(this.screen, (names) => this.model.setCategories(names));

  readonly back = (): void => this.screen.navigatorDelegate.dismissScreen();

  /**
   * Reads the model after the fetch, so the lesson gets the word books and the mode as they are by
   * then.
   */
  private openLesson(vocabularyList: readonly GameTerm[]): void {
    const { selectedCategoryNames, isPlayNotPoint, vocabularyStatus } = this.model;
    if (vocabularyList.length === 0) {
      const { screenName, canAsk } = this.kind;
      // A plain copy of the place that was just searched, for the later check.
      const place = { selectedCategoryNames: selectedCategoryNames?.slice(), vocabularyStatus };
      this.offerOtherWays({
        reason: frameworkStrings.noMeaning,
        screenName,
        // Playing for fun makes sense if the same place has at least one term that can be asked.
        // If this empty result came from playing for fun already, the answer is no and nothing is
        // looked up.
        canPlayForFun: async () =>
          !isPlayNotPoint && this.fetchVocabularyDelegate.hasMoreThan(0, place, { canAsk }),
      });
      return;
    }
    this.screen.navigatorDelegate.push(this.kind.lessonScreen, {
      vocabularyList,
      selectedCategoryNames: selectedCategoryNames?.slice(),
      isPlayNotPoint,
      startLesson: this.startLesson,
      // Lets the lesson close the screens beneath it: first the opener, if it gave a way to do so,
      // then this start screen.
      closeStart: () => {
        this.screen.passedProps.closeOpener?.();
        this.back();
      },
    });
  }

  /**
   * Too few terms is an expected outcome with its own error code for each skill, so it leads to
   * other ways to play; other failures get the general dialog.
   */
  private showFailure(failure: Failure): void {
    if (failure.errorCode === skillTable[this.kind.skill].notEnough) this.offerOtherWays();
    else this.requestDialogs.showFailure(failure);
  }

  /**
   * The call inside reaches the imported function of the same name, not this method. Without
   * unfit, no special reason is passed on.
   */
  private offerOtherWays(unfit?: Unfit): void {
    const { model, requestDialogs, fetchVocabularyDelegate } = this;
    const { navigatorDelegate, passedProps: params } = this.screen;
    offerOtherWays(
      { requestDialogs, fetchVocabularyDelegate, navigatorDelegate, params },
      {
        skill: this.kind.skill,
        names: model.selectedCategoryNames?.slice(),
        unfit,
        // Called later, outside any action, hence runInAction. The flag stays on for further
        // starts until setCategories clears it.
        playForFun: () =>
          runInAction(() => {
            model.isPlayNotPoint = true;
          }),
        setCategories: (names) => model.setCategories(names),
        // Wrapped, so that no argument can slip in as a priority.
        start: () => this.startLesson(),
      },
    );
  }
}
