/*
 * Flattens a table of font files into `webCuts`, one record for each pair of cut and script: six
 * cuts of three scripts give 18. A record joins the cut's name, the file's address as the bundler
 * answers it, and the script's Unicode range from the font package. `index.web.ts` makes a
 * `FontFace` of each and adds them in this order, so `latin` stands last in each cut to win the
 * letters that ranges share. There the name serves as the font family, and its ending "Italic"
 * keeps a cut out of the first download.
 */
import ranges from "@fontsource/be-vietnam-pro/unicode.json";

/**
 * Comes from the keys of the package's ranges, so a cut that leaves out a script, or adds one
 * without a range, does not compile.
 */
type Script = keyof typeof ranges;

/** The addresses of each cut as WOFF2, in a file for each script. Where two hold a letter, the later one counts. */
const CUTS: Readonly<Record<string, Record<Script, string>>> = {
  BeVietnamPro_400Regular: {
    "latin-ext": require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-ext-400-normal.woff2"),
    vietnamese: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-vietnamese-400-normal.woff2"),
    latin: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-400-normal.woff2"),
  },
  BeVietnamPro_400Regular_Italic: {
    "latin-ext": require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-ext-400-italic.woff2"),
    vietnamese: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-vietnamese-400-italic.woff2"),
    latin: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-400-italic.woff2"),
  },
  BeVietnamPro_500Medium: {
    "latin-ext": require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-ext-500-normal.woff2"),
    vietnamese: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-vietnamese-500-normal.woff2"),
    latin: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-500-normal.woff2"),
  },
  BeVietnamPro_600SemiBold: {
    "latin-ext": require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-ext-600-normal.woff2"),
    vietnamese: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-vietnamese-600-normal.woff2"),
    latin: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-600-normal.woff2"),
  },
  BeVietnamPro_700Bold: {
    "latin-ext": require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-ext-700-normal.woff2"),
    vietnamese: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-vietnamese-700-normal.woff2"),
    latin: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-700-normal.woff2"),
  },
  BeVietnamPro_800ExtraBold: {
    "latin-ext": require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-ext-800-normal.woff2"),
    vietnamese: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-vietnamese-800-normal.woff2"),
    latin: require("@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-800-normal.woff2"),
  },
};

/** Every file of every cut, with the letters that it holds. */
export const webCuts = Object.entries(CUTS).flatMap(([name, files]) =>
  (Object.keys(files) as Script[]).map((script) => ({
    name,
    script,
    url: files[script],
    letters: ranges[script],
  })),
);
