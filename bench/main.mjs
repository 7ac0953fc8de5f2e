// Runs every bench file of this folder, or only the named ones: `npm run bench -- validation`.
// A bench file exports its `name` and `run`, which gives rows (tools/Row.ts). A missed goal fails the run.
import { readdirSync } from "node:fs";
import { availableParallelism, loadavg } from "node:os";
import process from "node:process";
import { load } from "../scripts/run.mjs";

const { formatRow, isMiss } = await load("bench/tools/Row.ts");
const benches = readdirSync(import.meta.dirname)
  .filter((file) => file.endsWith(".ts"))
  .map((file) => file.replace(".ts", ""));
const wanted = process.argv.slice(2);
const unknown = wanted.filter((bench) => !benches.includes(bench));
if (unknown.length > 0) throw new Error(`There is no bench "${unknown[0]}", but: ${benches.join(", ")}.`);

let misses = 0;
for (const bench of wanted.length > 0 ? wanted : benches) {
  try {
    const { name, run } = await load(`bench/${bench}.ts`);
    console.log(`\n${name}`);
    for (const row of await run()) {
      console.log(formatRow(row));
      if (isMiss(row)) misses++;
    }
    // Times say little where other programs take the cores.
    console.log(`     (load ${loadavg()[0].toFixed(1)} on ${availableParallelism()} cores)`);
  } catch (error) {
    console.error(`\n${bench} failed`, error);
    process.exitCode = 1;
  }
}
if (misses > 0) {
  console.log(`\nGoals missed: ${misses}`);
  process.exitCode = 1;
}
