/*
 * Loads no fonts, so whoever waits for them goes on at once.
 */
import type { Fonts } from "./types";

export const fonts: Fonts = {
  load() {},
  waitUntilLoaded: () => Promise.resolve(),
  loadRest: () => Promise.resolve(),
  readBase64: async () => "",
};
