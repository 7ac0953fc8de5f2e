import { readdirSync } from "node:fs";
import { join } from "node:path";

/** The folders below `folder` whose names can't be guessed, each with the name that it should have. */
export function findMisnamedFolders(folder) {
  return readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isDirectory() && /[^a-z0-9.-]/.test(entry.name))
    .map(({ parentPath, name }) => {
      const words = name.replace(/([a-z0-9])([A-Z])/g, "$1-$2").replace(/[^A-Za-z0-9.]+/g, "-");
      return [join(parentPath, name), words.toLowerCase()];
    });
}
