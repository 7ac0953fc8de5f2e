import type { TranslatedText } from "../translation/readTexts";
import { articles } from "./articles";

/** All articles, sentence by sentence. */
export const getArticleTexts = (): TranslatedText[] =>
  articles.flatMap(({ title, description, paragraphs }) => [title, description, ...paragraphs.flat()]);
