import { cutWords } from "./cutWords";
import { formatSpecialCharacter } from "./formatSpecialCharacter";

interface ClipboardToken {
  dID: string;
  word: string;
  _id: string;
}

const MAX_CACHED = 500;
const cache = new Map<string, string[]>();

/** Words of scripts without spaces are set apart, so that all texts can be split alike. */
function spaceWords(text: string, languageCode: string): string {
  let spaced = "";
  let end = 0;
  for (const { word, index } of cutWords(text, languageCode)) {
    spaced += text.slice(end, index) + (index > 0 && index === end ? " " : "") + word;
    end = index + word.length;
  }
  return spaced + text.slice(end);
}

function getTokens(text: string, languageCode: string): string[] {
  const key = `${languageCode}:${text}`;
  const tokens = cache.get(key) ?? spaceWords(text, languageCode).split(" ");
  // Set anew, the most used stay longest.
  cache.delete(key);
  cache.set(key, tokens);
  if (cache.size > MAX_CACHED) cache.delete(cache.keys().next().value!);
  return tokens;
}

/** The tokens of a pasted text; a contraction or compound written with spaces ("don ' t") becomes one again. */
export async function parseTextClipboard(text: string, languageCode: string): Promise<ClipboardToken[]> {
  if (!text) return [];
  const tokens = getTokens(formatSpecialCharacter(text), languageCode);
  const words: string[] = [];
  for (let index = 0; index < tokens.length; index++) {
    const [word = "", joint = "", next = ""] = tokens.slice(index, index + 3);
    const isJoined = word && next && /^['-]$/.test(joint);
    words.push(isJoined ? word + joint + next : word);
    if (isJoined) index += 2;
  }
  return words.map((word, index) => ({ dID: "", word, _id: String(index) }));
}
