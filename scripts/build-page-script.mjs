// Bundles what runs in the reader's pages into a text that the app can hand to them: phones keep no source of
// their functions. Run it after every change below src/reader/web/page; with --check it only compares the two.
import { readFileSync, writeFileSync } from "node:fs";
import { resolve } from "node:path";
import process from "node:process";
import { fileURLToPath } from "node:url";
import { build } from "esbuild";

const root = resolve(fileURLToPath(import.meta.url), "../..");
const output = resolve(root, "src/reader/web/bridge/pageScript.ts");

async function buildPageScript() {
  const { outputFiles } = await build({
    entryPoints: [resolve(root, "src/reader/web/page/main.ts")],
    absWorkingDir: root,
    bundle: true,
    // The browser's twin of a platform kind, which is what a phone's page runs in too.
    resolveExtensions: [".web.ts", ".ts"],
    minify: true,
    write: false,
    format: "iife",
    target: "es2022",
    charset: "ascii",
    legalComments: "none",
    logLevel: "error",
  });
  const text = JSON.stringify(outputFiles[0].text.trim().replaceAll("</", "<\\/"));
  return `// Made by scripts/build-page-script.mjs from src/reader/web/page.\n// biome-ignore format lint/suspicious/noTemplateCurlyInString: a script\nexport const pageScript = ${text};\n`;
}

const script = await buildPageScript();
if (!process.argv.includes("--check")) writeFileSync(output, script);
else if (readFileSync(output, "utf8") !== script) {
  console.error("The page script is out of date: node scripts/build-page-script.mjs");
  process.exitCode = 1;
}
