// Writes what is missing in local-server/media: the pictures, recordings and videos of the sample content, from our
// drawings and texts. To have something made anew, delete it. Recordings that nobody needs any more are removed.
// Run it with `node scripts/run.mjs scripts/createSampleMedia.ts`. It needs an ffmpeg with librsvg and libflite, as
// Debian's package has them. `npm run format` afterwards.
import { execFile } from "node:child_process";
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { promisify } from "node:util";
import { courses, getLessons, splitRows } from "../local-server/courses/catalogue";
import { getRecordingPath } from "../local-server/courses/getRecordingPath";
import { ownVideos, type Times, timesPath } from "../local-server/video/ownVideos";

type Video = (typeof ownVideos)[number];

const voices = { A: "slt", B: "rms" };
type Speaker = keyof typeof voices;

const media = "local-server/media";
const SIZE = { width: 640, height: 360 };
const FRAME_RATE = 15;
const SAMPLE_RATE = 16_000;
const SAMPLE_BYTES = 2;
/**
 * Raw samples carry no header, so what speak writes and what createVideo reads must both be
 * described by these same options. One second takes 16,000 × 2 = 32,000 bytes.
 */
const rawSound = ["-f", "s16le", "-ar", String(SAMPLE_RATE), "-ac", "1"];

const workshop = mkdtempSync(join(tmpdir(), "tovi-media-"));

/**
 * Resolves to what ffmpeg writes to its standard output, which speak uses for samples; with a file
 * as output it is empty. The buffer encoding keeps the samples from being decoded as text, and
 * maxBuffer allows 256 MiB of them. A failing ffmpeg rejects, which ends the script.
 */
const ffmpeg = async (...args: (string | number)[]): Promise<Buffer> =>
  (
    await promisify(execFile)("ffmpeg", ["-v", "error", "-y", "-threads", "1", ...args.map(String)], {
      maxBuffer: 2 ** 28,
      encoding: "buffer",
    })
  ).stdout;

let written = 0;
/**
 * The counter gives each file a name of its own, so workers that run side by side don't overwrite
 * each other's files.
 */
function write(extension: string, content: string | Buffer): string {
  const path = join(workshop, `${written++}.${extension}`);
  writeFileSync(path, content);
  return path;
}

const WORKERS = 3;

/** Makes the files that are not there yet, some at a time. */
async function createMissing<Item>(
  items: readonly Item[],
  getPath: (item: Item) => string,
  create: (item: Item, path: string) => Promise<unknown>,
): Promise<void> {
  const missing = items.map((item) => [item, join(media, getPath(item))] as const);
  // This is one iterator, not an array, and all workers draw from it. Each item is therefore
  // handed out once, and a worker that is done early takes the next one.
  const left = missing.filter(([, path]) => !existsSync(path)).values();
  const work = async () => {
    for (const [item, path] of left) await create(item, path);
  };
  await Promise.all(Array.from({ length: WORKERS }, work));
}

const art = "src/assets/art";
const drawingOf = (scene: string) => `${art}/scene-${scene}.svg`;

const scenes = readdirSync(art).flatMap((name) => /^scene-(\w+)\.svg$/.exec(name)?.[1] ?? []);

const createScene = (scene: string, path: string) =>
  ffmpeg("-width", SIZE.width, "-i", drawingOf(scene), "-q:v", 3, path);

/** Slower than the voices speak by themselves. */
const PACE = 0.9;

/** What the voices would say wrong, spelled as it sounds: a word that is said in two ways, or that they don't know. */
const spokenAs: Readonly<Record<string, string>> = {
  "read between": "reed between",
  "read in bed": "reed in bed",
  "read the lease": "reed the lease",
  "read the instructions": "reed the instructions",
  "just read the": "just reed the",
  "read every": "reed every",
  "read it again": "reed it again",
  "read a book": "reed a book",
  "close my eyes": "klose my eyes",
  "close your eyes": "klose your eyes",
  "close it": "klose it",
  "excuse me": "excuze me",
  "neighbor lives": "neighbor livs",
  "who live": "who liv",
  "you live near": "you liv near",
  "was wind": "was winned",
  "used to": "use to",
  "elaborate on": "elaborayt on",
  "to tears": "to teers",
  "june 5": "june fifth",
  tearjerker: "teer jerker",
  takeaway: "take away",
  nutshell: "nut shell",
  emails: "e-mails",
  "haven't": "havvant",
  "isn't": "izzint",
  refund: "reefund",
  hmm: "um",
};

