/*
 * Turns what a screen knows of its lesson into one flat record and hands it to the report light
 * box. The ids and names come from the lesson, the user's id and email from the user store.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { LessonRating } from "../rating/GoogleSheetAdapter";

/** What a screen knows of its lesson. */
interface NamedLesson {
  courseId?: string | number;
  unitId?: string | number;
  idLesson?: string | number;
  courseName?: string;
  unitName?: string;
  lessonName?: string;
}

/** Who says something about which lesson, as the course's authors read it. */
export function describeLesson(lesson: NamedLesson, userStore: ObservableUserStore) {
  // The defaults catch undefined, so a missing id ends as "" and not as the text "undefined" after
  // String below.
  const {
    courseId = "",
    unitId = "",
    idLesson = "",
    courseName = "",
    unitName = "",
    lessonName = "",
  } = lesson;
  const { userId, email } = userStore.existingCurrentUser;
  // Ids may be numbers or strings; 12 and "12" both leave as "12", and idLesson leaves as
  // lessonId.
  const ids = { courseId: String(courseId), unitId: String(unitId), lessonId: String(idLesson) };
  return { ...ids, userId, email, courseName, unitName, lessonName } satisfies Omit<
    LessonRating,
    "numberRate"
  >;
}

export function openLessonReport(
  lesson: NamedLesson,
  { navigatorDelegate, rootStore }: Pick<ScreenTools, "navigatorDelegate" | "rootStore">,
): void {
  const reported = describeLesson(lesson, rootStore.userStore);
  navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_REPORT_LESSON, reported);
}
