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
  processTotal?: number;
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
  const { array, index, processIndex, processTotal, point, bonus, isFinish, percent, totalLesson } = result;
  const { openQuestion, grades } = result;
  const { lessonProgress } = getOrAddUnit(record, result.unitId);
  const questionArray = array.map(({ id }) => ({ id }));
  const left = { questionArray, processTotal, openQuestion, grades };
  const play = { ...left, currentIndex: index, processIndex, point, bonus };
  const lesson = lessonProgress[result.lessonId];
  if (lesson) {
    lesson.isFinish ||= isFinish;
    // A position counts in the questions of its own play. Entries of older versions may lack one.
    if ((lesson.currentIndex ?? -1) < index) Object.assign(lesson, play);
    else if (lesson.currentIndex === index && hasPassedSame(lesson.questionArray, questionArray, index))
      Object.assign(lesson, left);
    if ((lesson.percent ?? -1) < percent) lesson.percent = percent;
  } else lessonProgress[result.lessonId] = { isFinish, isStart: true, percent, ...play };
  Object.assign(record, { lastestUpdate: new Date().toISOString(), totalLesson });
}

type Questions = LessonProgress["questionArray"];

const hasPassedSame = (stored: Questions = [], played: Questions, count: number): boolean =>
  played.slice(0, count).every(({ id }, index) => String(id) === String(stored[index]?.id));
