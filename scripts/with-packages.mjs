// `node scripts/with-packages.mjs TOOL ...` installs what is missing, then runs the tool with the project's own
// Node.js. It runs on a fresh clone, so it needs nothing but the Node.js that is there.
import { existsSync, readFileSync } from "node:fs";
import { delimiter, dirname, join } from "node:path";
import process from "node:process";
import { fileURLToPath } from "node:url";
import { findTool, runTool, startTool, waitForTool } from "./runTool.mjs";

const root = fileURLToPath(new URL("..", import.meta.url));

const readPackages = (file) => JSON.parse(readFileSync(join(root, file), "utf8")).packages;

/** npm keeps a list of what it installed: comparing it takes milliseconds, asking npm takes seconds. */
function isInstalled() {
  const list = "node_modules/.package-lock.json";
  if (!existsSync(join(root, list)) || !findTool("node")) return false;
  const installed = readPackages(list);
  return Object.entries(readPackages("package-lock.json")).every(
    ([path, { version, optional, peer }]) =>
      path === "" || optional || peer || installed[path]?.version === version,
  );
}

if (!isInstalled()) {
  // The standard output belongs to the tool: a script may be reading it.
  console.error("Installing packages");
  // Where packages are there already, only the missing ones are added.
  const install = existsSync(join(root, "node_modules")) ? ["install", "--no-save"] : ["ci"];
  const code = await runTool("npm", [...install, "--no-audit", "--no-fund", "--loglevel=error"], {
    cwd: root,
    stdio: ["inherit", process.stderr, process.stderr],
  });
  if (code !== 0) process.exit(code);
}
const ownNode = findTool("node");
if (!ownNode) {
  console.error("The package `node` could not install itself. Allow its install script: npm rebuild node");
  process.exit(1);
}

// What the tool starts by the name `node` gets the same one.
process.env.PATH = [dirname(ownNode), process.env.PATH].join(delimiter);
const [tool, ...args] = process.argv.slice(2);
const child = startTool(tool, args, { cwd: root, env: { EXPO_NO_TELEMETRY: "1" } });
// Ctrl+C reaches the child by itself; this process only waits for it to end.
process.on("SIGINT", () => {});
process.on("SIGTERM", () => child.kill("SIGTERM"));
process.exit(await waitForTool(child));
