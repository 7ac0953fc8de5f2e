import type { TranslatedText } from "../translation/readTexts";
import { ownVideos } from "./ownVideos";

/** What our videos are about, and what is said in them. */
export const getDialogueTexts = (): TranslatedText[] =>
  ownVideos.flatMap(({ title, description, lines }) => [title, description, ...lines]);
