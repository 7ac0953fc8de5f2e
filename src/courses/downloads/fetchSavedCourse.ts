import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { SavedCourse } from "@/state/course/CourseData";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { parseDownloadedIds } from "./DownloadedIds";

/** Reads what the learner has downloaded, as the screens show it offline. */
export async function fetchSavedCourse(
  eventBus: EventBus,
  userStore: ObservableUserStore,
): Promise<SavedCourse> {
  const { course = {}, unit, lesson } = parseDownloadedIds(userStore.settings.userCourseDownloaded);
  const request = { ids: Object.keys(course), unit, lesson };
  return (await eventBus.request(ActionType.NEW_COURSE_OFFLINE__BY_IDS_FETCH, request)).courseSaved;
}
