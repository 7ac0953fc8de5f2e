import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { SavedCourse } from "@/state/course/CourseData";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";

/** The ids of what the learner has downloaded, as the user's settings keep them. */
export type DownloadedIds = Partial<Record<"course" | "unit" | "lesson", Record<string, boolean>>>;

/** A damaged row counts as none. */
export function parseDownloadedIds(stored: unknown): DownloadedIds {
  try {
    const parsed = typeof stored === "string" ? JSON.parse(stored) : stored;
    return typeof parsed === "object" && parsed !== null ? parsed : {};
  } catch {
    return {};
  }
}

/** Reads what the learner has downloaded, as the screens show it offline. */
export async function fetchSavedCourse(
  eventBus: EventBus,
  userStore: ObservableUserStore,
): Promise<SavedCourse> {
  const { course = {}, unit, lesson } = parseDownloadedIds(userStore.settings.userCourseDownloaded);
  const request = { ids: Object.keys(course), unit, lesson };
  return (await eventBus.request(ActionType.NEW_COURSE_OFFLINE__BY_IDS_FETCH, request)).courseSaved;
}
