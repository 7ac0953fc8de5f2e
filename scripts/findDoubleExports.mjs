import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";

const EXPORT =
  /^export (?:declare |abstract |async )*(?:const enum|const|let|function\*?|class|interface|type|enum) (\w+)/gm;
const TEST = /\.(test|typetest)\.tsx?$/;

/** The twins for other platforms stand beside each other, and export the same. */
const getHome = (path) =>
  /^platform[/\\]/.test(path) ? dirname(path) : path.replace(/(\.(web|node|ios|android))?\.tsx?$/, "");

/** The names that several files below `folder` export, each with the files: an import could take the wrong one. */
export function findDoubleExports(folder) {
  const homes = new Map();
  for (const path of readdirSync(folder, { recursive: true }).sort()) {
    if (!/\.tsx?$/.test(path) || TEST.test(path)) continue;
    for (const [, name] of readFileSync(join(folder, path), "utf8").matchAll(EXPORT)) {
      if (!homes.has(name)) homes.set(name, new Map());
      homes.get(name).set(getHome(path), path);
    }
  }
  return [...homes].filter(([, files]) => files.size > 1).map(([name, files]) => [name, [...files.values()]]);
}
