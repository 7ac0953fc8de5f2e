import type { fontFiles } from "@/core/theme/fontFiles";
import { fonts } from "@/platform/fonts";

/** By weight, under their names in the app. */
export const CUTS = { 400: "BeVietnamPro_400Regular", 700: "BeVietnamPro_700Bold" } satisfies Record<
  number,
  keyof typeof fontFiles
>;

let fontFaces: Promise<string> | undefined;

/**
 * The app's type, for pages and pictures that bring all of it along. Without it they are set in the system's.
 */
export function getFontFaces(): Promise<string> {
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
