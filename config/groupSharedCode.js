// Decides into which files the web build cuts the code that several screens share. Left alone, the bundler either
// loads all of it before anything runs, or makes a file for every combination of screens, hundreds of them.
const { join, relative, sep } = require("node:path");

/** All that runs with the app. The page's entry only sets the databases going. */
const MAIN = "src/run.ts";
/** The screens that a start ends with. They load what they need, and nothing that merely lies beside it. */
const FIRST_SCREENS = ["src/account/welcome/WelcomeScreen.tsx", "src/courses/catalogue/CourseAllScreen.tsx"];
/** No screen does without these, so they count as one room. */
const BASE_ROOMS = ["assets", "platform", "core", "validation", "database", "ui-framework", "state"];

/** The paths that a module imports: at once (`null`), with `import()` ("async"), or as a worker's code. */
const getImports = (module, asyncType) =>
  [...module.dependencies.values()]
    .filter(({ absolutePath, data }) => absolutePath && (data.data.asyncType ?? null) === asyncType)
    .map(({ absolutePath }) => absolutePath);

/** All that must be there before the entries can run. */
function collect(modules, entries) {
  const found = new Set(entries);
  for (const path of found) for (const imported of getImports(modules.get(path), null)) found.add(imported);
  return found;
}

/** Lists of the paths that belong into one file. */
function findGroups(modules, entry, root) {
  const getName = (path) => relative(root, path).replaceAll(sep, "/");
  const findEntries = (type) => [...new Set([...modules.values()].flatMap((one) => getImports(one, type)))];
  // A worker gets its own copy of what it imports, and so it would of a whole group.
  const placed = collect(modules, [entry, ...findEntries("worker")]);
  const main = [...collect(modules, [join(root, MAIN)])].filter((path) => !placed.has(path)).sort();
  for (const path of main) placed.add(path);
  const entries = findEntries("async").map((path) => ({ path, needs: collect(modules, [path]) }));
  const firstScreens = entries.filter(({ path }) => FIRST_SCREENS.includes(getName(path)));

  const getGroup = (path) => {
    const screens = firstScreens.filter(({ needs }) => needs.has(path));
    if (screens.length > 0) return screens.map((screen) => screen.path).join();
    const [top, room] = getName(path).split("/");
    // A package comes with whoever imports it.
    if (top !== "src" || entries.filter(({ needs }) => needs.has(path)).length < 2) return undefined;
    return BASE_ROOMS.includes(room) ? "base" : room;
  };
  const groups = new Map();
  for (const path of [...modules.keys()].sort()) {
    const name = placed.has(path) ? undefined : getGroup(path);
    if (name) groups.set(name, [...(groups.get(name) ?? []), path]);
  }
  const isOwn = (path) => getName(path).startsWith("src/");
  return [main.filter((path) => !isOwn(path)), main.filter(isOwn), ...groups.values()];
}

const createLink = (path, asyncType = null) => [
  path,
  { absolutePath: path, data: { name: path, data: { key: path, asyncType, locs: [] } } },
];

const withLink = (module, link) => ({ ...module, dependencies: new Map([...module.dependencies, link]) });

/**
 * The graph with one more import for each module of a group, which closes the group to a ring: the bundler keeps
 * together what is always needed together. The code is unchanged, so nothing runs that didn't before.
 */
function groupSharedCode(graph, entry, root) {
  const modules = new Map(graph.dependencies);
  const groups = findGroups(graph.dependencies, entry, root);
  for (const group of groups)
    for (const [index, path] of group.entries())
      modules.set(path, withLink(modules.get(path), createLink(group[(index + 1) % group.length])));
  // As if somebody needed the packages alone: a browser reads one file while it still fetches the other.
  modules.set(entry, withLink(modules.get(entry), createLink(groups[0][0], "async")));
  return { ...graph, dependencies: modules };
}

/** Lets the page itself ask for the main file, beside its entry: otherwise it would be found only when that runs. */
function loadWithPage({ artifacts }, root) {
  const { entryChunks } = artifacts.find(({ metadata }) => metadata.entryChunks).metadata;
  for (const { filename, metadata } of artifacts)
    if (entryChunks[join(root, MAIN)].includes(filename)) metadata.isAsync = false;
}

module.exports = { groupSharedCode, loadWithPage };
