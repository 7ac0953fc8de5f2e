import { findWords } from "../dictionary/findWord";
import { getPlural } from "../dictionary/inflection";
import { lazy } from "../dictionary/lazy";
import { getSpellings } from "../dictionary/learnersDictionary";
import { readPackageFile } from "../dictionary/readPackageFile";
import { findSenses } from "../dictionary/wordNet";

interface Drawing {
  id: number;
  body: string;
  /** What it shows or stands for. */
  keywords: string[];
}

const readJson = <Content>(path: string) => JSON.parse(readPackageFile(path).toString("utf8")) as Content;

const drawings = lazy(() => {
  const folder = "@iconify-json/fluent-emoji-flat";
  const { icons } = readJson<{ icons: Record<string, { body: string }> }>(`${folder}/icons.json`);
  const nameByCode = readJson<Record<string, string>>(`${folder}/chars.json`);
  const drawings = new Map<string, Drawing>();
  for (const [name, { body }] of Object.entries(icons)) {
    // People come in five skin colours; the neutral ones are enough.
    if (!/-(light|medium|dark)$/.test(name)) drawings.set(name, { id: drawings.size, body, keywords: [] });
  }
  const keywordsByEmoji = readJson<Record<string, string[]>>("emojilib/dist/emoji-en-US.json");
  for (const [emoji, keywords] of Object.entries(keywordsByEmoji)) {
    const code = [...emoji].map((character) => character.codePointAt(0)?.toString(16)).join("-");
    const drawing = drawings.get(nameByCode[code] ?? nameByCode[code.replaceAll("-fe0f", "")] ?? "");
    if (drawing) drawing.keywords = keywords;
  }
  return drawings;
});

const backgrounds = { mint: "#d5f5e3", sky: "#d6eaf8", peach: "#fde3d0", lilac: "#e8daef" };
const styles = [...Object.keys(backgrounds), "moving"];

export interface Picture {
  id: number;
  /** Below the address that pictures are served at. */
  path: string;
}

/** Pictures of what a text is about, each in several colours. */
export function findPictures(text: string): Picture[] {
  const names = findNames(text);
  return Object.keys(backgrounds).flatMap((style, index) =>
    names.map((name) => ({ id: (drawings().get(name)?.id ?? 0) * 10 + index, path: `${style}/${name}.svg` })),
  );
}

/** The address of the drawing with this very name, or "". */
export function getPictureOf(drawing: string, origin: string): string {
  const name = drawing.toLowerCase().replaceAll(" ", "-");
  return drawings().has(name) ? `${origin}/outside/pictures/mint/${name}.svg` : "";
}

/** The address of the picture that shows what the word means, or "". */
export function findPictureOf(word: string, origin: string): string {
  const [picture] = findPictures(word);
  return picture ? `${origin}/outside/pictures/${picture.path}` : "";
}

/** The same pictures, dancing. */
export const findMovingPictures = (text: string): Picture[] =>
  findNames(text).map((name) => ({ id: drawings().get(name)?.id ?? 0, path: `moving/${name}.svg` }));

export function drawPicture(path: string): string | undefined {
  const [, style = "", name = ""] = /^(\w+)\/([\w-]+)\.svg$/.exec(path) ?? [];
  const drawing = styles.includes(style) ? drawings().get(name) : undefined;
  if (!drawing) return undefined;
  const color = backgrounds[style as keyof typeof backgrounds] ?? "#fff3c4";
  const dance =
    style === "moving"
      ? '<animateTransform attributeName="transform" type="rotate" values="-12 16 32;12 16 32;-12 16 32" dur="1s" repeatCount="indefinite"/>'
      : "";
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="480" viewBox="0 0 64 48"><path fill="${color}" d="M0 0h64v48H0z"/><g transform="translate(16 8)"><g>${dance}${drawing.body}</g></g></svg>`;
}

/** They make no other thing of the one that they stand before. */
const plainWords = /^(red|open|mobile|kitchen|sewing|crescent|cooked|deciduous|wrapped|world|top|glass-of)-/;

/** What a face shows. */
const feelings = new Set(
  `angry bored confused depressed disappointed dizzy embarrassed excited exhausted funny glad happy hungry ill
  nervous proud sad scared shy sick sleepy surprised tired unhappy upset worried`.split(/\s+/),
);

/** Signs of the zodiac and the like, which have the names of common things. */
const misleading = new Set(["cancer", "information", "mate", "sake", "warning"]);

/**
 * The drawings that show all that the text says, the plainest first. A picture beside a word is taken for its meaning, so
 * nothing that is merely related will do: a high school is more than a school, and a lawyer is no health worker.
 */
function findNames(text: string): string[] {
  const [word] = findWords(text);
  // "Rabbits" are shown by one, "watching" is not shown by a watch.
  if (!word || ![word.text, getPlural(word.text)].includes(word.form)) return [];
  const subject = word.text.toLowerCase();
  const name = subject.replaceAll(" ", "-");
  const kind = word.meanings[0]?.kind;
  const names = getSpellings(getPlural(subject)).length > 0 ? [name] : [name, getPlural(name)];
  const isThing = kind === "noun" && !misleading.has(name);
  const isShown: ((other: string, keywords: string[]) => boolean)[] = [
    (other) => isThing && other === name,
    (other) => isThing && other.replace(plainWords, "") === name,
    (other) => isThing && names.includes(other),
    (other) => other === `${name}-face`,
    (other, keywords) => feelings.has(name) && keywords.includes(name) && other.includes("face"),
    (other, keywords) => isThing && keywords.includes(subject.replaceAll(" ", "_")) && isSame(other, subject),
  ];
  const found = isShown.flatMap((test) =>
    [...drawings()].flatMap(([other, { keywords }]) => (test(other, keywords) ? [other] : [])),
  );
  return [...new Set(found)];
}

/** "Automobile" is another word for a car. */
const isSame = (name: string, subject: string) => {
  const [sense] = findSenses(name.replaceAll("-", " "));
  return sense !== undefined && sense.id === findSenses(subject)[0]?.id;
};
