/** Spellings of the same words. A recogniser picks one, whichever the text has. */
const mapTextSpeak: readonly (readonly [string, string])[] = [
  ["okay", "ok"],
  ["mister", "mr."],
  ["mister", "mr"],
  ["missus", "mrs."],
  ["missus", "mrs"],
  ["doctor", "dr."],
  ["doctor", "dr"],
  ["percent", "%"],
  ["and", "&"],
  ["going to", "gonna"],
  ["want to", "wanna"],
  ["got to", "gotta"],
  ["because", "'cause"],
  ["television", "tv"],
  ["cannot", "can't"],
  ["colour", "color"],
  ["favourite", "favorite"],
  ["grey", "gray"],
  ["theatre", "theater"],
  ["travelling", "traveling"],
];

const find = (spelling: string) =>
  new RegExp(`(?<!\\p{L})${spelling.replaceAll(".", "\\.")}(?!\\p{L})`, "giu");

/** What was heard, in the spelling of the expected text. */
export function unifySpellings(expected: string, heard: string): string {
  const pairs = mapTextSpeak.flatMap(([first, second]) => [
    [first, second] as const,
    [second, first] as const,
  ]);
  return pairs.reduce((text, [written, recognised]) => {
    if (!find(written).test(expected) || find(recognised).test(expected)) return text;
    return text.replace(find(recognised), ` ${written} `).replace(/\s+/g, " ").trim();
  }, heard);
}
