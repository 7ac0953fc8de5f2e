// For shell scripts: `node scripts/run.mjs e2e/printChromium.ts`.
import { findChromium } from "./findChromium";

console.log(findChromium());
