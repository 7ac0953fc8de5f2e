/** The text cut at its square brackets, in which marked parts keep theirs: "[ice] cream" gives "[ice]" and " cream". */
export function parseTextByBracket(text: string, onlyBracketed = false): string[] {
  const parts: string[] = [];
  let depth = 0;
  for (const piece of text.split(/([[\]])/)) {
    if (piece === "[") depth++;
    else if (piece === "]") depth--;
    else if (piece && depth > 0) parts.push(`[${piece}]`);
    else if (piece && !onlyBracketed) parts.push(piece);
  }
  return parts;
}
