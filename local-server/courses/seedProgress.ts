/*
 * Gives the sample account some progress to show, saved through the same storeProgress that the
 * route uses. It looks the account up by email, so the account must be created first.
 */
import type { CourseProgressRecord, LessonProgress, UnitProgress } from "@/state/course/CourseProgressRecord";
import type { ServerContext } from "../ServerContext";
import { sampleAccount } from "../sampleAccount";
import { getLessonId, getUnitId } from "./catalogue";
import { tableForTwo } from "./content/tableForTwo";
import { storeProgress } from "./storeProgress";

/** The sample account has finished the first lesson of a course. */
export function seedProgress(context: ServerContext): void {
  const account = context.accounts.findByEmail(sampleAccount.email);
  const unit = tableForTwo.groups[0]?.units[0];
  const lesson = unit?.lessons[0];
  // Nothing is stored without the account or a first lesson. Finding the lesson also proves that
  // its unit exists, which getUnitId needs below.
  if (!account || !lesson) return;
  const lessonProgress: LessonProgress = {
    isStart: true,
    isFinish: true,
    point: 450,
    percent: 90,
    questionArray: [],
    currentIndex: 0,
  };
  const unitProgress: UnitProgress = {
    isStart: true,
    isFinish: false,
    point: lessonProgress.point,
    lessonProgress: { [getLessonId(tableForTwo, lesson)]: lessonProgress },
  };
  // The unit's id stands as a key beside the facts about the course.
  const record: CourseProgressRecord = {
    lastestUpdate: new Date(context.now()).toISOString(),
    courseTime: 240,
    [getUnitId(tableForTwo, unit)]: unitProgress,
  };
  storeProgress(context, account.id, String(tableForTwo.id), record);
}
