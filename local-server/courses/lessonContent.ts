import { createHash } from "node:crypto";
import { lazy } from "../dictionary/lazy";
import { getPronunciations } from "../dictionary/pronunciation";
import { getPictureOf } from "../pictures/pictures";
import { courses, getLessonId, getLessons, getUnits, splitRows } from "./catalogue";
import type { CourseContent, GroupContent, LessonContent } from "./content/CourseContent";
import { getCourseTexts } from "./courseTexts";
import { createQuestions } from "./createQuestions";
import { getRecordingPath } from "./getRecordingPath";
import type { Context, Question } from "./Question";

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
      audio: `${origin}/media/${getRecordingPath(wordP)}`,
    };
  });
}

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
export const getVersion = lazy(() =>
  createHash("sha256")
    .update(JSON.stringify([courses, getCourseTexts()]))
    .digest("hex")
    .slice(0, 12),
);
