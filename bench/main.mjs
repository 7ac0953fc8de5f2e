// Runs every bench file of this folder, or only the named ones: `npm run bench -- validation`.
// A bench file exports its `name` and `run`, which gives rows of { name, ms, ratio }. The ratio compares with the
// bare library in the same run, so that it holds on any machine.
import { readdirSync } from "node:fs";
import process from "node:process";
import { load } from "../scripts/run.mjs";

const wanted = process.argv.slice(2);
const files = readdirSync(import.meta.dirname).filter((file) => file.endsWith(".ts"));
for (const file of files) {
  if (wanted.length > 0 && !wanted.includes(file.replace(".ts", ""))) continue;
  try {
    const { name, run } = await load(`bench/${file}`);
    console.log(`\n${name}`);
    for (const row of await run()) {
      const [ms, ratio] = [row.ms.toFixed(2).padStart(9), row.ratio.toFixed(1).padStart(6)];
      console.log(`  ${row.name.padEnd(60)} ${ms} ms ${ratio} x`);
    }
  } catch (error) {
    console.error(`\n${file} failed`, error);
    process.exitCode = 1;
  }
}
