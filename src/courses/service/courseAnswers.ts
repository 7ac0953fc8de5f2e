import { z } from "zod";
import { dispensable, entriesOf, rowsOf } from "@/core/validator/answerRules";
import { anyList, anyRecord, anyText, boolean, list, number, text } from "@/core/validator/rules";
import type { CourseData } from "@/state/course/CourseData";

const PLACE = "Course service";

const someText = dispensable(anyText);
const someNumber = dispensable(number);
const someFlag = dispensable(boolean);
const anyId = z.union([z.number(), text]);

// A group is known by its position, so one that is wrong keeps its place.
const group = z
  .looseObject({
    title: anyText.catch(""),
    image: someText,
    unitsOrder: dispensable(entriesOf(number, PLACE)),
    isShortcut: someFlag,
    shortcuts: dispensable(anyList),
  })
  .catch({ title: "" });

const course = z.looseObject({
  id: number,
  identify: dispensable(anyId),
  title: anyText,
  description: someText,
  image: someText,
  background: someText,
  groups: dispensable(list(group)),
  outcome: someText,
  outcome_vi: someText,
  level: dispensable(anyId.transform(String)),
  englishLevel: someText,
  numLesson: someNumber,
  relation_url: someText,
  pathContext: someText,
  lessonPercent: someNumber,
  levelPass: someNumber,
});

const word = z.looseObject({
  id: anyId,
  wordP: anyText,
  def: someText,
  trans: dispensable(entriesOf(z.looseObject({ lang: z.looseObject({ value: text }), def: anyText }), PLACE)),
  context: someText,
  pronun: someText,
  image: someText,
  audio: someText,
});

const words = dispensable(entriesOf(word, PLACE));

const lesson = z.looseObject({
  id: number,
  name: anyText.catch(""),
  path: anyText.catch(""),
  context: someText,
  contexts: words,
  hideIds: someText,
});

const unit = z
  .looseObject({
    id: number,
    title: anyText.catch(""),
    oriTitle: someText,
    image: someText,
    practiceVideo: someText,
    lessonList: entriesOf(lesson, PLACE).catch([]),
    lessonOrder: dispensable(entriesOf(number, PLACE)),
  })
  .transform((unit) => ({ ...unit, lessonOrder: unit.lessonOrder ?? unit.lessonList.map(({ id }) => id) }));

// What else a question holds depends on its kind, and is read by the player.
const questions = rowsOf(z.looseObject({ id: anyId, game: anyText }), PLACE);

/** What the course service's answers must be. */
export const courseAnswers = {
  course,
  courses: z
    .looseObject({ list: anyList, total: z.unknown().optional() })
    .transform((page) => ({ ...page, rowCount: page.list.length }))
    .pipe(z.looseObject({ list: rowsOf(course, PLACE), total: someNumber, rowCount: z.number() })),
  courseIds: rowsOf(anyId, PLACE),
  tags: rowsOf(text, PLACE),
  /** The file with a course's units and lessons. */
  content: z.looseObject({ course, units: rowsOf(unit, PLACE).default([]) }),
  words: rowsOf(word, PLACE),
  lesson: z.looseObject({ questions, contexts: words, context: someText, hideIds: someText }),
  shortCut: z.looseObject({ questions, title: someText, image: someText }),
  page: z.union([text, anyRecord]),
  allProgress: rowsOf(z.looseObject({ courseId: anyId.transform(String), unitProgress: anyRecord }), PLACE),
  summary: z.looseObject({
    sortedCourse: rowsOf(z.looseObject({ courseId: anyId }), PLACE).optional(),
  }),
};

/** Makes a course of a data file, or fails. What its units lack is empty, so that nobody has to ask. */
export function formatDataCourse(file: unknown): CourseData {
  const { course, units } = courseAnswers.content.parse(file);
  return { course, units };
}
