import { execFile } from "node:child_process";
import { promisify } from "node:util";

const voices: Record<string, string> = { en: "en-us", vi: "vi", zh: "cmn" };
const run = promisify(execFile);

/** A recording made by this machine's speech program; nothing when it has none. */
export async function speak(text: string, languageCode: string): Promise<Buffer | undefined> {
  const voice = voices[languageCode.toLowerCase().split("-")[0] ?? ""];
  if (!voice) return undefined;
  const speech = run("espeak-ng", ["-v", voice, "-s", "150", "--stdin", "--stdout"], {
    encoding: "buffer",
    timeout: 5000,
    maxBuffer: 20 * 1024 * 1024,
  });
  // A program that is missing or has stopped takes no text; the failure below tells.
  speech.child.stdin?.on("error", () => {}).end(text);
  const recording = await speech.then(
    ({ stdout }) => stdout,
    () => undefined,
  );
  if (!recording || recording.length < 44) return undefined;
  // The program writes the header before it knows how long the recording gets.
  recording.writeUInt32LE(recording.length - 8, 4);
  recording.writeUInt32LE(recording.length - 44, 40);
  return recording;
}
