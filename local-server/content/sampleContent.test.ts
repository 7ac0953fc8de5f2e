import { existsSync } from "node:fs";
import { courses, getLessons, getUnits, splitRows } from "../courses/catalogue";
import { getQuestions } from "../courses/lessonContent";
import { createCourseSets } from "../library/courseSets";
import { drawingNames, publicSets } from "../library/publicSets";
import { articles } from "../news/articles";
import { getPictureOf } from "../pictures/pictures";
import { ownVideos } from "../video/ownVideos";

const lessons = courses.flatMap(getLessons);
const sets = [...publicSets, ...createCourseSets()];
const findRepeated = (values: readonly (number | string)[]) =>
  values.filter((value, index) => values.indexOf(value) !== index);

test("nothing has the id of something else", () => {
  for (const list of [courses, articles, ownVideos, sets])
    expect(findRepeated(list.map(({ id }) => id))).toEqual([]);
});

test("every picture that is named exists", () => {
  const scenes = [
    ...courses.flatMap((course) => [course, ...course.groups, ...getUnits(course)]),
    ...articles.map(({ picture }) => picture),
    ...ownVideos,
  ].flatMap((item) => ("scene" in item ? item.scene : []));
  const isThere = (scene: string) => existsSync(`local-server/media/scenes/${scene}.jpg`);
  expect([...new Set(scenes)].filter((scene) => !isThere(scene))).toEqual([]);
  const drawings = [
    ...lessons.flatMap(({ words }) => splitRows(words).map((row) => row[5])),
    ...articles.map(({ picture }) => ("drawing" in picture ? picture.drawing : "")),
    ...sets.map(({ picture }) => picture),
    ...Object.values(drawingNames),
  ];
  expect(drawings.filter((name) => name && !getPictureOf(name, ""))).toEqual([]);
});

test.each(lessons.map((lesson) => [lesson.name, lesson] as const))(
  "the lesson %s can be answered",
  (_, { words, quiz, poll, videoId }) => {
    const rows = splitRows(words);
    for (const [word, sentence, ...rest] of rows) {
      // Exactly one place is left open, and it is the only one to fill.
      expect(sentence.split(new RegExp(`\\b${word}\\b`))).toHaveLength(2);
      expect([word, rest.length, rest.filter((cell, index) => !cell && index !== 3)]).toEqual([word, 6, []]);
    }
    expect(findRepeated(rows.flatMap(([word, , meaning]) => [word, meaning]))).toEqual([]);
    expect(findRepeated(rows.flatMap((row) => row.slice(3, 5)))).toEqual([]);
    expect(
      findRepeated([...(quiz?.answers ?? []).map(({ text }) => text), ...(poll?.answers ?? [])]),
    ).toEqual([]);
    if (quiz) expect(quiz.answers.filter(({ isCorrect }) => isCorrect)).toHaveLength(1);
    if (videoId) expect(ownVideos.map(({ id }) => id)).toContain(videoId);
  },
);

test("every question of a lesson has its translations", () => {
  const questions = courses.flatMap((course) =>
    getLessons(course).flatMap((lesson) => getQuestions(course, lesson, "")),
  );
  const asking = questions.filter(({ question, context }) => question || context);
  expect(asking.filter(({ questionLang }) => questionLang.length !== 2).map(({ id }) => id)).toEqual([]);
});

test("articles have a level or none, and videos have clips that cover all that is said", () => {
  for (const { id, categories, paragraphs } of articles)
    expect([id, categories.length > 0, paragraphs.every(({ length }) => length > 0)]).toEqual([
      id,
      true,
      true,
    ]);
  for (const { id, lines, clips, topics, parts } of ownVideos) {
    expect([id, topics.filter(Number.isNaN)]).toEqual([id, []]);
    if (!parts) expect(clips.flatMap((clip) => lines.slice(...clip.lines))).toEqual(lines);
  }
});
