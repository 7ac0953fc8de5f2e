import { type FontSource, loadAsync } from "expo-font";
import { files } from "../files";
import { locateFont } from "./locateFont";
import type { Fonts } from "./types";

let sources: Readonly<Record<string, FontSource>> = {};
let loading = Promise.resolve();

export const fonts: Fonts = {
  load(fontFiles) {
    sources = fontFiles;
    loading = loadAsync(fontFiles).catch(() => {});
  },
  waitUntilLoaded: () => loading,
  readBase64: async (name) => files.readBase64(await locateFont(sources[name])),
};
