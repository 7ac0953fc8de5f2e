// Runs every bench file of this folder, or only the named ones: `npm run bench -- validation`.
import { readdirSync } from "node:fs";

interface Bench {
  name: string;
  /** The ratio compares with the bare library in the same run, so that it holds on any machine. */
  run: () => Promise<{ name: string; ms: number; ratio: number }[]>;
}

const wanted = process.argv.slice(2);
const files = readdirSync("bench").map((file) => file.replace(/\.ts$/, ""));
for (const file of files.filter(
  (file) => file !== "main" && (wanted.length === 0 || wanted.includes(file)),
)) {
  const { name, run }: Bench = await import(`./${file}.ts`);
  console.log(`\n${name}`);
  for (const row of await run()) {
    console.log(
      `  ${row.name.padEnd(60)} ${row.ms.toFixed(2).padStart(9)} ms  ${row.ratio.toFixed(1).padStart(6)} x`,
    );
  }
}
