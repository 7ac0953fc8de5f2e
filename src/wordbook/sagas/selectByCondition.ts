import type { Config } from "@/core/config/config";
import { VocabularyDueType } from "@/core/enums/VocabularyDueType";
import type { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { SagaServices } from "@/core/saga/SagaServices";
import { addTextCondition, selectTerms, type TermQuery, toStatuses } from "@/database/queries/terms";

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
export interface ListCondition extends Place {
  filterBy: "VocabularyStatus" | "All" | "VocabularyDueType";
  vocabularyStatus?: VocabularyStatus | VocabularyFilterEnum.MASTER_ALL;
  initialInterval?: number;
}

/** Which terms a screen lists or changes. */
export type FilterCondition = StatusCondition | DueCondition | readonly ListCondition[];

interface Narrowing {
  textSearch?: string;
  ids?: readonly string[];
  withMarkers?: boolean;
}

export function selectByCondition(
  condition: FilterCondition,
  { textSearch = "", ids = [], withMarkers }: Narrowing,
  { spacedRepetitionModel, writingModel }: SagaServices["models"],
  config: Config,
): TermQuery {
  const writingLevel = config.writing.maxLevel;
  if (isList(condition)) {
    const interval = condition.findLast(({ filterBy }) => filterBy === "VocabularyDueType")?.initialInterval;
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
  const select = () => {
    if (condition.filterBy === "VocabularyStatus")
      return selectTerms({ ...place, statuses: toStatuses(condition.vocabularyStatus) });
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
  return textSearch ? addTextCondition(select(), textSearch) : select();
}

export const getCategoryNames = (condition: FilterCondition): readonly string[] | undefined =>
  isList(condition)
    ? [...new Set(condition.flatMap(({ categoryNames = [] }) => categoryNames))]
    : condition.categoryNames;

// `Array.isArray` does not narrow a readonly list.
const isList = (condition: FilterCondition): condition is readonly ListCondition[] =>
  Array.isArray(condition);
