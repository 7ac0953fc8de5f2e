import { Asset } from "expo-asset";
import { type FontSource, loadAsync } from "expo-font";
import { files } from "../files";
import type { Fonts } from "./types";

let sources: Readonly<Record<string, FontSource>> = {};
let loading = Promise.resolve();

export const fonts: Fonts = {
  load(fontFiles) {
    sources = fontFiles;
    loading = loadAsync(fontFiles).catch(() => {});
  },
  // They lie in the app, and a text that was drawn before its cut came would keep the system's type.
  waitUntilLoaded: () => loading,
  loadRest: () => loading,
  async readBase64(name) {
    const asset = await Asset.fromModule(sources[name] as number).downloadAsync();
    return files.readBase64(asset.localUri ?? asset.uri);
  },
};
