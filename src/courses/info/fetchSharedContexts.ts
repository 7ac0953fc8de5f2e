import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { CourseContext } from "../records/CourseContext";

/** The words that a course keeps for all its lessons. None when they cannot be had: most lessons know their own. */
export async function fetchSharedContexts(eventBus: EventBus, pathContext: string): Promise<CourseContext[]> {
  try {
    const { data } = await eventBus.request(ActionType.NEW_COURSE_CONTEXTS__BY_ID_FETCH, { pathContext });
    return Array.isArray(data) ? data : [];
  } catch {
    return [];
  }
}
