/*
 * Reads the texts straight from the source folder. The path starts at the working directory, which
 * must be the one that holds `src`.
 */
import { readFile } from "node:fs/promises";
import { resolve } from "node:path";
import type { PackedFiles } from "./types";

export const packedFiles = {
  readText: (name) => readFile(resolve("src/assets/data", name), "utf8"),
} satisfies PackedFiles;
