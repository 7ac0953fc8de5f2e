import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, relative, resolve, sep } from "node:path";

/** What all features share. Each of these rooms uses only those before it. */
const COMMON = ["platform", "core", "validation", "database", "ui-framework", "state"];
/** The features in their order, each with the earlier ones whose code it uses. */
const FEATURES = {
  account: [],
  wordbook: [],
  gamification: [],
  dictionary: [],
  video: ["wordbook", "gamification", "dictionary"],
  exercises: ["gamification", "video"],
  games: ["gamification", "dictionary", "video", "exercises"],
  courses: ["gamification", "dictionary", "video", "exercises"],
  reader: ["wordbook", "gamification", "dictionary", "video"],
  ai: ["dictionary", "exercises"],
  settings: ["account"],
};
const ROOMS = [...COMMON, ...Object.keys(FEATURES)];

const IMPORT =
  /^\s*(?:import|export)\s[^"';]*?from\s+["']([^"']+)["']|^\s*import\s+["']([^"']+)["']|(?:import|require)\(\s*["']([^"']+)["']\s*\)/gm;
/** They put several features together, as the app does. */
const TEST = /\.test\.tsx?$|\/testing\//;
/** What only one feature uses belongs to that feature. The other rooms follow the device, the server and the tables. */
const SHARED = ["core", "ui-framework", "state"];
const ENDING = /(\.\w+)?\.tsx?$/;

/** What is wrong with the imports between the rooms of the folder `source`. */
export function findForbiddenImports(source) {
  const problems = [];
  /** For each file, without its ending, those that import it. */
  const users = new Map();
  const unused = new Set(Object.entries(FEATURES).flatMap(([from, all]) => all.map((to) => `${from} ${to}`)));
  for (const file of readdirSync(source, { recursive: true })) {
    const [from, isInFolder] = file.split(sep);
    if (!/\.tsx?$/.test(file)) continue;
    if (isInFolder && !ROOMS.includes(from)) {
      problems.push(`${file}: "${from}" is no room yet. Give it a place in scripts/findForbiddenImports.mjs`);
      continue;
    }
    const path = join(source, file);
    const isTest = TEST.test(file);
    for (const [, ...specifiers] of readFileSync(path, "utf8").matchAll(IMPORT)) {
      const specifier = specifiers.find(Boolean);
      if (!/^(\.|@\/)/.test(specifier)) continue;
      const target = specifier.startsWith("@/")
        ? join(specifier.slice(2))
        : relative(source, resolve(dirname(path), specifier));
      if (!isTest) users.set(target, [...(users.get(target) ?? []), file.replace(ENDING, "")]);
      if (!isInFolder) continue;
      const [to] = target.split(sep);
      if (!isTest) unused.delete(`${from} ${to}`);
      if (ROOMS.indexOf(to) > ROOMS.indexOf(from))
        problems.push(`${file}: "${from}" must not use "${to}", which stands below it`);
      else if (to !== from && FEATURES[to] && !FEATURES[from]?.includes(to) && !isTest)
        problems.push(
          `${file}: "${from}" has done without "${to}" so far. Move what both need to "state" or "ui-framework", or allow it in scripts/findForbiddenImports.mjs`,
        );
    }
  }
  for (const tie of unused) {
    const [from, to] = tie.split(" ");
    problems.push(`"${from}" no longer uses "${to}": take it out of scripts/findForbiddenImports.mjs`);
  }
  for (const file of users.keys()) {
    const [room] = file.split(sep);
    const [user, ...others] = findRooms(file, users);
    if (SHARED.includes(room) && FEATURES[user] && others.length === 0)
      problems.push(
        `${file}: only "${user}" uses it. Move it there until a second feature needs it, or show it in the gallery if it is a part for any screen`,
      );
  }
  return problems;
}

/** The rooms that a file serves. One that only another shared file needs serves whoever needs that one. */
function findRooms(file, users) {
  const rooms = new Set();
  const served = new Set([file]);
  for (const each of served) {
    const [room] = each.split(sep);
    if (SHARED.includes(room) && users.has(each)) for (const user of users.get(each)) served.add(user);
    else rooms.add(room);
  }
  return rooms;
}
