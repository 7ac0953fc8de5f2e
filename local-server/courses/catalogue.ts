import { aPlaceToLive } from "./content/aPlaceToLive";
import { aroundTown } from "./content/aroundTown";
import { betweenTheLines } from "./content/betweenTheLines";
import type { CourseContent, LessonContent, UnitContent } from "./content/CourseContent";
import { feelingWell } from "./content/feelingWell";
import { friendsAndPlans } from "./content/friendsAndPlans";
import { gettingTheJob } from "./content/gettingTheJob";
import { helloItsMe } from "./content/helloItsMe";
import { inTheNews } from "./content/inTheNews";
import { likeALocal } from "./content/likeALocal";
import { makeYourPoint } from "./content/makeYourPoint";
import { moneyMatters } from "./content/moneyMatters";
import { myDay } from "./content/myDay";
import { onTheRoad } from "./content/onTheRoad";
import { tableForTwo } from "./content/tableForTwo";
import { workingTogether } from "./content/workingTogether";

/** In the order in which they are best taken: those of one level stand together. */
export const courses: readonly CourseContent[] = [
  ...[helloItsMe, myDay, tableForTwo],
  ...[aroundTown, onTheRoad, feelingWell, friendsAndPlans],
  ...[workingTogether, aPlaceToLive, gettingTheJob],
  ...[inTheNews, moneyMatters],
  ...[likeALocal, makeYourPoint],
  betweenTheLines,
];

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

type Row = [string, string, string, string, string, string, string, string];
export const splitRows = (table: string): Row[] =>
  table
    .trim()
    .split("\n")
    .map((row) => row.split("|").map((cell) => cell.trim()) as Row);
