import { ActionType } from "@/core/actions/ActionType";
import { convertToObservableNewCourse } from "@/state/content/convertToObservableNewCourse";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { isCourseFinished } from "../catalogue/getCoursePercent";

/** More than levels can lie apart. */
const FINISHED = 100;

/** What suits those who liked a course: the nearest to the learner's level first, and finished ones last. */
export async function fetchNextCourses(
  { eventBus, rootStore }: Pick<ScreenTools, "eventBus" | "rootStore">,
  id: string | number,
): Promise<ObservableNewCourse[]> {
  const { data } = await eventBus.request(ActionType.SUGGEST_NEW_COURSE__BY_ID_FETCH, { id });
  const { userStore, courseStore } = rootStore;
  const own = userStore.settings.level;
  const getDistance = (course: ObservableNewCourse): number => {
    const level = Number(course.level) || 1;
    // Of two that are as near, the harder one leads on.
    const distance = Math.abs(level - own) + (level < own ? 0.5 : 0);
    return isCourseFinished(courseStore, course) ? FINISHED + distance : distance;
  };
  return data.list
    .map((course) => convertToObservableNewCourse(course))
    .sort((one, other) => getDistance(one) - getDistance(other));
}
