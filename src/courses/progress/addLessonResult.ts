import { isRecord } from "@/core/utils/isRecord";
import type { CourseProgressRecord, LessonProgress, UnitProgress } from "@/state/course/CourseProgressRecord";

/** How far the learner has come in one lesson. */
export interface CourseLessonResult {
  unitId: string | number;
  lessonId: string | number;
  /** The lesson's questions in the order in which they were played. */
  array: LessonProgress["questionArray"];
  /** How many of them are passed. */
  index: number;
  processIndex: number;
  point: number;
  bonus?: number;
  openQuestion?: LessonProgress["openQuestion"];
  grades?: LessonProgress["grades"];
  isFinish: boolean;
  /** The final score, and 0 for a lesson that was left before its end. */
  percent: number;
  totalLesson: number;
}

export function getOrAddUnit(record: CourseProgressRecord, unitId: string | number): UnitProgress {
  const stored = record[unitId];
  const unit = isRecord(stored) ? (stored as unknown as UnitProgress) : createUnit();
  unit.lessonProgress ??= {};
  record[unitId] = unit;
  return unit;
}

const createUnit = (): UnitProgress => ({ isFinish: false, point: 0, isStart: true, lessonProgress: {} });

/** Changes the record. The furthest play and the best score stay. */
export function addLessonResult(record: CourseProgressRecord, result: CourseLessonResult): void {
  const { array, index, processIndex, point, bonus, isFinish, percent, totalLesson } = result;
  const { openQuestion, grades } = result;
  const { lessonProgress } = getOrAddUnit(record, result.unitId);
  const questionArray = array.map(({ id }) => ({ id }));
  const lesson = lessonProgress[result.lessonId];
  if (lesson) {
    lesson.isFinish ||= isFinish;
    lesson.questionArray = questionArray;
    // Entries of older versions may lack either value.
    if ((lesson.currentIndex ?? -1) < index)
      Object.assign(lesson, { currentIndex: index, processIndex, point, bonus });
    if (lesson.currentIndex === index) Object.assign(lesson, { openQuestion, grades });
    if ((lesson.percent ?? -1) < percent) lesson.percent = percent;
  } else {
    const start = { isFinish, point, bonus, openQuestion, grades, isStart: true, questionArray };
    lessonProgress[result.lessonId] = { ...start, currentIndex: index, processIndex, percent };
  }
  Object.assign(record, { lastestUpdate: new Date().toISOString(), totalLesson });
}
