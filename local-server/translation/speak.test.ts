import { speak } from "./speak";

/** Seconds of the recording in which something is heard, read as a player would read them. */
async function listen(text: string, languageCode: string): Promise<number> {
  const wave = (await speak(text, languageCode)) ?? Buffer.alloc(44);
  let loud = 0;
  for (let at = 0; at < wave.readUInt32LE(40); at += 2) if (Math.abs(wave.readInt16LE(44 + at)) > 500) loud++;
  return loud / wave.readUInt32LE(24);
}

test.each([
  ["good morning", "en-GB"],
  ["xin chào các bạn", "vi"],
  ["你好世界", "zh-CN"],
  ["<this is no markup>", "en"],
])("%s is heard", async (text, languageCode) => {
  expect(await listen(text, languageCode)).toBeGreaterThan(0.3);
});
