// Bundles what runs in the reader's pages into a text that the app can hand to them: phones keep no source of
// their functions. Run it after every change below src/reader/web/page; a test compares the two.
import { writeFileSync } from "node:fs";
import { resolve } from "node:path";
import process from "node:process";
import { fileURLToPath } from "node:url";
import { build } from "esbuild";

const root = resolve(fileURLToPath(import.meta.url), "../..");
const output = resolve(root, "src/reader/web/bridge/pageScript.ts");

export async function buildPageScript() {
  const { outputFiles } = await build({
    entryPoints: [resolve(root, "src/reader/web/page/main.ts")],
    absWorkingDir: root,
    bundle: true,
    alias: { budoux: "./src/reader/web/page/segmenter.ts" },
    minify: true,
    write: false,
    format: "iife",
    target: "es2022",
    charset: "ascii",
    legalComments: "none",
    logLevel: "error",
  });
  const script = JSON.stringify(outputFiles[0].text.trim().replaceAll("</", "<\\/"));
  return `// Made by scripts/build-page-script.mjs from src/reader/web/page.\n// biome-ignore format: one line\nexport const pageScript = ${script};\n`;
}

if (process.argv[1] === fileURLToPath(import.meta.url)) writeFileSync(output, await buildPageScript());
