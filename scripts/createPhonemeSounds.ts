// Writes src/assets/sounds/phonemes, a recording of each phoneme, with the local server's voice.
// Run it with `node scripts/run.mjs scripts/createPhonemeSounds.ts`.
import { mkdirSync, writeFileSync } from "node:fs";
import { speak } from "../local-server/translation/speak";

const folder = "src/assets/sounds/phonemes";

/** In the voice's own notation. A consonant alone can hardly be heard, so each leans on a weak vowel. */
const phonemes = {
  aa: "'A:",
  ae: "'a",
  ah: "'V",
  ao: "'O:",
  aw: "'aU",
  ay: "'aI",
  b: "b@",
  ch: "tS@",
  d: "d@",
  dh: "D@",
  eh: "'E",
  er: "'3:",
  ey: "'eI",
  f: "f@",
  g: "g@",
  hh: "h@",
  ih: "'I",
  iy: "'i:",
  jh: "dZ@",
  k: "k@",
  l: "l@",
  m: "m@",
  n: "n@",
  ng: "@N",
  ow: "'oU",
  oy: "'OI",
  p: "p@",
  r: "r@",
  s: "s@",
  sh: "S@",
  t: "t@",
  th: "T@",
  uh: "'U",
  uw: "'u:",
  v: "v@",
  w: "w@",
  y: "j@",
  z: "z@",
  zh: "Z@",
};

async function writeSounds() {
  mkdirSync(folder, { recursive: true });
  for (const [name, notation] of Object.entries(phonemes)) {
    const recording = await speak(`[[${notation}]]`, "en");
    if (!recording) throw new Error("There is no English voice.");
    writeFileSync(`${folder}/${name}.wav`, recording);
  }
}

void writeSounds();
