// Runs every check and test, or only the steps named: `npm test -- types jest`. With `--phones` it also builds the
// phones' bundles and native projects, which takes longer and seldom fails alone.
import { existsSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import process from "node:process";
import { buildWebApp } from "./buildWebApp.mjs";
import { releaseSettings } from "./releaseSettings.mjs";
import { runJourneys } from "./runJourneys.mjs";
import { runToolQuietly } from "./runTool.mjs";

const folder = mkdtempSync(join(tmpdir(), "tovi-test-"));
process.env.EXPO_OFFLINE = "1";
// Tools see a pipe, not the terminal behind it.
process.env.FORCE_COLOR = process.stdout.isTTY ? "1" : "0";

/** A step that passes when its tool does. Steps that hold tests also give `passed`, `failed` and `skipped`. */
const check = (name, tool, ...args) => ({ name, run: () => runToolQuietly(tool, args) });

const checks = [
  check("format and lint", "biome", "check", "--error-on-warnings", "."),
  check("imports", "node", "scripts/check-imports.mjs"),
  check("names", "node", "scripts/check-names.mjs"),
  check("strings", "node", "scripts/check-strings.mjs"),
  check("unused code", "knip"),
  check("code that only tests use", "knip", "--production"),
  // It reads the list in knip.ts, whose kind the package does not tell.
  check(
    "unused members",
    "node",
    "--disable-warning=MODULE_TYPELESS_PACKAGE_JSON",
    "scripts/check-members.mjs",
  ),
  check("versions", "node", "scripts/check-versions.mjs"),
  ...["web", "android", "ios", "node", "views"].map((platform) =>
    check(`types (${platform})`, "tsc", "--project", `config/tsconfig.${platform}.json`),
  ),
];

const tests = [
  {
    name: "jest",
    async run() {
      const reportFile = join(folder, "jest.json");
      const run = await runToolQuietly("jest", ["--json", `--outputFile=${reportFile}`]);
      if (!existsSync(reportFile)) return { ...run, passed: 0 };
      const report = JSON.parse(readFileSync(reportFile, "utf8"));
      return {
        ...run,
        passed: report.numPassedTests,
        failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
        skipped: report.numPendingTests,
      };
    },
  },
  {
    name: "journeys",
    async run() {
      // Built here, so that a journey that is run again meets the same app.
      const webRoot = process.env.WEB_ROOT || join(folder, "web");
      if (!process.env.WEB_ROOT) await buildWebApp(webRoot);
      const reportFile = join(folder, "journeys.json");
      return runJourneys({ config: "e2e", reportFile, env: { WEB_ROOT: webRoot } });
    },
  },
];

const exportBundles = (env) =>
  runToolQuietly(
    "expo",
    ["export", "--platform", "android", "--platform", "ios", "--output-dir", join(folder, "bundles")],
    { env: { ...env, EXPO_NO_DOTENV: "1" } },
  );
const phones = [
  { name: "phone bundles", run: () => exportBundles(releaseSettings) },
  {
    name: "phone bundles are refused without their settings",
    async run() {
      const { code, output } = await exportBundles({ ...releaseSettings, EXPO_PUBLIC_SERVER_URL: "" });
      return { code: code !== 0 && output.includes("set EXPO_PUBLIC_SERVER_URL") ? 0 : 1, output };
    },
  },
  check("native projects", "node", "scripts/check-native-projects.mjs"),
];

const failedSteps = [];
const total = { passed: 0, failed: 0, skipped: 0 };

async function runStep({ name, run }) {
  const started = performance.now();
  const result = await run().catch((error) => ({ code: 1, output: error.message }));
  const { code, output, passed = code === 0 ? 1 : 0, skipped = 0, notes = [] } = result;
  // A step that broke before or after its tests has failed, whatever they say.
  const failed = result.failed || (code !== 0 || passed === 0 ? 1 : 0);
  total.passed += passed;
  total.failed += failed;
  total.skipped += skipped;
  const seconds = ((performance.now() - started) / 1000).toFixed(1);
  if (failed > 0) {
    failedSteps.push(name);
    console.log(`\n✗ ${name} (${seconds} s)\n${output.trimEnd()}\n`);
  } else console.log(`✓ ${name}${"passed" in result ? `: ${passed} passed` : ""} (${seconds} s)`);
  for (const note of notes) console.log(`! ${note}`);
}

const wanted = process.argv.slice(2).filter((word) => word !== "--phones");
const steps = process.argv.includes("--phones") ? [...tests, ...phones] : tests;
const isWanted = ({ name }) => wanted.length === 0 || wanted.some((word) => name.startsWith(word));

await Promise.all(checks.filter(isWanted).map(runStep));
// One after the other: journeys wait for what a person would see, and a busy machine shows it late.
for (const step of steps.filter(isWanted)) await runStep(step);
rmSync(folder, { recursive: true });

if (failedSteps.length > 0) console.log(`Failed: ${failedSteps.join(", ")}`);
if (total.skipped > 0) console.log(`Skipped: ${total.skipped}`);
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed > 0 || total.passed === 0 ? 1 : 0;
