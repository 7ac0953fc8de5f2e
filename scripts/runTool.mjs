// Starts the project's tools alike on every system. Never through a shell, which would split a path at its spaces,
// and never through `node_modules/.bin`, whose entries on Windows only a shell can start.
// It is needed on a fresh clone, so it imports no package.
import { spawn } from "node:child_process";
import { once } from "node:events";
import { existsSync, readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import process from "node:process";

/** The tools whose package has another name. */
const PACKAGES = { biome: "@biomejs/biome", playwright: "@playwright/test", tsc: "typescript" };

/** The file that a tool's package names as its program: of `node`, that is `node.exe` on Windows. */
export function findTool(tool) {
  const name = PACKAGES[tool] ?? tool;
  const manifest = createRequire(import.meta.url)
    .resolve.paths(name)
    .map((folder) => join(folder, name, "package.json"))
    .find(existsSync);
  if (!manifest) return undefined;
  const { bin } = JSON.parse(readFileSync(manifest, "utf8"));
  const file = join(dirname(manifest), typeof bin === "string" ? bin : bin[tool]);
  return existsSync(file) ? file : undefined;
}

/** npm tells its scripts where it is; otherwise it lies beside Node.js on Windows, and on the PATH elsewhere. */
function getNpmCommand() {
  const beside = join(dirname(process.execPath), "node_modules/npm/bin/npm-cli.js");
  const script = [process.env.npm_execpath, beside].find(
    (file) => file?.endsWith("npm-cli.js") && existsSync(file),
  );
  return script ? [process.execPath, script] : ["npm"];
}

function getCommand(tool) {
  if (tool === "npm") return getNpmCommand();
  const file = findTool(tool);
  if (!file) throw new Error(`${tool} is not installed. Get it with: npm install`);
  return tool === "node" ? [file] : [...getCommand("node"), file];
}

/** Starts a tool that writes to the terminal. The options are those of `spawn`, but `env` adds to what is set. */
export function startTool(tool, args, { env = {}, ...options } = {}) {
  const [program, ...first] = getCommand(tool);
  return spawn(program, [...first, ...args], {
    stdio: "inherit",
    env: { ...process.env, ...env },
    ...options,
  });
}

/** The exit code of a started tool. Rejects with the reason when it could not start. */
export async function waitForTool(child) {
  const [code] = await once(child, "close");
  return code ?? 1;
}

/** Runs a tool that writes to the terminal, and gives its exit code. */
export const runTool = (tool, args, options = {}) => waitForTool(startTool(tool, args, options));

/** Runs a tool, and gives its exit code and all that it wrote. */
export async function runToolQuietly(tool, args, options = {}) {
  const child = startTool(tool, args, { ...options, stdio: ["ignore", "pipe", "pipe"] });
  let output = "";
  for (const stream of [child.stdout, child.stderr])
    stream.setEncoding("utf8").on("data", (text) => {
      output += text;
    });
  const code = await waitForTool(child);
  return { code, output };
}
