import { readFileSync } from "node:fs";
import { join } from "node:path";

/** Read as data and not as a module: to compile the larger ones takes a second. */
export function readPackageFile(path: string): Buffer {
  return readFileSync(join("node_modules", path));
}
