// An import must be allowed, easy to guess, and find the same file on every disk. Biome looks for circles.
import { join, relative, resolve } from "node:path";
import { findDoubleExports } from "./findDoubleExports.mjs";
import { findForbiddenImports } from "./findForbiddenImports.mjs";
import { findMisnamedFolders } from "./findMisnamedFolders.mjs";
import { findNameClashes } from "./findNameClashes.mjs";

const root = resolve(import.meta.dirname, "..");
/**
 * The later checks push their messages onto the list that this one returns, so a single run shows
 * everything that is wrong, and not just the first problem.
 */
const problems = findForbiddenImports(join(root, "src"));
for (const [name, files] of findDoubleExports(join(root, "src")))
  problems.push(`${name} is exported by several files: ${files.join(", ")}. Tell them apart`);

for (const folder of ["src", "local-server", "e2e", "scripts", "bench"]) {
  for (const [path, name] of findMisnamedFolders(join(root, folder)))
    problems.push(`${relative(root, path)}: folders are written in kebab-case. Call it "${name}"`);
  // A clash concerns at least two files, so the whole group goes into one message instead of one
  // for each path.
  for (const paths of findNameClashes(join(root, folder)))
    problems.push(
      `names differ only in case or ending: ${paths.map((path) => relative(root, path)).join(", ")}`,
    );
}

// Only the exit code tells a calling script of the failure. Without problems nothing is printed.
if (problems.length > 0) {
  console.error(problems.join("\n"));
  process.exit(1);
}
