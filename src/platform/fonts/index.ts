import { loadAsync } from "expo-font";
import type { Fonts } from "./types";

let loading = Promise.resolve();

export const fonts: Fonts = {
  load(files) {
    loading = loadAsync(files).catch(() => {});
  },
  waitUntilLoaded: () => loading,
};
