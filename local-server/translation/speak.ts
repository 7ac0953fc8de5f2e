import { spawnSync } from "node:child_process";

const voices: Record<string, string> = { en: "en-us", vi: "vi", zh: "cmn" };

/** A recording made by this machine's speech program; nothing when it has none. */
export function speak(text: string, languageCode: string): Buffer | undefined {
  const voice = voices[languageCode.toLowerCase().split("-")[0] ?? ""];
  if (!voice) return undefined;
  const { status, stdout } = spawnSync("espeak-ng", ["-v", voice, "-s", "150", "--stdin", "--stdout"], {
    input: text,
    timeout: 5000,
    maxBuffer: 20 * 1024 * 1024,
  });
  if (status !== 0 || stdout.length < 44) return undefined;
  // The program writes the header before it knows how long the recording gets.
  stdout.writeUInt32LE(stdout.length - 8, 4);
  stdout.writeUInt32LE(stdout.length - 44, 40);
  return stdout;
}
