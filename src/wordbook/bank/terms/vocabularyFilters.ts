/*
 * Defines the filters for term lists and translates them in two directions. `toConditions` turns a
 * filter and a place into query conditions, while `listsStatus` tells whether a term still belongs
 * after its status has changed. A change to a filter's meaning therefore has to be made in both.
 */
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { toStatuses } from "@/database/queries/terms";
import type { ListCondition } from "../../sagas/selectByCondition";

/** What a list of terms can be narrowed to, in the order in which screens offer it. */
export const vocabularyFilters = [
  VocabularyStatus.ACTIVE,
  VocabularyFilterEnum.DUE_LISTEN_READ,
  VocabularyStatus.STARED,
  VocabularyFilterEnum.MASTER_ALL,
  VocabularyStatus.IGNORED,
  VocabularyStatus.ARCHIVED,
  VocabularyStatus.DELETED,
  VocabularyFilterEnum.ALL,
] as const;

/**
 * Derived from the array, so an entry added there becomes part of the type.
 */
export type VocabularyFilter = (typeof vocabularyFilters)[number];

interface Place {
  setId: string;
  categoryNames?: readonly string[];
}

export function toConditions(
  filter: VocabularyFilter,
  place: Place,
  initialInterval: number,
): ListCondition[] {
  // Each condition repeats the place, so the set and categories limit all of them.
  switch (filter) {
    case VocabularyFilterEnum.ALL:
      return [{ ...place, filterBy: "All" }];
    case VocabularyFilterEnum.DUE_LISTEN_READ:
      // Due terms need two conditions, the active status and the due type. Only the latter uses
      // `initialInterval`.
      return [
        { ...place, filterBy: "VocabularyStatus", vocabularyStatus: VocabularyStatus.ACTIVE },
        { ...place, filterBy: "VocabularyDueType", initialInterval },
      ];
    default:
      return [{ ...place, filterBy: "VocabularyStatus", vocabularyStatus: filter }];
  }
}

/** Whether a term that has got this status can stay in the list. */
export function listsStatus(filter: VocabularyFilter, status: VocabularyStatus): boolean {
  switch (filter) {
    case VocabularyFilterEnum.ALL:
    case VocabularyFilterEnum.MASTER_ALL:
      // Archived and ignored terms stay in these lists; a deleted one leaves.
      return status !== VocabularyStatus.DELETED;
    case VocabularyFilterEnum.DUE_LISTEN_READ:
      return toStatuses().includes(status);
    default:
      return toStatuses(filter).includes(status);
  }
}
