const CHARACTERS_PER_LINE = 26;
const MOST = 12;

/** The height for a text: a browser's input of several lines doesn't grow by itself. */
export function countLines(text: string, least: number): number {
  const lines = text
    .split("\n")
    .reduce((sum, line) => sum + Math.max(Math.ceil(line.length / CHARACTERS_PER_LINE), 1), 0);
  return Math.min(Math.max(lines, least), MOST);
}
