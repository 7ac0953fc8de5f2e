import type { WordCutter } from "./types";

let segmenter: Intl.Segmenter | undefined;

export const wordCutter: WordCutter = {
  cut(run) {
    // Firefox has had it only since the spring of 2024.
    if (!Intl.Segmenter) return undefined;
    // Which language it is makes no difference: the letters tell which dictionary to take.
    segmenter ??= new Intl.Segmenter(undefined, { granularity: "word" });
    return Array.from(segmenter.segment(run), ({ segment }) => segment);
  },
};

export const WordCutterPage = () => null;
