import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { config } from "@/core/config/config";
import type { LessonType } from "@/core/enums/LessonType";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableCategoryStore } from "@/state/category/ObservableCategoryStore";
import { getFeatureSettings } from "@/state/set/getFeatureSettings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { LessonRequest } from "@/state/terms/ReviewRequests";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import { getOfferedGames } from "../../getOfferedGames";
import { fetchCountedCategories } from "./fetchCountedCategories";
import { formatGameTerms, type GameTerm } from "./formatGameTerms";
import { NotEnoughTermsDelegate } from "./NotEnoughTermsDelegate";

export interface FetchCallbacks {
  onFetching(): void;
  /** `noMore`: the next fetch would bring nothing new. */
  onFetchSucceeded(vocabularyList: GameTerm[], noMore: boolean): void;
  onFetchFailed(failure: Failure): void;
  /** Terms that the game can't ask give their places to others. */
  canAsk?(term: GameTerm): boolean;
}

/** So many times more terms are drawn when too many of them can't be asked. */
const MORE = 10;

type Names = readonly string[] | undefined;

/** Fetches the terms that a game plays, for one skill or without points, and says so when there are too few. */
export class FetchVocabularyDelegate extends NotEnoughTermsDelegate {
  /** That of the last fetch: the word books are counted as the game sees them. */
  private initialInterval = config.gameCommonSettings.initialInterval;

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "existingCurrentSetId"> &
      Partial<Pick<ObservableSetStore, "currentSet">>,
    userStore: Pick<ObservableUserStore, "currentUser">,
    categoryStore: Pick<ObservableCategoryStore, "categories">,
    dialogDelegate: DialogDelegate,
  ) {
    super(userStore, categoryStore, dialogDelegate);
  }

  /**
   * For games that review recognising a term.
   * @param initialInterval the hours that level 1 waits
   * @param isPlayNotPoint takes any terms, without telling of progress
   * @param maxLength of what the learner has to find: longer terms are left out
   * @param usesTermLength measures the term itself, also that of a phrase
   */
  inputFetch(
    reviewPriority: ReviewPriority,
    initialInterval: number,
    selectedCategoryNames: Names,
    limit: number,
    isPlayNotPoint: boolean,
    callbacks: FetchCallbacks,
    maxLength?: number,
    vocabularyStatus?: VocabularyStatus,
    usesTermLength?: boolean,
  ): void {
    const choice = { selectedCategoryNames, vocabularyStatus, limit };
    this.fetchSkill(
      "SPACED_REPETITION",
      isPlayNotPoint,
      { ...choice, initialInterval, reviewPriority },
      callbacks,
      [maxLength, usesTermLength],
    );
  }

  /** For games in which terms are typed. See `inputFetch`. */
  writingFetch(
    reviewPriority: ReviewPriority,
    initialInterval: number,
    selectedCategoryNames: Names,
    limit: number,
    isPlayNotPoint: boolean,
    callbacks: FetchCallbacks,
    maxLength?: number,
    vocabularyStatus?: VocabularyStatus,
  ): void {
    const choice = { selectedCategoryNames, vocabularyStatus, limit };
    this.fetchSkill("WRITING", isPlayNotPoint, { ...choice, initialInterval, reviewPriority }, callbacks, [
      maxLength,
    ]);
  }

  /** For games in which terms are said. See `inputFetch`; no term is too long to be said. */
  speakFetch(
    reviewPriority: ReviewPriority,
    initialInterval: number,
    selectedCategoryNames: Names,
    limit: number,
    isPlayNotPoint: boolean,
    callbacks: FetchCallbacks,
    _maxLength?: number,
    vocabularyStatus?: VocabularyStatus,
  ): void {
    const choice = { selectedCategoryNames, vocabularyStatus, limit };
    this.fetchSkill(
      "SPEAKING",
      isPlayNotPoint,
      { ...choice, initialInterval, reviewPriority },
      callbacks,
      [],
    );
  }

  /** Any terms, whether they are due or not. */
  allFetch(
    offset: number | undefined,
    selectedCategoryNames: Names,
    limit: number,
    callbacks: FetchCallbacks,
    vocabularyStatus?: VocabularyStatus,
  ): void {
    const choice = { offset: offset ?? 0, limit, selectedCategoryNames, vocabularyStatus };
    this.request("GAME", choice, callbacks, []);
  }

  /** Saves a game that was played without points: it moves no level. */
  async saveResultNotPoint(
    vocabularyList: ReadonlyMap<string, SavedTerm>,
    callbacks: SaveCallbacks,
  ): Promise<void> {
    try {
      await this.eventBus.request(
        ActionType.GAME__SAVE_RESULT,
        { vocabularyList },
        { onProgress: () => callbacks.onSaving() },
      );
    } catch (caught) {
      callbacks.onSaveFailed(toFailure(caught));
      return;
    }
    callbacks.onSaveSucceeded();
  }

  /** See `formatGameTerms`. */
  beforeFormatVocab(
    vocabularyList: readonly SavedTerm[],
    maxLength?: number,
    usesTermLength?: boolean,
  ): GameTerm[] {
    return formatGameTerms(vocabularyList, maxLength, usesTermLength);
  }

  protected fetchCategories() {
    return fetchCountedCategories(this.eventBus, this.setStore.existingCurrentSetId, this.initialInterval);
  }

  protected getOfferedGames() {
    return getOfferedGames(getFeatureSettings(this.setStore.currentSet));
  }

  private fetchSkill(
    skill: `${LessonType}`,
    isPlayNotPoint: boolean,
    choice: {
      selectedCategoryNames: Names;
      vocabularyStatus: VocabularyStatus | undefined;
      limit: number;
      initialInterval: number;
      reviewPriority: ReviewPriority;
    },
    callbacks: FetchCallbacks,
    lengthRule: LengthRule,
  ): void {
    const { initialInterval, reviewPriority, ...anyTerms } = choice;
    this.initialInterval = initialInterval;
    if (isPlayNotPoint) {
      this.request("GAME", { ...anyTerms, offset: 0 }, { ...callbacks, onFetching: () => {} }, lengthRule);
    } else {
      this.request(skill, choice, callbacks, lengthRule);
    }
  }

  /** The limit counts the terms that the game can ask: where many can't be, more are drawn. */
  private async request(
    source: `${LessonType}` | "GAME",
    choice: Omit<LessonRequest, "setId"> | Omit<PayloadOf<ActionType.GAME__FETCH_VOCABULARY>, "setId">,
    callbacks: FetchCallbacks,
    lengthRule: LengthRule,
    drawn = choice.limit,
  ): Promise<void> {
    const { onFetching, onFetchSucceeded, onFetchFailed, canAsk = () => true } = callbacks;
    let vocabularyList: SavedTerm[];
    try {
      ({ vocabularyList } = await this.eventBus.request(
        ActionType[`${source}__FETCH_VOCABULARY`],
        { setId: this.setStore.existingCurrentSetId, ...choice, limit: drawn },
        { onProgress: () => onFetching() },
      ));
    } catch (caught) {
      onFetchFailed(toFailure(caught));
      return;
    }
    const terms = this.beforeFormatVocab(vocabularyList, ...lengthRule).filter(canAsk);
    if (terms.length < choice.limit && vocabularyList.length === drawn)
      await this.request(source, choice, { ...callbacks, onFetching() {} }, lengthRule, drawn * MORE);
    else onFetchSucceeded(terms.slice(0, choice.limit), true);
  }
}

type LengthRule = [maxLength?: number, usesTermLength?: boolean];
