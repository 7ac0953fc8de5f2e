/*
 * Defines the filters for lists of terms and translates them for two uses. `toCondition` turns a
 * filter into a query condition, and `listsStatus` decides whether a term with a given status
 * still fits a list that is already loaded. Both rely on `toStatus`, so the query and the live
 * update agree on which filters stand for a status.
 */
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { KEPT_STATUSES, toStatuses } from "@/database/queries/terms";
import type { getInitialIntervals } from "@/state/set/getInitialIntervals";
import type { FilterCondition } from "../../sagas/selectByCondition";

const { ALL, NEW, TROUBLE, STARRED, DUE_LISTEN_READ, DUE_WRITE, DUE_SPEAK } = VocabularyFilterEnum;
const { MASTER_ALL, MASTER_LISTEN_READ, MASTER_WRITE, MASTER_SPEAK } = VocabularyFilterEnum;
const { ACTIVE, STARED, IGNORED, ARCHIVED, DELETED } = VocabularyStatus;

export type VocabularyFilter = VocabularyFilterEnum | VocabularyStatus;

export const statusFilters = [ACTIVE, STARED, IGNORED, ARCHIVED, DELETED] as const;
/**
 * Besides their use in the offered list, these tie a term to the active status in `listsStatus`.
 */
const UNDER_REVIEW = [NEW, TROUBLE, DUE_LISTEN_READ, DUE_WRITE, DUE_SPEAK];

/** What a list of terms can be narrowed to, in the order in which screens offer it. The status stands for `STARRED`. */
export const vocabularyFilters: readonly VocabularyFilter[] = [
  ALL,
  ...statusFilters,
  ...UNDER_REVIEW,
  MASTER_ALL,
  MASTER_LISTEN_READ,
  MASTER_WRITE,
  MASTER_SPEAK,
];

interface Place {
  setId: string;
  categoryNames?: readonly string[];
}

/**
 * Gives undefined for filters that are no status, such as `ALL` or `NEW`.
 */
export const toStatus = (filter: VocabularyFilter): VocabularyStatus | undefined =>
  filter === STARRED ? STARED : statusFilters.find((status) => status === filter);

export function toCondition(
  filter: VocabularyFilter,
  place: Place,
  intervals: ReturnType<typeof getInitialIntervals>,
): FilterCondition {
  switch (filter) {
    case ALL:
      return [{ ...place, filterBy: "All" }];
    case ACTIVE:
    case STARED:
    case STARRED:
    case IGNORED:
    case ARCHIVED:
    case DELETED:
      return [{ ...place, filterBy: "VocabularyStatus", vocabularyStatus: toStatus(filter) }];
    default: {
      // Filters that name neither writing nor speaking, `NEW` and `MASTER_WRITE` among them, take
      // the interval of spaced repetition.
      const skill =
        filter === DUE_WRITE ? "WRITING" : filter === DUE_SPEAK ? "SPEAKING" : "SPACED_REPETITION";
      return { ...place, filterBy: "Progress", filter, initialInterval: intervals[skill] };
    }
  }
}

/** Whether a term that has got this status can stay in the list. */
export function listsStatus(filter: VocabularyFilter, status: VocabularyStatus): boolean {
  // `TROUBLE` is checked as `ACTIVE`, and `IGNORED` as itself; `ALL` and the `MASTER` filters give
  // undefined and so accept the kept statuses.
  const listed = UNDER_REVIEW.some((other) => other === filter) ? ACTIVE : toStatus(filter);
  const statuses: readonly VocabularyStatus[] = listed ? toStatuses(listed) : KEPT_STATUSES;
  return statuses.includes(status);
}
