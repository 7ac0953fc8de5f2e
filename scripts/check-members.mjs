// What a class can do is asked for somewhere, and what a view can be given is given. Knip looks at whole exports only.
import { join, matchesGlob, resolve } from "node:path";
import { kept, keptMembers } from "../knip.ts";
import { findUnusedMembers } from "./findUnusedMembers.mjs";

const patterns = kept.map((pattern) => pattern.replace(/!$/, ""));
const unused = findUnusedMembers(join(resolve(import.meta.dirname, ".."), "src")).filter(
  ([file]) => !patterns.some((pattern) => matchesGlob(`src/${file}`, pattern)),
);
const found = new Set(unused.map(([, member]) => member));
const problems = [
  ...unused
    .filter(([, member]) => !keptMembers.includes(member))
    .map(
      ([file, member]) =>
        `src/${file}: nothing uses ${member}. Delete it, or give knip.ts the reason to keep it`,
    ),
  ...keptMembers
    .filter((member) => !found.has(member))
    .map((member) => `knip.ts: ${member} is used or gone. Take it off the list`),
];

if (problems.length > 0) {
  console.error(problems.join("\n"));
  process.exit(1);
}
