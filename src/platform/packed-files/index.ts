/*
 * Reads the texts that are bundled with the app on phones. `expo-asset` turns the bundler's number
 * for a file into a local copy, which `files` then reads.
 */
import { Asset } from "expo-asset";
import { files } from "../files";
import type { PackedFileName, PackedFiles } from "./types";

const modules: Record<PackedFileName, number> = {
  "phonetic.csv": require("@/assets/data/phonetic.csv"),
  "wordMap.csv": require("@/assets/data/wordMap.csv"),
  "licences.html": require("@/assets/data/licences.html"),
};

export const packedFiles = {
  async readText(name) {
    const asset = await Asset.fromModule(modules[name]).downloadAsync();
    return files.readText(asset.localUri ?? asset.uri);
  },
} satisfies PackedFiles;
