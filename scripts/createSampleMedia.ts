// Writes local-server/media: the pictures, recordings and videos of the sample content, from our drawings and texts.
// Run it with `node scripts/run.mjs scripts/createSampleMedia.ts`. It needs an ffmpeg with librsvg and libflite, as
// Debian's package has them, and takes a few minutes.
import { execFileSync } from "node:child_process";
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { courses, getContexts, getLessons } from "../local-server/courses/catalogue";
import { ownVideos } from "../local-server/video/ownVideos";
import { getDialogLines } from "../local-server/video/videos";

type Voice = "slt" | "rms";
const WOMAN: Voice = "slt";
const MAN: Voice = "rms";

const media = "local-server/media";
const SIZE = { width: 640, height: 360 };
const FRAME_RATE = 15;
const SAMPLE_RATE = 16_000;
const SAMPLE_BYTES = 2;
const rawSound = ["-f", "s16le", "-ar", String(SAMPLE_RATE), "-ac", "1"];

const workshop = mkdtempSync(join(tmpdir(), "tovi-media-"));

const ffmpeg = (...args: (string | number)[]) =>
  execFileSync("ffmpeg", ["-v", "error", "-y", ...args.map(String)], { maxBuffer: 2 ** 28 });

function write(name: string, content: string | Buffer): string {
  const path = join(workshop, name);
  writeFileSync(path, content);
  return path;
}

const drawingOf = (scene: string) => `src/assets/art/scene-${scene}.svg`;

const scenes =
  "books cafe city hills job map market noodles plane plant rain saturn talk train vinyl whale".split(" ");

function createScene(scene: string) {
  ffmpeg("-width", SIZE.width, "-i", drawingOf(scene), "-q:v", 3, `${media}/scenes/${scene}.jpg`);
}

/** Slower than the voices speak by themselves. */
const PACE = 0.9;

/** Samples of the spoken text. At a pace of 1, the voice speaks as it does by itself. */
function speak(text: string, voice: Voice, pace: number): Buffer {
  const source = `flite=textfile=${write("line.txt", text)}:voice=${voice}`;
  return ffmpeg("-f", "lavfi", "-i", source, "-af", `atempo=${pace}`, ...rawSound, "-");
}

function createRecordings() {
  const contexts = courses.flatMap((course) =>
    getLessons(course).flatMap((lesson) => getContexts(course, lesson, "")),
  );
  for (const [index, { id, context }] of contexts.entries()) {
    const samples = write("recording.raw", speak(context, index % 2 ? MAN : WOMAN, PACE));
    ffmpeg(...rawSound, "-i", samples, "-b:a", "32k", `${media}/speech/${id}.m4a`);
  }
}

