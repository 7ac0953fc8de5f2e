// Writes src/assets/data/phonetic.csv, the pronunciations that come with the app, from the pronouncing dictionary of
// the development packages. Run it with `node scripts/run.mjs scripts/createPhoneticTable.ts`.
import { mkdirSync, writeFileSync } from "node:fs";
import { getFrequentWords } from "../local-server/dictionary/frequency";
import { getPronunciations } from "../local-server/dictionary/pronunciation";

const folder = "src/assets/data";
const endings = ["n't", "'t", "'s", "'re", "'ve", "'ll", "'d", "'m"];
const words = new Set([
  ...getFrequentWords().map((word) => word.toLowerCase()),
  // The list of frequent words has them in two parts.
  ...getFrequentWords(500).flatMap((word) => endings.map((ending) => word.toLowerCase() + ending)),
]);
const lines = [...words]
  .filter((word) => /^[a-z']+$/.test(word))
  .sort()
  .flatMap((word) => {
    const pronunciations = getPronunciations(word);
    return pronunciations.length > 0 ? [`${word.toUpperCase()},${pronunciations.join("|")}`] : [];
  });
mkdirSync(folder, { recursive: true });
writeFileSync(`${folder}/phonetic.csv`, `${lines.join("\n")}\n`);
console.log(`${lines.length} words`);
