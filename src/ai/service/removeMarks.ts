const FENCE = /^\s*(`{3,}|~{3,})[^`]*$/;
/** Under a heading, between two parts, or between the head of a table and its rows. Underscores are a gap to fill. */
const RULE = /^(?:[\s|:=-]*(?:---|===)[\s|:=-]*|\s*\*{3,}\s*)$/;
const HEADING = /^\s{0,3}#{1,6}\s+(.*?)(?:\s+#+)?\s*$/;
/** An escaped character, or a piece of code. */
const LITERAL = /\\([!-/:-@[-`{-~])|(?<!`)(`+)(?!`)(.*?[^`])\2(?!`)/g;
const LINK = /!?\[([^\]]*)\]\((?:https?:\/\/|mailto:|www\.)(?:\([^()]*\)|[^()])*\)/g;
const BOLD = /\*\*(?![\s*])(.+?)(?<!\s)\*\*/g;
/** Not the signs of `a*b*c`. */
const ITALICS = /(?<![\w*])\*(?![\s*])([^*]+)(?<!\s)\*(?!\*)/g;
/** Around a word or a whole sentence only: anywhere else they stand for missing letters. */
const UNDERSCORED =
  /(?<![\p{L}\p{N}_])(__?)(\p{L}(?:[^\s_]*(?<=[\p{L}\p{N}])|[^_]*[.,!?]))\1(?![\p{L}\p{N}_])/gu;
/** Several words, where nothing else touches the marks. */
const UNDERSCORED_WORDS = /(?<!\S)(__?)(\p{L}[^_]*[^\s_])\1(?!\S)/gu;
/** Models put it into the cells of tables. */
const LINE_BREAK = /\s*<br\s*\/?>\s*/gi;

/** Takes the marks of Markdown out of what the AI writes. Lists, gaps, brackets and code stay as they are written. */
export function removeMarks(answer: string): string {
  const lines: string[] = [];
  let fence = "";
  for (const line of answer.split("\n")) {
    const mark = FENCE.exec(line)?.[1];
    if (mark && (!fence || (mark.startsWith(fence) && mark === line.trim()))) fence = fence ? "" : mark;
    else if (fence) lines.push(line);
    else if (!RULE.test(line)) lines.push(cleanLine(line));
    // The gap above it is enough.
    else if (lines.at(-1)?.trim() === "") lines.pop();
  }
  return lines.join("\n").trim() || answer.trim();
}

const cleanLine = (line: string): string =>
  line
    .replace(HEADING, "$1")
    .replace(LITERAL, (_, escaped = "", _quotes, code = "") => hideMarks(escaped + code))
    .replace(LINK, "$1")
    .replace(BOLD, "$1")
    .replace(ITALICS, "$1")
    .replace(UNDERSCORED, "$2")
    .replace(UNDERSCORED_WORDS, "$2")
    .replace(LINE_BREAK, " ")
    .replace(/[\uE021-\uE07E]/g, (hidden) => String.fromCharCode(hidden.charCodeAt(0) - HIDDEN));

/** Where Unicode has no characters of its own. */
const HIDDEN = 0xe000;

const hideMarks = (text: string): string =>
  text.replace(/[*_[\]<]/g, (mark) => String.fromCharCode(mark.charCodeAt(0) + HIDDEN));
