import { cutWords } from "@/core/text/cutWords";
import { shuffleApart } from "@/core/utils/shuffleApart";

/** The words of a text in another order. */
export const shuffleText = (text: string): string[] => shuffleApart(cutWords(text).map(({ word }) => word));
