/*
 * Supplies the exercises of a word lesson as fixed data: each entry has a word, a sentence that
 * uses it, and pictures to choose from, one of them named like the word.
 */
import type { scenes } from "@/core/theme/Images";

/**
 * Ties every choice to a key of `scenes`, so that a misspelt picture name does not compile.
 */
type Scene = keyof typeof scenes;

/** Pictures need no translation, so that this lesson suits everybody. */
export const LESSON_WORDS: readonly { word: string; sentence: string; choices: readonly Scene[] }[] = [
  { word: "train", sentence: "The train leaves at noon.", choices: ["balloon", "train", "tea", "whale"] },
  { word: "whale", sentence: "I can see a whale!", choices: ["whale", "bicycle", "noodles", "plane"] },
  {
    word: "bicycle",
    sentence: "She rides her bicycle to work.",
    choices: ["books", "tea", "lighthouse", "bicycle"],
  },
];
