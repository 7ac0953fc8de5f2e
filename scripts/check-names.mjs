// Names must be spelt as in a dictionary, and say what comes back.
import { join, resolve } from "node:path";
import { findMisleadingNames } from "./findMisleadingNames.mjs";

const root = resolve(import.meta.dirname, "..");
const problems = ["src", "local-server", "e2e", "scripts", "bench"].flatMap((folder) =>
  findMisleadingNames(join(root, folder)).map((problem) => `${folder}/${problem}`),
);
if (problems.length > 0) {
  console.error(problems.join("\n"));
  process.exit(1);
}
