import type { fontFiles } from "@/core/theme/fontFiles";
import { fonts } from "@/platform/fonts";

export interface PageColors {
  background: string;
  text: string;
  link: string;
}

const CUTS = { 400: "BeVietnamPro_400Regular", 700: "BeVietnamPro_700Bold" } satisfies Record<
  number,
  keyof typeof fontFiles
>;

let fontFaces: Promise<string> | undefined;

/** Without them the page is set in the system's type. */
function getFontFaces(): Promise<string> {
  fontFaces ??= Promise.all(
    Object.entries(CUTS).map(async ([weight, name]) => {
      const source = `data:font/ttf;base64,${await fonts.readBase64(name)}`;
      return `@font-face { font-family: "Be Vietnam Pro"; font-weight: ${weight}; src: url(${source}) }`;
    }),
  ).then(
    (faces) => faces.join("\n"),
    () => {
      fontFaces = undefined;
      return "";
    },
  );
  return fontFaces;
}

/** What the authors of courses write brings no look of its own. */
export const dressHtml = async (
  html: string,
  { background, text, link }: PageColors,
): Promise<string> => `<!doctype html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  ${await getFontFaces()}
  body { margin: 0; padding: 8px; background: ${background}; color: ${text}; font: 17px/1.6 "Be Vietnam Pro", system-ui, sans-serif }
  img, video, table { max-width: 100%; height: auto; border-radius: 12px }
  a { color: ${link} }
</style>
${html}`;
