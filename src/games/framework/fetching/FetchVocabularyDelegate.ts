import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { config } from "@/core/config/config";
import type { LessonType } from "@/core/enums/LessonType";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { getFeatureSettings } from "@/state/set/getFeatureSettings";
import type { LessonRequest } from "@/state/terms/ReviewRequests";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { getOfferedGames } from "../../getOfferedGames";
import { fetchCountedCategories } from "./fetchCountedCategories";
import { formatGameTerms, type GameTerm } from "./formatGameTerms";
import { NotEnoughTermsDelegate } from "./NotEnoughTermsDelegate";

interface AnyTerms {
  /** Undefined: all word books. */
  selectedCategoryNames?: readonly string[];
  vocabularyStatus?: VocabularyStatus;
  limit: number;
}

interface Rules {
  /** Of what the learner has to find: longer terms are left out. */
  maxLength?: number;
  /** Measures the term itself, also that of a phrase. */
  usesTermLength?: boolean;
  /** Terms that the game can't ask give their places to others. */
  canAsk?(term: GameTerm): boolean;
  /** The saga has begun to look for them. */
  onProgress?(): void;
}

/** The terms that a game or lesson wants. */
export interface FetchChoice extends AnyTerms, Rules {
  reviewPriority: ReviewPriority;
  /** The hours that level 1 waits. */
  initialInterval: number;
  /** Takes any terms, without telling of progress. */
  isPlayNotPoint: boolean;
}

/** So many times more terms are drawn when too many of them can't be asked. */
const MORE = 10;

/** Fetches the terms that a game plays, for one skill or without points, and says so when there are too few. */
export class FetchVocabularyDelegate extends NotEnoughTermsDelegate {
  /** That of the last fetch: the word books are counted as the game sees them. */
  private initialInterval = config.gameCommonSettings.initialInterval;

  /** For games that review recognising a term. */
  inputFetch(choice: FetchChoice): Promise<GameTerm[]> {
    return this.fetchSkill("SPACED_REPETITION", choice);
  }

  /** For games in which terms are typed. */
  writingFetch(choice: FetchChoice): Promise<GameTerm[]> {
    return this.fetchSkill("WRITING", choice);
  }

  /** For games in which terms are said. No term is too long for that. */
  speakFetch(choice: FetchChoice): Promise<GameTerm[]> {
    return this.fetchSkill("SPEAKING", { ...choice, maxLength: undefined });
  }

  /** Any terms, whether they are due or not. */
  allFetch(choice: AnyTerms, rules: Rules = {}): Promise<GameTerm[]> {
    return this.request("GAME", { ...choice, offset: 0 }, rules);
  }

  /** Saves a game that was played without points: it moves no level. */
  async saveResultNotPoint(vocabularyList: ReadonlyMap<string, SavedTerm>): Promise<void> {
    await this.screen.eventBus.request(ActionType.GAME__SAVE_RESULT, { vocabularyList });
  }

  protected fetchCategories() {
    const { eventBus, rootStore } = this.screen;
    return fetchCountedCategories(eventBus, rootStore.setStore.existingCurrentSetId, this.initialInterval);
  }

  protected getOfferedGames() {
    return getOfferedGames(getFeatureSettings(this.screen.rootStore.setStore.currentSet));
  }

  private fetchSkill(
    skill: `${LessonType}`,
    { reviewPriority, initialInterval, isPlayNotPoint, ...choice }: FetchChoice,
  ): Promise<GameTerm[]> {
    const { selectedCategoryNames, vocabularyStatus, limit, ...rules } = choice;
    const anyTerms = { selectedCategoryNames, vocabularyStatus, limit };
    this.initialInterval = initialInterval;
    return isPlayNotPoint
      ? this.allFetch(anyTerms, { ...rules, onProgress: undefined })
      : this.request(skill, { ...anyTerms, initialInterval, reviewPriority }, rules);
  }

  /** The limit counts the terms that the game can ask: where many can't be, more are drawn. */
  private async request(
    source: `${LessonType}` | "GAME",
    choice: Omit<LessonRequest, "setId"> | Omit<PayloadOf<ActionType.GAME__FETCH_VOCABULARY>, "setId">,
    { maxLength, usesTermLength, canAsk = () => true, onProgress }: Rules,
    drawn = choice.limit,
  ): Promise<GameTerm[]> {
    const { eventBus, rootStore } = this.screen;
    const { vocabularyList } = await eventBus.request(
      ActionType[`${source}__FETCH_VOCABULARY`],
      { setId: rootStore.setStore.existingCurrentSetId, ...choice, limit: drawn },
      { onProgress: () => onProgress?.() },
    );
    const terms = formatGameTerms(vocabularyList, maxLength, usesTermLength).filter(canAsk);
    return terms.length < choice.limit && vocabularyList.length === drawn
      ? this.request(source, choice, { maxLength, usesTermLength, canAsk }, drawn * MORE)
      : terms.slice(0, choice.limit);
  }
}
