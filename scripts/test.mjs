// Runs every check and test, or only the steps named: `npm test -- types jest`. With `--phones` it also builds the
// phones' bundles and native projects, which takes longer and seldom fails alone.
import { spawn } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import process from "node:process";

const reports = mkdtempSync(join(tmpdir(), "tovi-test-"));
const jestReport = join(reports, "jest.json");
const journeysReport = join(reports, "journeys.json");

const checks = [
  { name: "format and lint", command: "biome check --error-on-warnings ." },
  { name: "imports", command: "node scripts/check-imports.mjs" },
  { name: "strings", command: "node scripts/check-strings.mjs" },
  ...["web", "android", "ios", "node", "views"].map((platform) => ({
    name: `types (${platform})`,
    command: `tsc --project config/tsconfig.${platform}.json`,
  })),
];
const tests = [
  {
    name: "jest",
    command: `jest --json --outputFile=${jestReport}`,
    count() {
      const report = JSON.parse(readFileSync(jestReport, "utf8"));
      return {
        passed: report.numPassedTests,
        failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
        skipped: report.numPendingTests,
      };
    },
  },
  {
    name: "journeys",
    command: "playwright test --config e2e --reporter=list,json",
    env: { PLAYWRIGHT_JSON_OUTPUT_FILE: journeysReport },
    count() {
      const { stats, suites } = JSON.parse(readFileSync(journeysReport, "utf8"));
      for (const title of getUnsteady(suites)) console.log(`! passed only at the second try: ${title}`);
      return { passed: stats.expected + stats.flaky, failed: stats.unexpected, skipped: stats.skipped };
    },
  },
];

const phones = [
  {
    name: "phone bundles",
    command: `expo export --platform android --platform ios --output-dir ${join(reports, "bundles")}`,
  },
  { name: "native projects", command: "node scripts/check-native-projects.mjs" },
];

/** The titles of journeys that failed before they passed, from Playwright's nested report. */
function getUnsteady(suites = []) {
  return suites.flatMap((suite) => [
    ...getUnsteady(suite.suites),
    ...suite.specs
      .filter(({ tests }) => tests.some(({ status }) => status === "flaky"))
      .map(({ title }) => title),
  ]);
}

// Tools see a pipe, not the terminal behind it.
const color = process.stdout.isTTY ? "1" : "0";
const failedSteps = [];
const total = { passed: 0, failed: 0, skipped: 0 };

async function run({ name, command, env, count }) {
  const started = performance.now();
  let output = "";
  const code = await new Promise((resolve) => {
    const child = spawn(command, {
      shell: true,
      env: { ...process.env, EXPO_OFFLINE: "1", FORCE_COLOR: color, ...env },
    });
    for (const stream of [child.stdout, child.stderr])
      stream.setEncoding("utf8").on("data", (text) => {
        output += text;
      });
    child.on("close", resolve);
  });
  let result = { passed: code === 0 ? 1 : 0, failed: 0, skipped: 0 };
  try {
    if (count) result = count();
  } catch {
    result.passed = 0;
  }
  // A step that broke before or after its tests has failed, whatever they say.
  if (result.failed === 0 && (code !== 0 || result.passed === 0)) result.failed = 1;
  for (const key of Object.keys(total)) total[key] += result[key];
  const seconds = ((performance.now() - started) / 1000).toFixed(1);
  if (result.failed > 0) {
    failedSteps.push(name);
    console.log(`\n✗ ${name} (${seconds} s)\n${output.trimEnd()}\n`);
  } else console.log(`✓ ${name}${count ? `: ${result.passed} passed` : ""} (${seconds} s)`);
}

const wanted = process.argv.slice(2).filter((word) => word !== "--phones");
const steps = process.argv.includes("--phones") ? [...tests, ...phones] : tests;
const isWanted = ({ name }) => wanted.length === 0 || wanted.some((word) => name.startsWith(word));

await Promise.all(checks.filter(isWanted).map(run));
// One after the other: journeys wait for what a person would see, and a busy machine shows it late.
for (const step of steps.filter(isWanted)) await run(step);
rmSync(reports, { recursive: true });

if (failedSteps.length > 0) console.log(`Failed: ${failedSteps.join(", ")}`);
if (total.skipped > 0) console.log(`Skipped: ${total.skipped}`);
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed > 0 || total.passed === 0 ? 1 : 0;
