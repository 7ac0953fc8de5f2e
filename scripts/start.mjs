// Builds the app for the web unless nothing has changed, then serves it and all its services on one port.
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import process from "node:process";
import { findFreePort } from "./find-free-port.mjs";
import { getBuildStamp } from "./getBuildStamp.mjs";
import { load } from "./run.mjs";
import { runTool } from "./runTool.mjs";

// Every export empties its folder, so one that failed or was made by hand has no stamp.
const STAMP_FILE = "dist/.stamp";
const stamp = getBuildStamp(".");
if (!existsSync(STAMP_FILE) || readFileSync(STAMP_FILE, "utf8") !== stamp) {
  const code = await runTool("expo", ["export", "--platform", "web", "--output-dir", "dist"]);
  if (code !== 0) process.exit(code);
  writeFileSync(STAMP_FILE, stamp);
}

process.env.PORT = String(await findFreePort(Number(process.env.PORT ?? 4747)));
process.env.WEB_ROOT = "dist";
await load("local-server/main.ts");
