import { createHash } from "node:crypto";
import { getPronunciations } from "../dictionary/pronunciation";
import { getPictureOf } from "../pictures/pictures";
import type { CourseContent, GroupContent, LessonContent, UnitContent } from "./content/CourseContent";
import { onTheRoad } from "./content/onTheRoad";
import { tableForTwo } from "./content/tableForTwo";
import { workingTogether } from "./content/workingTogether";
import { createQuestions } from "./createQuestions";
import type { Context, Question } from "./Question";

export const courses: readonly CourseContent[] = [tableForTwo, onTheRoad, workingTogether];

export const getUnits = (course: CourseContent): UnitContent[] => course.groups.flatMap(({ units }) => units);
export const getLessons = (course: CourseContent): LessonContent[] =>
  getUnits(course).flatMap(({ lessons }) => lessons);

// Ids follow the place in the course: 101 has the lessons 10101, 10102 ... and their words 1010101 ...
export const getLessonId = (course: CourseContent, lesson: LessonContent): number =>
  course.id * 100 + getLessons(course).indexOf(lesson) + 1;
export const getUnitId = (course: CourseContent, unit: UnitContent): number =>
  course.id * 10 + getUnits(course).indexOf(unit) + 1;

export function findLesson(lessonId: number): { course: CourseContent; lesson: LessonContent } | undefined {
  const course = courses.find(({ id }) => id === Math.floor(lessonId / 100));
  const lesson = course && getLessons(course)[(lessonId % 100) - 1];
  return lesson && { course, lesson };
}

export function getContexts(course: CourseContent, lesson: LessonContent, origin: string): Context[] {
  return splitRows(lesson.words).map(([wordP, context, def, vi, zh, shown], index) => {
    return {
      id: getLessonId(course, lesson) * 100 + index + 1,
      wordP,
      def,
      trans: [
        { lang: { value: "vi" }, def: vi },
        { lang: { value: "zh" }, def: zh },
      ],
      hidden: false,
      context,
      pronun: getPronunciations(wordP)[0] ?? "",
      image: shown ? getPictureOf(shown, origin) : "",
    };
  });
}

type Row = [string, string, string, string, string, string];
export const splitRows = (table: string): Row[] =>
  table
    .trim()
    .split("\n")
    .map((row) => row.split("|").map((cell) => cell.trim()) as Row);

export function getQuestions(course: CourseContent, lesson: LessonContent, origin: string): Question[] {
  return createQuestions({
    id: getLessonId(course, lesson),
    position: getLessons(course).indexOf(lesson),
    content: lesson,
    contexts: getContexts(course, lesson, origin),
    origin,
  });
}

/**
 * The test that lets learners skip a group. The last group's is the final exam, which asks about the whole course.
 * It shows nothing to learn, so only the questions about single words remain.
 */
export function getShortCut(course: CourseContent, group: GroupContent, origin: string): Question[] {
  if (!group.hasShortCut) return [];
  const units = group === course.groups.at(-1) ? getUnits(course) : group.units;
  return units
    .flatMap(({ lessons }) => lessons)
    .flatMap((lesson) => getQuestions(course, lesson, origin))
    .filter(({ contextId }) => contextId !== undefined);
}

/** Changes with the content: phones keep what they loaded until it does. */
export const getVersion = (course: CourseContent): string =>
  createHash("sha256").update(JSON.stringify(course)).digest("hex").slice(0, 12);