/** The lines of a video are spoken in turns. Each ends before its subtitle does. */
function createSoundtrack(videoId: string, duration: number, first: Voice): Buffer {
  const track = Buffer.alloc(duration * SAMPLE_RATE * SAMPLE_BYTES);
  const toBytes = (milliseconds: number) => Math.round((milliseconds / 1000) * SAMPLE_RATE) * SAMPLE_BYTES;
  for (const [index, line] of getDialogLines(videoId, "en").entries()) {
    const voice = (index % 2 === 0) === (first === WOMAN) ? WOMAN : MAN;
    const [start, end] = [toBytes(line.cueStart), toBytes(line.cueEnd)];
    const pace = Math.max(PACE, speak(line.transcript, voice, 1).length / (end - start));
    speak(line.transcript, voice, pace).copy(track, start, 0, end - start);
  }
  return track;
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

const PLACES = { man: 108, woman: 532 };

const drawPeople = (man: Look, woman: Look) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 360" width="640" height="360">
    <g transform="translate(${PLACES.man})">${drawPerson(man, SHORT_HAIR)}</g>
    <g transform="translate(${PLACES.woman})">${drawPerson(woman, LONG_HAIR)}</g>
  </svg>`;

/** A speech bubble with bars that rise and fall. */
function drawBubble(frame: number): string {
  const bars = [0, 1, 2, 3].map((bar) => {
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
    const pick = (list: string[]) => list[(position + step) % list.length] ?? "";
    return { skin: pick(skins), hair: pick(hairs), shirt: pick(shirts) };
  };
  return [choose(0), choose(1)];
}

/** Those in which the woman has the first word. */
const womanStarts = new Set([
  "breakfast-at-the-cafe",
  "last-train-to-the-coast",
  "a-good-question",
  "a-short-day-on-saturn",
  "reading-between-the-lines",
]);

function createVideo({ id, scene, duration }: (typeof ownVideos)[number], position: number) {
  const first = womanStarts.has(id) ? WOMAN : MAN;
  const soundtrack = write("track.raw", createSoundtrack(id, duration, first));
  const people = write("people.svg", drawPeople(...chooseLooks(position)));
  for (let frame = 0; frame < 12; frame++)
    ffmpeg("-i", write("bubble.svg", drawBubble(frame)), join(workshop, `bubble-${frame}.png`));

  const isSpeaking = (voice: Voice) =>
    getDialogLines(id, "en")
      .filter((_, index) => (index % 2 === 0) === (voice === first))
      .map(({ cueStart, cueEnd }) => `between(t,${cueStart / 1000},${cueEnd / 1000})`)
      .join("+");
  // Drawings come with their edges dimmed, which would show as dark lines.
  const brighten = "format=gbrap,unpremultiply=inplace=1";
  const picture = [
    // The scene drifts from side to side. It is drawn larger, so that it can move by less than a point.
    "[0]crop=1280:720:64+64*sin(t/6):36,scale=640:360[scene]",
    `[1]${brighten}[persons]`,
    "[scene][persons]overlay=0:200*max(0\\,1.4-t)[people]",
    `[2]${brighten},split[left][right]`,
    `[people][left]overlay=${PLACES.man + 26}:98:enable='${isSpeaking(MAN)}'[half]`,
    `[half][right]overlay=${PLACES.woman - 120}:98:enable='${isSpeaking(WOMAN)}',format=yuv420p`,
  ];
  ffmpeg(
    ...["-loop", 1, "-framerate", FRAME_RATE, "-width", 1408, "-i", drawingOf(scene)],
    ...["-loop", 1, "-framerate", FRAME_RATE, "-i", people],
    ...["-loop", 1, "-framerate", 8, "-i", join(workshop, "bubble-%d.png")],
    ...[...rawSound, "-i", soundtrack, "-filter_complex", picture.join(";"), "-map", "3:a"],
    ...["-t", duration, "-r", FRAME_RATE, "-crf", 30, "-preset", "slow", "-tune", "animation"],
    ...["-b:a", "32k", "-movflags", "+faststart", `${media}/videos/${id}.mp4`],
  );
}

/** One after the other, small: what counts is its length. */
function createCompilation(id: string, parts: string[]) {
  const paths = parts.map((part) => `file '${resolve(media, "videos", part)}.mp4'`);
  ffmpeg(
    ...["-f", "concat", "-safe", 0, "-i", write("parts.txt", paths.join("\n"))],
    ...["-vf", "fps=2,scale=426:240", "-crf", 32, "-preset", "slow", "-tune", "animation"],
    ...["-b:a", "20k", "-movflags", "+faststart", `${media}/videos/${id}.mp4`],
  );
}

for (const folder of ["scenes", "speech", "videos"]) mkdirSync(join(media, folder), { recursive: true });
try {
  scenes.forEach(createScene);
  createRecordings();
  ownVideos.filter(({ parts }) => !parts).forEach(createVideo);
  for (const { id, parts } of ownVideos) if (parts) createCompilation(id, parts);
} finally {
  rmSync(workshop, { recursive: true });
}
