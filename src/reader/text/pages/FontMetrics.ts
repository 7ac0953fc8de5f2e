import { NO_WIDTH } from "./shapeArabic";

const HANGUL = 0xac00;
const HAN = 0x4e2d;
const EMOJI = 0x1f600;
const SPACE = 0x20;
const NO_BREAK_SPACE = 0xa0;
const UNITS = 0x10000;
const UNKNOWN = -1;

/** What is drawn for a tab: nobody could tell how wide the real one will be. */
export const DRAWN_TAB = " ".repeat(4);
export const TAB = 0x09;

/** Chinese, Japanese and Korean. Among them stand joined Latin letters, shapes of Hebrew and Arabic ones, and marks. */
export const isWideCharacter = (code: number): boolean =>
  code >= 0x2e80 &&
  code <= 0xffef &&
  !(code >= 0xfb00 && code <= 0xfe0f) &&
  !(code >= 0xfe70 && code <= 0xfefe);
const isHalf = (code: number) => code >= 0xd800 && code <= 0xdfff;

/** Characters of the same width are measured once. A space is only as wide as it looks where it cannot break. */
function getSample(code: number): number {
  if (code >= HANGUL && code <= 0xd7a3) return HANGUL;
  if (isHalf(code)) return EMOJI;
  if (code === SPACE || code === TAB) return NO_BREAK_SPACE;
  return isWideCharacter(code) ? HAN : code;
}

/**
 * How wide the characters of a font are, as shares of its size. With them a book is laid out by arithmetic: no
 * phone could draw it whole to find out where its lines end.
 */
export class FontMetrics {
  private readonly samples = new Map<number, number>([
    [0x0a, 0],
    [0x0d, 0],
    [NO_WIDTH.charCodeAt(0), 0],
  ]);
  /** By UTF-16 unit. Books have a million of them: an array is several times as fast as a map. */
  private readonly widths = new Float32Array(UNITS).fill(UNKNOWN);

  set(character: string, width: number): void {
    this.samples.set(character.codePointAt(0) ?? 0, width);
    this.widths.fill(UNKNOWN);
  }

  /** The two halves of a character beyond the first plane share its width. */
  getWidth(code: number): number {
    const known = this.widths[code]!;
    if (known !== UNKNOWN) return known;
    const width = this.samples.get(getSample(code)) ?? 1;
    this.widths[code] = isHalf(code) ? width / 2 : code === TAB ? width * DRAWN_TAB.length : width;
    return this.widths[code];
  }

  /** The characters that must be measured before the text can be laid out. */
  findMissing(text: string): string[] {
    const seen = new Uint8Array(UNITS);
    for (let index = 0; index < text.length; index++) seen[text.charCodeAt(index)] = 1;
    const missing = new Set<number>();
    for (let code = 0; code < UNITS; code++) {
      if (seen[code] && !this.samples.has(getSample(code))) missing.add(getSample(code));
    }
    return [...missing].map((code) => String.fromCodePoint(code));
  }
}
