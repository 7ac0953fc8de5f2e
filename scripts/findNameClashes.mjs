import { readdirSync } from "node:fs";
import { join } from "node:path";

/** The endings that an import may leave out. */
const ENDING = /\.([jt]sx?|[cm]js|json)$/;

/**
 * The groups of names below `folder` that differ only in case or ending. The disks of macOS and Windows ignore
 * case, so an import finds another file there than on Linux.
 */
export function findNameClashes(folder) {
  const paths = readdirSync(folder, { recursive: true }).map((path) => join(folder, path));
  const groups = Map.groupBy(paths.sort(), (path) => path.toLowerCase().replace(ENDING, ""));
  return [...groups.values()].filter((group) => group.length > 1);
}
