// Builds the app for the web, then serves it and all its services on one port.
import { spawnSync } from "node:child_process";
import process from "node:process";
import { findFreePort } from "./find-free-port.mjs";
import { load } from "./run.mjs";

const { status } = spawnSync("expo", ["export", "--platform", "web", "--output-dir", "dist"], {
  stdio: "inherit",
});
if (status !== 0) process.exit(status ?? 1);

process.env.PORT = String(await findFreePort(Number(process.env.PORT ?? 4747)));
process.env.WEB_ROOT = "dist";
await load("local-server/main.ts");
