// Generates the Android and iOS projects in a temporary copy: a wrong setting or a missing native module fails.
import { spawnSync } from "node:child_process";
import { cpSync, mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import process from "node:process";

const root = resolve(import.meta.dirname, "..");
const left = new Set(
  ["node_modules", ".git", ".data", "dist", "android", "ios"].map((name) => join(root, name)),
);
const copy = mkdtempSync(join(tmpdir(), "tovi-native-"));

cpSync(root, copy, { recursive: true, filter: (file) => !left.has(file) });
symlinkSync(join(root, "node_modules"), join(copy, "node_modules"));
const { status } = spawnSync("expo", ["prebuild", "--no-install"], { cwd: copy, stdio: "inherit" });
rmSync(copy, { recursive: true });
process.exitCode = status ?? 1;
