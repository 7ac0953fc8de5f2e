import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { describeLesson, type NamedLesson } from "./describeLesson";

export function openLessonReport(
  lesson: NamedLesson,
  userStore: ObservableUserStore,
  dialogDelegate: Pick<DialogDelegate, "showReport">,
): void {
  const { courseId, unitId, lessonId, userId, email, courseName, unitName, lessonName } = describeLesson(
    lesson,
    userStore,
  );
  dialogDelegate.showReport(courseId, unitId, lessonId, userId, email, courseName, unitName, lessonName);
}
