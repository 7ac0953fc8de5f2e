// Runs the project's TypeScript in Node: `node scripts/run.mjs local-server/main.ts`, or from another script
// `const { createServer } = await load("local-server/createServer.ts")`. Packages stay where they are.
import { mkdirSync, rmSync } from "node:fs";
import { resolve } from "node:path";
import process from "node:process";
import { fileURLToPath, pathToFileURL } from "node:url";
import { build } from "esbuild";

const root = resolve(fileURLToPath(import.meta.url), "../..");

export async function load(entry) {
  const folder = resolve(root, "node_modules/.cache/run");
  const outfile = resolve(folder, `${process.pid}-${performance.now()}.mjs`);
  mkdirSync(folder, { recursive: true });
  await build({
    entryPoints: [resolve(root, entry)],
    outfile,
    absWorkingDir: root,
    bundle: true,
    packages: "external",
    platform: "node",
    format: "esm",
    target: "node24",
    // The Node twin of a platform kind comes before the phone's.
    resolveExtensions: [".node.ts", ".ts", ".tsx", ".js", ".json"],
    sourcemap: "inline",
    logLevel: "error",
  });
  process.setSourceMapsEnabled(true);
  try {
    return await import(pathToFileURL(outfile).href);
  } finally {
    rmSync(outfile, { force: true });
  }
}

if (process.argv[1] && resolve(process.argv[1]) === fileURLToPath(import.meta.url)) {
  const entry = process.argv[2];
  if (!entry) throw new Error("Name the file to run: node scripts/run.mjs FILE.ts");
  process.argv.splice(1, 1);
  await load(entry);
}
