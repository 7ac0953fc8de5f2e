import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { lazy } from "../dictionary/lazy";
import { readPackageFile } from "../dictionary/readPackageFile";
import { findSenses, follow, type Sense } from "../dictionary/wordNet";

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

/** The address of the drawing with this very name, or "". A picture beside a word is taken for its meaning, so nothing that is merely related will do. */
export function getPictureOf(subject: string, origin: string): string {
  const name = subject.toLowerCase().replaceAll(" ", "-");
  return drawings().has(name) ? `${origin}/outside/pictures/mint/${name}.svg` : "";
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

const mostNames = 10;

/** For what nobody can draw. */
const symbols = ["light-bulb", "thought-balloon", "sparkles", "open-book", "puzzle-piece", "compass"];

/** By name, else by a word that means the same, else by what the thing is a kind of. */
function findNames(text: string): string[] {
  const words = (
    text
      .slice(0, 100)
      .toLowerCase()
      .match(/[a-z]+/g) ?? []
  ).slice(0, 8);
  if (words.length === 0) return [];
  for (const phrase of new Set([words.join(" "), ...words.toSorted((a, b) => b.length - a.length)])) {
    for (const word of [phrase, ...getPossibleBases(phrase), ...getWiderTerms(phrase)]) {
      const names = findByWord(word.toLowerCase());
      if (names.length > 0) return names;
    }
  }
  return symbols.filter((name) => drawings().has(name));
}

function findByWord(word: string): string[] {
  if (word.length < 3) return [];
  const name = word.replaceAll(" ", "-");
  const keyword = word.replaceAll(" ", "_");
  const isNamed = (other: string) => `-${other}-`.includes(`-${name}-`);
  const matches = [...drawings()].filter(
    ([other, { keywords }]) => isNamed(other) || keywords.includes(keyword),
  );
  // The plainest name shows the thing alone.
  const rank = ([other]: [string, Drawing]) => (isNamed(other) ? 0 : 100) + other.length;
  return matches
    .sort((a, b) => rank(a) - rank(b))
    .slice(0, mostNames)
    .map(([match]) => match);
}

function* getWiderTerms(word: string): Generator<string> {
  let senses: Sense[] = findSenses(word).slice(0, 2);
  for (let step = 0; step < 3; step++) {
    for (const { words } of senses) yield* words;
    senses = senses.flatMap((sense) => follow(sense, "@").map((link) => link.sense));
  }
}
