/*
 * Turns what a screen wants to list or change into one term query, which it returns without
 * running it. A list of conditions goes as a whole to the spaced repetition model, which also
 * takes the typed text and the ids. A single condition is told apart by its `filterBy`: status,
 * progress or due type each lead to their own query, and the typed text is added afterwards in one
 * place. The skill models decide what is due or new, with the highest levels taken from the
 * config.
 */
import type { Config } from "@/core/config/config";
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { SagaServices } from "@/core/saga/SagaServices";
import {
  addTextCondition,
  addTroubleCondition,
  KEPT_STATUSES,
  MASTERED_LEVEL,
  selectTerms,
  type TermFilter,
  type TermQuery,
  toStatuses,
} from "@/database/queries/terms";

/**
 * The value picks the model that selects the due terms, and with it the highest level that
 * applies.
 */
enum VocabularyDueType {
  DUE_BY_SPACED_REPETITION = "DUE_BY_SPACED_REPETITION",
  DUE_BY_WRITING = "DUE_BY_WRITING",
}

interface Place {
  setId?: string;
  /** Absent: all word books. */
  categoryNames?: readonly string[];
}

export interface StatusCondition extends Place {
  filterBy: "VocabularyStatus";
  vocabularyStatus: VocabularyStatus;
}

interface DueCondition extends Place {
  filterBy: "VocabularyDueType";
  dueType: VocabularyDueType;
  initialInterval: number;
}

/** One of several conditions that hold together. With an interval, only due terms are meant. */
interface ListCondition extends Place {
  filterBy: "VocabularyStatus" | "All" | "VocabularyDueType";
  /**
   * Counts only when `filterBy` is "VocabularyStatus"; beside another `filterBy` it is passed
   * over.
   */
  vocabularyStatus?: VocabularyStatus | VocabularyFilterEnum.MASTER_ALL;
  initialInterval?: number;
}

/** Terms that have come equally far, or that wait for the same review. */
interface ProgressCondition extends Place {
  filterBy: "Progress";
  filter: Exclude<VocabularyFilterEnum, VocabularyFilterEnum.ALL | VocabularyFilterEnum.STARRED>;
  /** Of the skill that the filter names. */
  initialInterval: number;
}

/** Which terms a screen lists or changes. */
export type FilterCondition = StatusCondition | DueCondition | ProgressCondition | readonly ListCondition[];

/**
 * Narrows any condition further. An empty text and an empty list of ids are the defaults, so a
 * caller names only what it needs.
 */
interface Narrowing {
  textSearch?: string;
  ids?: readonly string[];
  withMarkers?: boolean;
}

export function selectByCondition(
  condition: FilterCondition,
  { textSearch = "", ids = [], withMarkers }: Narrowing,
  models: SagaServices["models"],
  config: Config,
): TermQuery {
  const { spacedRepetitionModel, writingModel } = models;
  const writingLevel = config.writing.maxLevel;
  if (isList(condition)) {
    // The last due condition decides: intervals 3 and then 5 give 5. Without one, or with an
    // interval of 0, `timing` stays undefined below.
    const interval = condition.findLast(({ filterBy }) => filterBy === "VocabularyDueType")?.initialInterval;
    // The set comes from the last condition alone, while statuses and word books are gathered from
    // all of them. A condition of another kind than "VocabularyStatus" adds no status.
    return spacedRepetitionModel.selectList({
      setId: condition.at(-1)?.setId,
      statusFilters: condition.flatMap(({ filterBy, vocabularyStatus }) =>
        filterBy === "VocabularyStatus" && vocabularyStatus ? [vocabularyStatus] : [],
      ),
      categoryNames: getCategoryNames(condition),
      vocabularyIds: ids,
      textSearch,
      timing: interval ? { initialInterval: interval, maxLevel: writingLevel } : undefined,
    });
  }
  const { setId, categoryNames } = condition;
  const place = { setId, categoryNames, vocabularyIds: ids, withMarkers };
  // Kept as a function so that each branch can simply return its query and the text condition is
  // still added to whichever one comes out.
  const select = () => {
    if (condition.filterBy === "VocabularyStatus")
      return selectTerms({ ...place, statuses: toStatuses(condition.vocabularyStatus) });
    // With status and progress returned, TypeScript knows that only a due condition is left, which
    // is why `dueType` can be read next.
    if (condition.filterBy === "Progress") return selectByProgress(condition, place, models, config);
    const { dueType, initialInterval } = condition;
    switch (dueType) {
      case VocabularyDueType.DUE_BY_SPACED_REPETITION:
        return spacedRepetitionModel.selectDue(place, {
          initialInterval,
          maxLevel: config.spacedRepetition.maxLevel,
        });
      case VocabularyDueType.DUE_BY_WRITING:
        return writingModel.selectDue(place, { initialInterval, maxLevel: writingLevel });
      default:
        throw new Error("Unsupported due type");
    }
  };
  // An empty text leaves the query as it is. The text is not trimmed here, so a single space
  // counts as a search.
  return textSearch ? addTextCondition(select(), textSearch) : select();
}

function selectByProgress(
  { filter, initialInterval }: ProgressCondition,
  place: TermFilter,
  { spacedRepetitionModel, writingModel, speakingModel }: SagaServices["models"],
  config: Config,
): TermQuery {
  // Joins the interval of the condition with the highest level of the skill whose config is passed
  // in.
  const timing = ({ maxLevel }: { maxLevel: number }) => ({ initialInterval, maxLevel });
  // Mastered words are often archived, and are mastered all the same.
  const mastered = (...levels: ("level" | "writingLevel" | "speakingLevel")[]) =>
    levels.reduce(
      (query, level) => query.where(level, ">=", MASTERED_LEVEL),
      selectTerms({ ...place, statuses: KEPT_STATUSES }),
    );
  // There is no default: the return type makes TypeScript report a filter that has no case. New,
  // trouble and mastered terms do not depend on the interval.
  switch (filter) {
    case VocabularyFilterEnum.NEW:
      return spacedRepetitionModel.selectNew(place);
    case VocabularyFilterEnum.TROUBLE:
      return addTroubleCondition(selectTerms(place));
    case VocabularyFilterEnum.DUE_LISTEN_READ:
      return spacedRepetitionModel.selectDue(place, timing(config.spacedRepetition));
    case VocabularyFilterEnum.DUE_WRITE:
      return writingModel.selectDue(place, timing(config.writing));
    case VocabularyFilterEnum.DUE_SPEAK:
      return speakingModel.selectDue(place, timing(config.speaking));
    case VocabularyFilterEnum.MASTER_LISTEN_READ:
      return mastered("level");
    case VocabularyFilterEnum.MASTER_WRITE:
      return mastered("writingLevel");
    case VocabularyFilterEnum.MASTER_SPEAK:
      return mastered("speakingLevel");
    // The query passes through three steps, one for each level, so a term that falls short in
    // writing alone is left out.
    case VocabularyFilterEnum.MASTER_ALL:
      return mastered("level", "writingLevel", "speakingLevel");
  }
}

/**
 * For a list, the names of all conditions without repeats: [a, b] and [b, c] give [a, b, c]. If
 * none of them names a word book the result is an empty array, whereas a single condition without
 * names gives undefined.
 */
export const getCategoryNames = (condition: FilterCondition): readonly string[] | undefined =>
  isList(condition)
    ? [...new Set(condition.flatMap(({ categoryNames = [] }) => categoryNames))]
    : condition.categoryNames;

// `Array.isArray` does not narrow a readonly list.
const isList = (condition: FilterCondition): condition is readonly ListCondition[] =>
  Array.isArray(condition);
