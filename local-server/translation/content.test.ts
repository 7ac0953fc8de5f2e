/*
 * Checks that the English content of courses, articles, videos, word books and the assistant can
 * be translated into Vietnamese and Chinese. Each entry of `content` is a function that gathers
 * the texts of one area, and the test at the end runs over all areas by name. Entries may return
 * undefined or repeated texts, as the test sorts those out.
 */
import { toPlainText } from "@/courses/player/rich/toPlainText";
import { answerTexts } from "../ai/answerTexts";
import { getPromptChats } from "../ai/promptChats";
import { courses, getLessons, getUnits } from "../courses/catalogue";
import { getQuestions } from "../courses/lessonContent";
import type { ChatTurn, Choice } from "../courses/Question";
import { publicSets } from "../library/publicSets";
import { articles } from "../news/articles";
import { sampleWords } from "../sync/sampleWords";
import { ownVideos } from "../video/ownVideos";
import { translateText } from "./translateText";

/** What learners read there, and can ask to have translated. */
const content: Record<string, () => (string | undefined)[]> = {
  // Pages are split into lines, and each line has to have a translation by itself. Rich text is
  // made plain first.
  courses: () =>
    courses.flatMap((course) => [
      course.title,
      course.description,
      ...course.outcome,
      ...[...course.groups, ...getUnits(course)].map(({ title }) => title),
      ...getLessons(course).flatMap((lesson) => [
        lesson.name,
        ...(lesson.page ? toPlainText(lesson.page).split("\n") : []),
        ...getQuestions(course, lesson, "").flatMap(
          ({ instruction, question, context, answers, chatbot }) => [
            instruction,
            // The sentence behind a gap stands in the context.
            question.includes("__") ? "" : toPlainText(question),
            context,
            ...((answers ?? []) as Choice[]).flatMap(({ text, explain = "" }) =>
              [text, explain].map(toPlainText),
            ),
            ...((chatbot ?? []) as ChatTurn[]).flatMap(({ instruction, question, answer }) => [
              instruction,
              question,
              answer,
            ]),
          ],
        ),
      ]),
    ]),
  // The sentences of a paragraph are joined by spaces, so a paragraph is asked for as one text.
  articles: () =>
    articles.flatMap(({ title, description, paragraphs }) => [
      title.en,
      description.en,
      ...paragraphs.map((sentences) => sentences.map(({ en }) => en).join(" ")),
    ]),
  videos: () =>
    ownVideos.flatMap(({ title, description, lines }) => [title, description, ...lines].map(({ en }) => en)),
  "word books": () => [
    ...publicSets.flatMap(({ title, subtitle, terms }) => [
      title,
      subtitle,
      ...terms.map(({ meaning }) => meaning),
    ]),
    ...Object.values(sampleWords).flatMap((words) => words.map((word) => word[4])),
  ],
  assistant: () => [
    ...Object.values(answerTexts).map(({ en }) => en),
    ...getPromptChats(false).map(({ prompt }) => prompt),
  ],
};

// Only the names are listed up front; the texts are gathered when the test of their area runs.
test.each(Object.keys(content))(
  "everything in the %s has a translation into both languages",
  async (name) => {
    // Drops repeats, missing texts and those without a single letter, such as "7:30", which need
    // no translation.
    const texts = [...new Set(content[name]?.())].filter((text): text is string => /\p{L}/u.test(text ?? ""));
    // An area that yields next to nothing would pass without having checked anything.
    expect(texts.length).toBeGreaterThan(10);
    // Misses are collected with their language, so that one run shows the whole list and doesn't
    // stop at the first.
    const missing: string[] = [];
    for (const text of texts)
      for (const to of ["vi", "zh"])
        if (!(await translateText(text, "en", to))) missing.push(`${to}: ${text}`);
    expect(missing).toEqual([]);
  },
);
