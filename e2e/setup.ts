import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { findChromium } from "./findChromium";

/** Builds the web app once for all journeys, unless WEB_ROOT names one that is built. Their processes read both settings. */
export default async function setup() {
  process.env.CHROMIUM_PATH = findChromium();
  if (process.env.WEB_ROOT) return;
  const webRoot = mkdtempSync(join(tmpdir(), "tovi-web-"));
  process.env.WEB_ROOT = webRoot;
  const { buildWebApp } = await import("../scripts/buildWebApp.mjs");
  await buildWebApp(webRoot);
  return () => rmSync(webRoot, { recursive: true });
}
