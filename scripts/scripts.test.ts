import { execFileSync } from "node:child_process";
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { basename, dirname, join } from "node:path";

let folder: string;
beforeEach(() => {
  // A shell would split this path.
  folder = mkdtempSync(join(tmpdir(), "tovi scripts "));
});
afterEach(() => rmSync(folder, { recursive: true }));

function write(path: string, text = "") {
  mkdirSync(dirname(join(folder, path)), { recursive: true });
  writeFileSync(join(folder, path), text);
}

/** Calls the function that a script is named after, in a Node.js of its own: Jest cannot load such modules. */
function call(name: string, argument: unknown) {
  const script = `import { ${name} } from "./scripts/${name}.mjs";
    console.log(JSON.stringify(await ${name}(${JSON.stringify(argument)})));`;
  // Playwright refuses to run inside Jest.
  const env = { ...process.env, JEST_WORKER_ID: undefined };
  return JSON.parse(
    execFileSync(process.execPath, ["--input-type=module", "--eval", script], { encoding: "utf8", env }),
  );
}

test("names that an import could take for each other are found, and twins and tests are not", () => {
  const harmless = ["a/Shelf.test.tsx", "b/shelf.ts", "b/shelf.web.ts", "b/shelf.png"];
  for (const path of ["a/Shelf.tsx", "a/shelf.ts", ...harmless]) write(path);
  const clashes: string[][] = call("findNameClashes", folder);
  expect(clashes.map((paths) => paths.map((path) => basename(path)))).toEqual([["Shelf.tsx", "shelf.ts"]]);
});

test("a journey that needed its second try passes only if it then passes three times alone", () => {
  write("playwright.config.js", `module.exports = { retries: 1, workers: 1, outputDir: "results" };`);
  write(
    "journeys.test.js",
    `const { appendFileSync, statSync } = require("node:fs");
    const { test, expect } = require(${JSON.stringify(require.resolve("@playwright/test"))});
    const failingRuns = { "steady": [], "busy (once)": [1], "race": [1, 5] };
    for (const [title, runs] of Object.entries(failingRuns))
      test(title, () => {
        const tally = __dirname + "/" + title;
        appendFileSync(tally, "|");
        expect(runs).not.toContain(statSync(tally).size);
      });`,
  );
  expect(call("runJourneys", { config: folder, reportFile: join(folder, "report.json") })).toMatchObject({
    passed: 2,
    failed: 1,
    notes: [expect.stringMatching(/passed.*busy/), expect.stringMatching(/failed.*race/)],
  });
}, 120_000);
