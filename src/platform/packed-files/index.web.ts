/*
 * Loads the texts from the addresses that the bundler gives them.
 */
import type { PackedFileName, PackedFiles } from "./types";

const addresses: Record<PackedFileName, string> = {
  "phonetic.csv": require("@/assets/data/phonetic.csv"),
  "wordMap.csv": require("@/assets/data/wordMap.csv"),
  "licences.html": require("@/assets/data/licences.html"),
};

export const packedFiles = {
  async readText(name) {
    const reply = await fetch(addresses[name]);
    // `fetch` does not reject for a status such as 404, and the error page would pass for the
    // text.
    if (!reply.ok) throw new Error(`"${name}" could not be loaded: status ${reply.status}.`);
    return reply.text();
  },
} satisfies PackedFiles;