/**
 * The text is cleaned before the replacements run: "café" becomes "cafe", and a curly apostrophe
 * becomes straight, without which "haven't" would not be found. The replacements go in the order
 * of the list, each on the result of the one before. They match whole words in any case.
 */
const toSpoken = (text: string): string =>
  Object.entries(spokenAs).reduce(
    (spoken, [written, sound]) => spoken.replace(new RegExp(`\\b${written}\\b`, "gi"), sound),
    // They stop at an accent, and know no curly quotes.
    text
      .normalize("NFD")
      .replace(/[\p{M}“”]/gu, "")
      .replaceAll("’", "'"),
  );

/**
 * The text goes through a file, as its commas, colons and quotes would have a meaning inside a
 * filter description.
 */
const getVoice = (text: string, speaker: Speaker) =>
  `flite=textfile=${write("txt", toSpoken(text))}:voice=${voices[speaker]}`;

/** Samples of the spoken text. At a pace of 1, the voice speaks as it does by itself. */
const speak = (text: string, speaker: Speaker, pace: number): Promise<Buffer> =>
  ffmpeg("-f", "lavfi", "-i", getVoice(text, speaker), "-af", `atempo=${pace}`, ...rawSound, "-");

/** Leaves a breath before the first sound. */
const cutSilence = "silenceremove=start_periods=1:start_threshold=-50dB:start_silence=0.05";

async function createRecordings() {
  const rows = courses.flatMap(getLessons).flatMap(({ words }) => splitRows(words));
  // Keyed by path, so a text that occurs in several lessons is recorded once and no two workers
  // write the same file. Only the first two cells of a row are spoken. The keys also tell which
  // recordings in the folder are still needed.
  const texts = new Map(rows.flatMap((row) => row.slice(0, 2)).map((text) => [getRecordingPath(text), text]));
  for (const name of readdirSync(join(media, "speech")))
    if (!texts.has(`speech/${name}`)) rmSync(join(media, "speech", name));
  await createMissing(
    [...texts],
    ([path]) => path,
    ([, text], path) => {
      // The length picks the voice, so a text keeps its voice when it is made anew: 5 characters
      // give B, 4 give A.
      const voice = getVoice(text, text.length % 2 ? "B" : "A");
      // cutSilence works on the beginning only. The sound is turned round to cut its end in the
      // same way, and then turned back.
      const sound = [`atempo=${PACE}`, cutSilence, "areverse", cutSilence, "areverse"].join(",");
      return ffmpeg("-f", "lavfi", "-i", voice, "-af", sound, "-b:a", "20k", path);
    },
  );
}

/** In milliseconds. */
const FIRST_LINE = 1700;
const BETWEEN_LINES = 200;
const AFTER_LINES = 2000;

/** The lines follow each other as they are spoken. */
async function createSoundtrack({ lines }: Video) {
  // Rounds to whole samples before it multiplies, because an odd offset would split a sample of
  // two bytes and turn the rest into noise. 1700 ms are 27,200 samples, or 54,400 bytes.
  const toBytes = (time: number) => Math.round((time / 1000) * SAMPLE_RATE) * SAMPLE_BYTES;
  const toTime = (bytes: number) => Math.ceil((bytes / SAMPLE_BYTES / SAMPLE_RATE) * 1000);
  const times: [number, number][] = [];
  const sounds: Buffer[] = [];
  for (const { en, speaker } of lines) {
    const sound = await speak(en, speaker, PACE);
    // For the first line the pause cancels out, and it starts at 1700. If that line ends at 3200,
    // the next one starts at 3400.
    const start = (times.at(-1)?.[1] ?? FIRST_LINE - BETWEEN_LINES) + BETWEEN_LINES;
    times.push([start, start + toTime(sound.length)]);
    sounds.push(sound);
  }
  // In whole seconds, rounded up: a last line that ends at 3200 gives 5200 ms, and so 6 seconds.
  const duration = Math.ceil(((times.at(-1)?.[1] ?? 0) + AFTER_LINES) / 1000);
  // Zeros are silence, so only the spoken lines need to be copied in, each at its start.
  const track = Buffer.alloc(toBytes(duration * 1000));
  for (const [index, sound] of sounds.entries()) sound.copy(track, toBytes(times[index]?.[0] ?? 0));
  return { track, duration, times };
}

