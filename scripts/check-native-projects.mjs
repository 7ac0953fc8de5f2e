// Generates the Android and iOS projects in a temporary copy: a wrong setting or a missing native module fails.
import { cpSync, mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import process from "node:process";
import { runTool } from "./runTool.mjs";

const root = resolve(import.meta.dirname, "..");
const left = new Set(
  ["node_modules", ".git", ".data", "dist", "android", "ios"].map((name) => join(root, name)),
);
const copy = mkdtempSync(join(tmpdir(), "tovi-native-"));

cpSync(root, copy, { recursive: true, filter: (file) => !left.has(file) });
// Windows lets only administrators make other links than junctions.
symlinkSync(join(root, "node_modules"), join(copy, "node_modules"), "junction");
process.exitCode = await runTool("expo", ["prebuild", "--no-install"], { cwd: copy });
rmSync(copy, { recursive: true });
