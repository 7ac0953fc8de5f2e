/** A field or any other pair of brackets; the marks of a sentence may stand in it. */
const BRACKETS = String.raw`\[(?:[^[\]]|\[[^[\]]*\])*\]`;
const IN_FRONT = new RegExp(`^(?:${BRACKETS} *)+`);
const GAP = new RegExp(`(${BRACKETS}) +`, "g");

/** The text of a definition with its fields spaced alike, whichever app or page wrote it. Its plain text stays. */
export function formatMeaning(meaning: string, keepAsIs = false): string {
  if (keepAsIs) return meaning;
  return (
    meaning
      .trim()
      // "[n] a dog", but not "to give [sb] a hand".
      .replace(IN_FRONT, (fields) => fields.replace(GAP, "$1"))
      .replace(/\n\s+(?=\[\w+:)/g, "\n")
      // Dictionaries give the part of speech in brackets of its own: "[pos: [adj]]".
      .replace(
        /\[pos:([^\]\n]*\[[^\]\n]*)\n?\](?=\])/g,
        (_, value: string) => `[pos:${value.replace(/[[\\]/g, "")}`,
      )
  );
}
