import { getPossibleBases } from "../getPossibleBases";

/** A direction on the map: where the words of a text lie, taken together. */
type Place = readonly number[];

const DIMENSIONS = 48;
/** The letter for nought. */
const ZERO = 80;

/** Tells how near texts are to each other by their words: "boat" is near "river", and far from "money". */
export class WordMap {
  /** Each part of a place is a letter. */
  private readonly places: ReadonlyMap<string, string>;

  /** Lines of a word, a comma, and its place. */
  constructor(table: string) {
    const lines = table.trim().split("\n");
    this.places = new Map(lines.map((line) => [line.slice(0, -DIMENSIONS - 1), line.slice(-DIMENSIONS)]));
  }

  /** Nothing for a text without any word that tells something. `except` is left out. */
  locate(text: string, except: readonly string[] = []): Place | undefined {
    const sum = new Array<number>(DIMENSIONS).fill(0);
    for (const word of text.toLowerCase().match(/[a-z]+/g) ?? []) {
      const place = except.includes(word) ? undefined : this.find(word);
      if (place) for (let part = 0; part < DIMENSIONS; part++) sum[part]! += place.charCodeAt(part) - ZERO;
    }
    const length = Math.hypot(...sum);
    return length > 0 ? sum.map((value) => value / length) : undefined;
  }

  private find(word: string): string | undefined {
    const place = this.places.get(word);
    if (place || word.length < 4) return place;
    const base = getPossibleBases(word).find((form) => this.places.has(form));
    return base === undefined ? undefined : this.places.get(base);
  }
}

/** From 1, the same, to -1. */
export const compareTexts = (a: Place | undefined, b: Place | undefined): number =>
  a && b ? a.reduce((sum, value, part) => sum + value * b[part]!, 0) : 0;
