import { cutWords } from "@/core/text/cutWords";
import { shuffle } from "@/core/utils/shuffle";

/** The words of a text in random order. */
export const shuffleText = (text: string): string[] => shuffle(cutWords(text).map(({ word }) => word));
