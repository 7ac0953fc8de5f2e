import { createHash } from "node:crypto";
import { existsSync, readdirSync, statSync } from "node:fs";
import { join } from "node:path";
import process from "node:process";

/** Beside them, the files at the project's top count: the entry, the tools' settings, `.env` and the lock file. */
const SOURCE_FOLDERS = ["src", "public", "config"];
const INSTALLED_PACKAGES = "node_modules/.package-lock.json";
const NOT_BUILT = /\.(md|log|test\.tsx?)$/;
const SETTINGS = /^(EXPO_|UPDATES_|PUSH_|NODE_ENV$)/;

const listFiles = (folder, recursive) =>
  readdirSync(folder, { recursive, withFileTypes: true })
    .filter((entry) => !entry.isDirectory())
    .map(({ parentPath, name }) => join(parentPath, name));

/** A text that stays the same as long as the sources, packages and settings of the web app do. */
export function getBuildStamp(project) {
  const files = [
    ...listFiles(project, false),
    ...SOURCE_FOLDERS.flatMap((folder) => listFiles(join(project, folder), true)),
    join(project, INSTALLED_PACKAGES),
  ]
    .filter((file) => !NOT_BUILT.test(file) && existsSync(file))
    .sort()
    .map((file) => {
      const { size, mtimeMs } = statSync(file);
      return [file, size, mtimeMs];
    });
  const settings = Object.entries(process.env).filter(([name]) => SETTINGS.test(name));
  return createHash("sha256")
    .update(JSON.stringify([files, settings.sort()]))
    .digest("hex");
}
