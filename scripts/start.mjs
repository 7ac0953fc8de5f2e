// Builds the app for the web unless nothing has changed, then serves it and all its services on one port.
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import process from "node:process";
import { buildWebApp } from "./buildWebApp.mjs";
import { findFreePort } from "./find-free-port.mjs";
import { getBuildStamp } from "./getBuildStamp.mjs";
import { load } from "./run.mjs";

// Every export empties its folder, so one that failed or was made by hand has no stamp.
const STAMP_FILE = "dist/.stamp";
const stamp = getBuildStamp(".");
if (!existsSync(STAMP_FILE) || readFileSync(STAMP_FILE, "utf8") !== stamp) {
  await tellTime("Building the web app, which takes a minute or two", buildWebApp("dist")).catch((error) => {
    console.error(error.message);
    process.exit(1);
  });
  writeFileSync(STAMP_FILE, stamp);
}

process.env.PORT = String(await findFreePort(Number(process.env.PORT ?? 4747)));
process.env.WEB_ROOT = "dist";
await load("local-server/main.ts");
console.log("Stop it with Ctrl+C.");

/** Says what is being done; in a terminal also for how long already. */
async function tellTime(what, work) {
  const { stdout } = process;
  stdout.write(what);
  const started = Date.now();
  const clock = setInterval(() => {
    if (stdout.isTTY) stdout.write(`\r${what}: ${Math.round((Date.now() - started) / 1000)} s`);
  }, 1000);
  try {
    return await work;
  } finally {
    clearInterval(clock);
    stdout.write("\n");
  }
}
