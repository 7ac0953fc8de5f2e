import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { DatabaseHandle } from "@/platform/database/types";
import {
  addTextCondition,
  KEPT_STATUSES,
  MASTERED_LEVEL,
  selectTerms,
  type TermFilter,
  type TermPage,
  type TermQuery,
  toStatuses,
} from "../queries/terms";
import { SpacedRepetitionScheduler } from "../schedulers/SpacedRepetitionScheduler";
import type { Vocabulary } from "./completeTerms";
import { ReviewModel, type ReviewTiming } from "./ReviewModel";
import type { VocabularyModel } from "./VocabularyModel";

/** What the word list of a screen is narrowed to. An empty list or text narrows nothing. */
export interface ListFilter {
  setId?: string;
  statusFilters: readonly (VocabularyStatus | VocabularyFilterEnum.MASTER_ALL)[];
  categoryNames?: readonly string[];
  vocabularyIds?: readonly string[];
  textSearch?: string;
  /** Given: only terms that are due. */
  timing?: ReviewTiming;
}

/** The reviews by reading and listening, the lists of the word book and the reviews of courses. */
export class SpacedRepetitionModel extends ReviewModel {
  constructor(vocabularyModel: VocabularyModel) {
    super(vocabularyModel, new SpacedRepetitionScheduler(), { level: "level", lastDoneAt: "lastLearnedAt" });
  }

  async getVocabularyListMultiFilter(database: DatabaseHandle, filter: ListFilter, page: TermPage) {
    const query = this.selectList(filter);
    return {
      vocabularyList: await this.vocabularyModel.getPage(database, query, page),
      totalCount: await this.vocabularyModel.getCount(database, query),
    };
  }

  selectList({
    setId,
    statusFilters,
    categoryNames = [],
    vocabularyIds,
    textSearch = "",
    timing,
  }: ListFilter): TermQuery {
    const isMastered = statusFilters.includes(VocabularyFilterEnum.MASTER_ALL);
    const statuses = Object.values(VocabularyStatus).filter((status) =>
      statusFilters.some(
        (wanted) => wanted !== VocabularyFilterEnum.MASTER_ALL && toStatuses(wanted).includes(status),
      ),
    );
    // Deleted terms are listed only when they are asked for.
    const possible =
      statuses.length > 0 && !isMastered ? statuses : [...new Set([...KEPT_STATUSES, ...statuses])];
    let query = selectTerms({
      setId,
      statuses: possible,
      categoryNames: categoryNames.length > 0 ? categoryNames : undefined,
      vocabularyIds,
    });
    if (isMastered) {
      query = query.where(({ eb, or }) =>
        or([eb("level", "=", MASTERED_LEVEL), eb("vocabularyStatus", "in", statuses)]),
      );
    }
    if (timing) query = this.addDueCondition(query, timing);
    return textSearch ? addTextCondition(query, textSearch) : query;
  }

  /** The term if it is due, else nothing. */
  async checkDueVocabularyById(
    database: DatabaseHandle,
    vocabularyId: string,
    filter: TermFilter,
    timing: ReviewTiming,
  ) {
    const due = { ...filter, vocabularyIds: [vocabularyId], withMarkers: true };
    return this.getDueVocabularyList(database, due, timing, {
      sortType: VocabularySortType.UNSORTED,
      limit: 1,
    });
  }

  /** The number of lessons whose review term has reached the level. */
  getLessonByLevelTotal(database: DatabaseHandle, level: number, filter: TermFilter): Promise<number> {
    return this.vocabularyModel.getCount(database, selectTerms(filter).where("level", ">=", level));
  }

  /** Of the lessons that are due, the one the learner knows least. */
  async getDueNextLesson(
    database: DatabaseHandle,
    exceptId: string,
    filter: TermFilter,
    timing: ReviewTiming,
  ): Promise<Vocabulary | undefined> {
    const page = { sortType: VocabularySortType.SORT_BY_LEVEL_ASC, limit: 2 };
    const { vocabularyList } = await this.getDueVocabularyList(database, filter, timing, page);
    return vocabularyList.find(({ vocabularyId }) => vocabularyId !== exceptId);
  }
}
