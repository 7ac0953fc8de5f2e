// `node scripts/with-packages.mjs COMMAND ...` installs what is missing, then runs the command with the project's
// own tools and Node.js. It runs on a fresh clone, so it needs nothing but the Node.js that is there.
import { spawn, spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { delimiter, join } from "node:path";
import process from "node:process";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));
const ownNode = join(root, "node_modules/node/bin/node");

const readPackages = (file) => JSON.parse(readFileSync(join(root, file), "utf8")).packages;

/** npm keeps a list of what it installed: comparing it takes milliseconds, asking npm takes seconds. */
function isInstalled() {
  const list = "node_modules/.package-lock.json";
  if (!existsSync(join(root, list)) || !existsSync(ownNode)) return false;
  const installed = readPackages(list);
  return Object.entries(readPackages("package-lock.json")).every(
    ([path, { version, optional, peer }]) =>
      path === "" || optional || peer || installed[path]?.version === version,
  );
}

if (!isInstalled()) {
  console.log("Installing packages");
  // Where packages are there already, only the missing ones are added.
  const install = existsSync(join(root, "node_modules")) ? ["install", "--no-save"] : ["ci"];
  const { status } = spawnSync("npm", [...install, "--no-audit", "--no-fund", "--loglevel=error"], {
    cwd: root,
    stdio: "inherit",
  });
  if (status !== 0) process.exit(status ?? 1);
}
if (!existsSync(ownNode)) {
  console.error("The package `node` could not install itself. Allow its install script: npm rebuild node");
  process.exit(1);
}

const path = [join(root, "node_modules/.bin"), process.env.PATH].join(delimiter);
const [command, ...args] = process.argv.slice(2);
const child = spawn(command, args, {
  cwd: root,
  stdio: "inherit",
  env: { ...process.env, PATH: path, EXPO_NO_TELEMETRY: "1" },
});
// Ctrl+C reaches the child by itself; this process only waits for it to end.
process.on("SIGINT", () => {});
process.on("SIGTERM", () => child.kill("SIGTERM"));
child.on("error", (error) => {
  console.error(error.message);
  process.exit(1);
});
child.on("exit", (code) => process.exit(code ?? 1));