interface Look {
  skin: string;
  hair: string;
  shirt: string;
}

/** From the chest up, with the middle at 0. */
const drawPerson = ({ skin, hair, shirt }: Look, haircut: string) => `
  <path d="M-73 360q0-86 73-86t73 86Z" fill="${shirt}"/>
  <path d="M-19 250h38v32q-19 20-38 0Z" fill="${skin}"/>
  <path d="M-19 250h38v32q-19 20-38 0Z" opacity=".16"/>
  <circle cy="227" r="39" fill="${skin}"/>
  <path d="${haircut}" fill="${hair}"/>`;
const SHORT_HAIR = "M-42 232q-6-65 42-65t42 65q-6-20-24-30-34 4-60 30Z";
const LONG_HAIR = "M-42 220q0-54 42-54 40 0 44 44 6 40-5 66-12-18-9-58-42 10-72 2Z";

/**
 * Where the middle of each person stands, in points from the left of a picture 640 wide: A on the
 * right, B on the left. The bubbles are placed from these too.
 */
const PLACES = { A: 532, B: 108 };

const drawPeople = (people: Partial<Record<Speaker, string>>) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 360" width="640" height="360">
    ${Object.entries(people)
      .map(([speaker, person]) => `<g transform="translate(${PLACES[speaker as Speaker]})">${person}</g>`)
      .join("")}
  </svg>`;

/** A speech bubble with bars that rise and fall. */
function drawBubble(frame: number): string {
  const bars = [0, 1, 2, 3].map((bar) => {
    // Half the height of a bar, from 7 to 14, so that bars are 14 to 28 high around the line at
    // 26. The offset for each bar keeps them from moving in step.
    const half = 7 + 7 * Math.abs(Math.sin(frame * 1.3 + bar * 2.1));
    return `M${25 + bar * 18} ${26 - half}v${2 * half}`;
  });
  return `
    <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 104 70" width="104" height="70">
      <path d="M26 0h52a26 26 0 0 1 0 52H60L48 68 42 52H26a26 26 0 0 1 0-52Z" fill="#fff"/>
      <path d="${bars.join("")}" stroke="#566BE6" stroke-width="8" stroke-linecap="round"/>
    </svg>`;
}

const skins = ["#C68863", "#F0BC98", "#8C5A3C", "#E3A67F"];
const hairs = ["#2A2140", "#6B3A20", "#17162B", "#7A3B18"];
const shirts = ["#FFF4DE", "#2F8C80", "#566BE6", "#FFC94A", "#F0705A"];

/** Each video has two people of its own. */
function chooseLooks(position: number): [Look, Look] {
  const choose = (step: number): Look => {
    // Each list wraps round by its own length. At position 3 the second person gets the first skin
    // and hair again, but the fifth shirt, so the same combination returns only after 20
    // positions.
    const pick = (list: string[]) => list[(position + step) % list.length] ?? "";
    return { skin: pick(skins), hair: pick(hairs), shirt: pick(shirts) };
  };
  return [choose(0), choose(1)];
}

async function createVideo(video: Video, path: string) {
  const { id, scene, lines } = video;
  const { track, duration, times } = await createSoundtrack(video);
  const speakers = new Set(lines.map(({ speaker }) => speaker));
  // The looks hang on the place in the list of videos without parts. Moving a video there changes
  // its people when it is made anew.
  const [man, woman] = chooseLooks(ownVideos.filter(({ parts }) => !parts).indexOf(video));
  const people = drawPeople({
    ...(speakers.has("A") && { A: drawPerson(woman, LONG_HAIR) }),
    ...(speakers.has("B") && { B: drawPerson(man, SHORT_HAIR) }),
  });
  // Twelve drawings shown at 8 a second make a loop of 1.5 seconds. Their names carry the id, as
  // several videos are made at once.
  for (let frame = 0; frame < 12; frame++)
    await ffmpeg("-i", write("svg", drawBubble(frame)), join(workshop, `${id}-${frame}.png`));

  // An ffmpeg expression that is above 0 while the speaker talks, such as
  // between(t,1.7,3.2)+between(t,5,6.1). Someone without lines gets "0", and the bubble is never
  // shown.
  const isSpeaking = (speaker: Speaker) =>
    times
      .filter((_, index) => lines[index]?.speaker === speaker)
      .map(([start, end]) => `between(t,${start / 1000},${end / 1000})`)
      .join("+") || "0";
  // Drawings come with their edges dimmed, which would show as dark lines.
  const brighten = "format=gbrap,unpremultiply=inplace=1";
  // The numbers in brackets follow the order of the inputs below: scene, people, bubbles. The crop
  // moves between 0 and 128, which is just what a scene 1408 wide leaves beside 1280. The people
  // rise from 280 points below and stand still at 1.4 seconds, before the first line at 1.7.
  // Commas inside max are escaped, because a bare one would begin another filter.
  const picture = [
    // The scene drifts from side to side. It is drawn larger, so that it can move by less than a point.
    "[0]crop=1280:720:64+64*sin(t/6):36,scale=640:360[scene]",
    `[1]${brighten}[persons]`,
    "[scene][persons]overlay=0:200*max(0\\,1.4-t)[people]",
    `[2]${brighten},split[left][right]`,
    `[people][left]overlay=${PLACES.B + 26}:98:enable='${isSpeaking("B")}'[half]`,
    `[half][right]overlay=${PLACES.A - 120}:98:enable='${isSpeaking("A")}',format=yuv420p`,
  ];
  // The sound is the fourth input, hence 3:a. The looped pictures have no end of their own, so -t
  // has to set one.
  await ffmpeg(
    ...["-loop", 1, "-framerate", FRAME_RATE, "-width", 1408, "-i", drawingOf(scene)],
    ...["-loop", 1, "-framerate", FRAME_RATE, "-i", write("svg", people)],
    ...["-loop", 1, "-framerate", 8, "-i", join(workshop, `${id}-%d.png`)],
    ...[...rawSound, "-i", write("raw", track), "-filter_complex", picture.join(";"), "-map", "3:a"],
    ...["-t", duration, "-r", FRAME_RATE, "-crf", 30, "-preset", "slow", "-tune", "animation"],
    ...["-b:a", "32k", "-movflags", "+faststart", path],
  );
  saveTimes(id, { duration, lines: times });
}

/**
 * Reads and writes without waiting in between, so that workers which finish together can't lose
 * each other's entries. The entries of other videos stay as they are.
 */
function saveTimes(id: string, facts: Times[string]) {
  const times: Times = { ...JSON.parse(readFileSync(timesPath, "utf8")), [id]: facts };
  writeFileSync(timesPath, `${JSON.stringify(times, undefined, 2)}\n`);
}

/** One after the other, small: what counts is its length. */
async function createCompilation({ id, parts = [] }: Video, path: string) {
  // Paths in such a list are taken from the folder of the list, which is the workshop, so they
  // must be absolute. ffmpeg accepts those only with -safe 0.
  const paths = parts.map((part) => `file '${resolve(media, "videos", part)}.mp4'`);
  await ffmpeg(
    ...["-f", "concat", "-safe", 0, "-i", write("txt", paths.join("\n"))],
    ...["-vf", "fps=2,scale=426:240", "-crf", 32, "-preset", "slow", "-tune", "animation"],
    ...["-b:a", "20k", "-movflags", "+faststart", path],
  );
  const times: Times = JSON.parse(readFileSync(timesPath, "utf8"));
  // The length is the sum of the saved lengths of the parts. A part without an entry counts as 0.
  saveTimes(id, { duration: parts.reduce((sum, part) => sum + (times[part]?.duration ?? 0), 0), lines: [] });
}

// These must exist before anything else runs: createRecordings lists the speech folder, and ffmpeg
// creates no folders.
for (const folder of ["scenes", "speech", "videos"]) mkdirSync(join(media, folder), { recursive: true });
const pathOf = ({ id }: Video) => `videos/${id}.mp4`;
try {
  await createMissing(scenes, (scene) => `scenes/${scene}.jpg`, createScene);
  await createRecordings();
  await createMissing(
    ownVideos.filter(({ parts }) => !parts),
    pathOf,
    createVideo,
  );
  // Comes after the other videos, since a compilation joins their finished files and adds up the
  // times they saved.
  await createMissing(
    ownVideos.filter(({ parts }) => parts),
    pathOf,
    createCompilation,
  );
} finally {
  rmSync(workshop, { recursive: true });
}
