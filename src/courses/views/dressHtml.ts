/*
 * Wraps the HTML of a course in a full page with the app's colours and embedded type, or the
 * system's type if the fonts can't be read.
 */
import { getFontFaces } from "./getFontFaces";

/**
 * Keep one object between renders: `useDressedHtml` dresses the page again for each new one.
 */
export interface PageColors {
  background: string;
  text: string;
  link: string;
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
