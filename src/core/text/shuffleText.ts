import { shuffle } from "../utils/shuffle";
import { cutWords } from "./cutWords";

/** The words of a text in random order. */
export const shuffleText = (text: string): string[] => shuffle(cutWords(text).map(({ word }) => word));
