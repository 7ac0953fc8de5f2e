import { Theme } from "@/core/enums/Theme";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";

/** Not by entities, which the app's own drawing of SVG would show as they stand. */
const escapeText = (text: string) => `<![CDATA[${text.replaceAll("]]>", "]]]]><![CDATA[>")}]]>`;

export const CERTIFICATE_RATIO = 800 / 560;

/** A longer line is written smaller. */
const ROOM = 1200;

interface Certificate {
  heading: string;
  name: string;
  courseTitle: string;
  /** As the learner writes it. */
  date: string;
}

type Line = Record<"y" | "size" | "weight", number> & Record<"color" | "text", string>;

/** Draws the certificate as an SVG picture. The texts come from outside and are taken as nothing but text. */
export function drawCertificate({ heading, name, courseTitle, date }: Certificate): string {
  const light = getPalette(Theme.LIGHT);
  const line = ({ y, size, weight, color, text }: Line) =>
    `<text x="400" y="${y}" font-size="${Math.min(size, Math.floor(ROOM / text.length))}" font-weight="${weight}" fill="${color}">${escapeText(text)}</text>`;
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 560" font-family="Be Vietnam Pro, sans-serif" text-anchor="middle">`,
    `<rect width="800" height="560" rx="24" fill="${light.page}"/>`,
    `<rect x="24" y="24" width="752" height="512" rx="16" fill="${light.surface}" stroke="${paint.accent}" stroke-width="4"/>`,
    `<circle cx="400" cy="112" r="36" fill="${paint.marker}"/>`,
    `<path d="M384 112l12 12 22-24" fill="none" stroke="${paint.ink}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`,
    line({ y: 212, size: 24, weight: 600, color: light.secondaryText, text: heading }),
    line({ y: 292, size: 48, weight: 800, color: light.text, text: name }),
    line({ y: 372, size: 30, weight: 700, color: paint.accent, text: courseTitle }),
    line({ y: 452, size: 20, weight: 400, color: light.note, text: date }),
    "</svg>",
  ].join("");
}
