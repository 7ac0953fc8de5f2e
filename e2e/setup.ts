import { spawnSync } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { findChromium } from "./findChromium";

/** Builds the web app once for all journeys, unless WEB_ROOT names one that is built. Their processes read both settings. */
export default function setup() {
  process.env.CHROMIUM_PATH = findChromium();
  if (process.env.WEB_ROOT) return;
  const webRoot = mkdtempSync(join(tmpdir(), "tovi-web-"));
  process.env.WEB_ROOT = webRoot;
  const build = spawnSync("expo", ["export", "--platform", "web", "--output-dir", webRoot], {
    encoding: "utf8",
  });
  if (build.status !== 0)
    throw new Error(`The web app could not be built.\n${build.stdout}\n${build.stderr}`);
  return () => rmSync(webRoot, { recursive: true });
}
