import { existsSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { runToolQuietly } from "./runTool.mjs";

/** How often a journey must pass alone after it needed its second try. */
const REPEATS = 3;

/** The journeys that failed before they passed, from Playwright's nested report. */
function getUnsteady(suites = []) {
  return suites.flatMap((suite) => [
    ...getUnsteady(suite.suites),
    ...suite.specs.filter(({ tests }) => tests.some(({ status }) => status === "flaky")),
  ]);
}

/**
 * Runs the journeys of a Playwright configuration. One that needed its second try has met a busy machine or a race
 * in the app: alone it has the machine to itself, so a failure there is the app's.
 */
export async function runJourneys({ config, reportFile, env }) {
  const play = (...args) =>
    runToolQuietly("playwright", ["test", "--config", config, ...args], {
      env: { ...env, PLAYWRIGHT_JSON_OUTPUT_FILE: reportFile },
    });

  rmSync(reportFile, { force: true });
  const run = await play("--reporter=list,json");
  if (!existsSync(reportFile)) return { ...run, passed: 0 };
  const { stats, suites, config: used } = JSON.parse(readFileSync(reportFile, "utf8"));
  const result = {
    ...run,
    passed: stats.expected,
    failed: stats.unexpected,
    skipped: stats.skipped,
    notes: [],
  };

  for (const { id, file, line, title } of getUnsteady(suites)) {
    const alone = await play(
      `${file}:${line}`,
      // The journeys of a table share their line.
      `--grep=${RegExp.escape(title)}$`,
      `--repeat-each=${REPEATS}`,
      "--retries=0",
      "--workers=1",
      "--reporter=list",
      // A run empties its folder, and the pictures of the first one are still needed.
      `--output=${join(used.projects[0].outputDir, `alone-${id}`)}`,
    );
    if (alone.code === 0) {
      result.passed++;
      result.notes.push(`needed its second try, then passed ${REPEATS} times alone: ${title}`);
    } else {
      result.failed++;
      result.notes.push(`needed its second try, then failed alone: ${title}`);
      result.output += alone.output;
    }
  }
  return result;
}
