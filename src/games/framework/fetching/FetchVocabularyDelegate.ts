import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import type { LessonType } from "@/core/enums/LessonType";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { getFeatureSettings } from "@/state/set/getFeatureSettings";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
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
  /** Takes any terms, without telling of progress. */
  isPlayNotPoint: boolean;
}

/** So many times more terms are drawn when too many of them can't be asked. */
const MORE = 10;

/** Fetches the terms that a game plays, for one skill or without points, and says so when there are too few. */
export class FetchVocabularyDelegate extends NotEnoughTermsDelegate {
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

  /** Whether a play for fun would find more terms than these. */
  async hasMoreThan(count: number, place: Omit<AnyTerms, "limit">, rules: Rules): Promise<boolean> {
    const terms = await this.allFetch({ ...place, limit: count + 1 }, rules).catch(() => []);
    return terms.length > count;
  }

  /** Saves a game that was played without points: it moves no level. */
  async saveResultNotPoint(vocabularyList: ReadonlyMap<string, SavedTerm>): Promise<void> {
    await this.screen.eventBus.request(ActionType.GAME__SAVE_RESULT, { vocabularyList });
  }

  protected fetchCategories() {
    const { eventBus, rootStore } = this.screen;
    return fetchCountedCategories(eventBus, rootStore.setStore);
  }

  protected getOfferedGames() {
    return getOfferedGames(getFeatureSettings(this.screen.rootStore.setStore.currentSet));
  }

  private fetchSkill(
    skill: `${LessonType}`,
    { reviewPriority, isPlayNotPoint, ...choice }: FetchChoice,
  ): Promise<GameTerm[]> {
    const { selectedCategoryNames, vocabularyStatus, limit, ...rules } = choice;
    const anyTerms = { selectedCategoryNames, vocabularyStatus, limit };
    const initialInterval = getInitialIntervals(this.screen.rootStore.setStore.currentSet)[skill];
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
