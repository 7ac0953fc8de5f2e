import { escapePattern } from "@/core/text/escapePattern";

interface Piece {
  /** Where it begins in the text. */
  key: number;
  text: string;
  isMatch: boolean;
}

/** Cuts a text before and after every place that holds the wanted one, in whatever case. */
export function splitAround(text: string, wanted: string): Piece[] {
  const pattern = escapePattern(wanted);
  const parts = wanted ? text.split(new RegExp(`(${pattern})`, "giu")) : [text];
  let key = 0;
  return parts.flatMap((part, index) => {
    const piece = { key, text: part, isMatch: index % 2 === 1 };
    key += part.length;
    return part ? [piece] : [];
  });
}
