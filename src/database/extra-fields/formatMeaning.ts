/** The text of a definition with its fields spaced alike, whichever app or page wrote it. */
export function formatMeaning(meaning: string, keepAsIs = false): string {
  if (keepAsIs) return meaning;
  return (
    meaning
      .trim()
      // Behind a field, but not behind the marked words of a sentence that stands in one.
      .replace(/(\[(?:[^[\]]|\[[^[\]]*\])*\]) */g, "$1")
      .replace(/\n\s+\[/g, "\n[")
      // Dictionaries give the part of speech in brackets of its own: "[pos: [adj]]".
      .replace(
        /\[pos:([^\]\n]*\[[^\]\n]*)\n?\](?=\])/g,
        (_, value: string) => `[pos:${value.replace(/[[\\]/g, "")}`,
      )
  );
}
