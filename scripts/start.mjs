// Builds the app for the web, then serves it and all its services on one port.
import process from "node:process";
import { findFreePort } from "./find-free-port.mjs";
import { load } from "./run.mjs";
import { runTool } from "./runTool.mjs";

const code = await runTool("expo", ["export", "--platform", "web", "--output-dir", "dist"]);
if (code !== 0) process.exit(code);

process.env.PORT = String(await findFreePort(Number(process.env.PORT ?? 4747)));
process.env.WEB_ROOT = "dist";
await load("local-server/main.ts");
