/*
 * Finds the browser for the tests: the one named in `CHROMIUM_PATH`, else one on the `PATH`, else
 * Playwright's own, and as a last resort one installed with apt-get.
 */
import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";
import { chromium } from "@playwright/test";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

/**
 * The folder counts before the name: a `google-chrome` in the first folder wins over a `chromium`
 * in the second.
 */
function findOnPath(names: string[]) {
  const path: string = process.env.PATH ?? "";
  return path
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find((file) => existsSync(file));
}

function installFromDebian() {
  // Windows has no `getuid`, so the call gives undefined there and nothing is installed.
  if (process.getuid?.() !== 0 || !findOnPath(["apt-get"])) return;
  console.error("Installing Chromium with apt-get");
  for (const args of [["update"], ["install", "--yes", "--no-install-recommends", "chromium"]])
    spawnSync("apt-get", args, {
      stdio: ["ignore", "ignore", "inherit"],
      env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
    });
}

export function findChromium(): string {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen) {
    if (!existsSync(chosen)) throw new Error(`CHROMIUM_PATH names ${chosen}, which does not exist.`);
    return chosen;
  }
  const own = chromium.executablePath();
  // Playwright names a path even if no browser was ever downloaded to it.
  const found = findOnPath(NAMES) ?? (existsSync(own) ? own : undefined);
  if (found) return found;
  installFromDebian();
  const installed = findOnPath(NAMES);
  if (installed) return installed;
  throw new Error(
    "The journeys need Chromium. Get one with `npx playwright install chromium`, or name yours in CHROMIUM_PATH.",
  );
}
