import { readdirSync } from "node:fs";
import { lazy } from "../dictionary/lazy";
import { readTexts, type TranslatedText } from "../translation/readTexts";
import { courses, getLessons, splitRows } from "./catalogue";

const folder = "local-server/courses/content";

/** All that the courses say, in three languages: the sentences of their words, and the list beside each course. */
export const getCourseTexts = lazy((): TranslatedText[] => [
  ...courses
    .flatMap(getLessons)
    .flatMap(({ words }) => splitRows(words).map(([, en, , , , , vi, zh]) => ({ en, vi, zh }))),
  ...readdirSync(folder)
    .filter((name) => name.endsWith(".txt"))
    .flatMap((name) => readTexts(`${folder}/${name}`)),
]);
