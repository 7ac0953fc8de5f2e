import { ActionType } from "@/core/actions/ActionType";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import type { EventBus } from "@/core/events/EventBus";

interface Place {
  /** Absent: all sets. */
  setId?: string;
  /** Absent: all word books. */
  categoryNames?: readonly string[];
}

/** The terms of a place with their statuses, but for those that have been deleted. */
export async function fetchKeptTerms(eventBus: EventBus, place: Place) {
  const { states } = await eventBus.request(ActionType.VOCABULARY__FETCH_STATES, {
    filterCondition: [{ ...place, filterBy: "All" }],
    sortType: VocabularySortType.UNSORTED,
  });
  return states;
}
