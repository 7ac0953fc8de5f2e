import { Theme } from "@/core/enums/Theme";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";
import { CUTS } from "../views/getFontFaces";

/** Not by entities, which the app's own drawing of SVG would show as they stand. */
const escapeText = (text: string) => `<![CDATA[${text.replaceAll("]]>", "]]]]><![CDATA[>")}]]>`;

export const CERTIFICATE_RATIO = 800 / 560;

/** Between the sides of the frame. */
const ROOM = 680;

/**
 * How wide letters are at most, as a share of their size: in the app's bold type, which is wider than those that
 * devices put in its place. Those of other scripts are squares.
 */
const WIDTHS: readonly [letters: RegExp, width: number][] = [
  [/\p{M}/u, 0],
  [/[ijltfrI\s.,'’]/, 0.5],
  [/[mwMW]/, 1.1],
  [/[\p{Ll}\p{Nd}-]/u, 0.75],
  [/\p{Script=Latin}/u, 0.85],
];
const SQUARE = 1.15;

/** In any type, whatever the letters. */
const getWidth = (text: string): number =>
  Array.from(text.normalize("NFD")).reduce(
    (sum, letter) => sum + (WIDTHS.find(([letters]) => letters.test(letter))?.[1] ?? SQUARE),
    0,
  );

interface Certificate {
  /** Brings the app's type along. Without it, the app itself draws the picture, with the cuts that it has loaded. */
  fontFaces?: string;
  heading: string;
  name: string;
  courseTitle: string;
  /** As the learner writes it. */
  date: string;
}

interface Line extends Record<"color" | "text", string> {
  y: number;
  size: number;
  weight: keyof typeof CUTS;
}

/** Draws the certificate as an SVG picture. The texts come from outside and are taken as nothing but text. */
export function drawCertificate({ fontFaces, heading, name, courseTitle, date }: Certificate): string {
  const light = getPalette(Theme.LIGHT);
  const getType = (weight: Line["weight"]) =>
    fontFaces === undefined ? `font-family="${CUTS[weight]}"` : `font-weight="${weight}"`;
  const line = ({ y, size, weight, color, text }: Line) =>
    `<text x="400" y="${y}" font-size="${Math.min(size, Math.floor(ROOM / getWidth(text)))}" ${getType(weight)} fill="${color}">${escapeText(text)}</text>`;
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 560" font-family="Be Vietnam Pro, sans-serif" text-anchor="middle">`,
    `<style>${fontFaces ?? ""}</style>`,
    `<rect width="800" height="560" rx="24" fill="${light.page}"/>`,
    `<rect x="24" y="24" width="752" height="512" rx="16" fill="${light.surface}" stroke="${paint.accent}" stroke-width="4"/>`,
    `<circle cx="400" cy="112" r="36" fill="${paint.marker}"/>`,
    `<path d="M384 112l12 12 22-24" fill="none" stroke="${paint.ink}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`,
    line({ y: 212, size: 24, weight: 700, color: light.secondaryText, text: heading }),
    line({ y: 292, size: 48, weight: 700, color: light.text, text: name }),
    line({ y: 372, size: 30, weight: 700, color: paint.accent, text: courseTitle }),
    line({ y: 452, size: 20, weight: 400, color: light.note, text: date }),
    "</svg>",
  ].join("");
}
