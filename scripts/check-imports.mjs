// Rooms may import only from themselves and from those above them in this list; files never in a circle.
// An import must find the same file on every disk.
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, relative, resolve, sep } from "node:path";
import { findNameClashes } from "./findNameClashes.mjs";

const ROOMS = [
  "platform",
  "core",
  "validation",
  "database",
  "ui-framework",
  "state",
  "account",
  "wordbook",
  "gamification",
  "dictionary",
  "video",
  "exercises",
  "games",
  "courses",
  "reader",
  "ai",
  "settings",
];
const IMPORT =
  /^\s*(?:import|export)\s+(type\s)?[^"';]*?from\s+["']([^"']+)["']|^\s*import\s+["']([^"']+)["']|(?:import|require)\(\s*["']([^"']+)["']\s*\)/gm;

const root = resolve(import.meta.dirname, "..");
const source = join(root, "src");
const files = readdirSync(source, { recursive: true })
  .filter((file) => /\.tsx?$/.test(file))
  .map((file) => join(source, file));
const known = new Set(files);
const problems = [];

const roomOf = (file) => relative(source, file).split(sep)[0];

function resolveImport(from, specifier) {
  if (!/^(\.|@\/)/.test(specifier)) return undefined;
  const base = specifier.startsWith("@/")
    ? join(source, specifier.slice(2))
    : resolve(dirname(from), specifier);
  return [base, `${base}.ts`, `${base}.tsx`, join(base, "index.ts"), join(base, "index.tsx")].find((file) =>
    known.has(file),
  );
}

/** What each file needs while it loads: type imports vanish, and lazy ones run later. */
const graph = new Map();
for (const file of files) {
  const needs = [];
  for (const [, isType, named, bare, lazy] of readFileSync(file, "utf8").matchAll(IMPORT)) {
    const target = resolveImport(file, named ?? bare ?? lazy);
    if (!target) continue;
    const [from, to] = [ROOMS.indexOf(roomOf(file)), ROOMS.indexOf(roomOf(target))];
    if (from >= 0 && to > from)
      problems.push(
        `${relative(source, file)}: "${ROOMS[from]}" must not import "${ROOMS[to]}", which stands below it`,
      );
    if (!isType && !lazy) needs.push(target);
  }
  graph.set(file, needs);
}

const state = new Map();
function visit(file, path) {
  if (state.get(file) === "done") return;
  if (state.get(file) === "open") {
    const circle = [...path.slice(path.indexOf(file)), file].map((entry) => relative(source, entry));
    problems.push(`import circle: ${circle.join(" -> ")}`);
    return;
  }
  state.set(file, "open");
  for (const next of graph.get(file) ?? []) visit(next, [...path, file]);
  state.set(file, "done");
}
for (const file of files) visit(file, []);

for (const folder of ["src", "local-server", "e2e", "scripts", "bench"])
  for (const paths of findNameClashes(join(root, folder)))
    problems.push(
      `names differ only in case or ending: ${paths.map((path) => relative(root, path)).join(", ")}`,
    );

if (problems.length > 0) {
  console.error(problems.join("\n"));
  process.exit(1);
}
