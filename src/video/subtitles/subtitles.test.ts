import { findTrack } from "./findTrack";
import { pairLines } from "./pairLines";

const line = (transcript: string, cueStart: number, cueEnd: number) => ({
  seq: cueStart,
  transcript,
  cueStart,
  cueEnd,
});

test("translations cut in another way stand under the line they are said with", () => {
  const lines = [line("One", 0, 1000), line("Two", 1000, 3000), line("Three", 3000, 4000)];
  const translated = [line("Một", 100, 1200), line("Hai", 1200, 2000), line("và ba", 2000, 3200)];
  expect(pairLines(lines, translated).map(({ translation }) => translation)).toEqual([
    "Một",
    "Hai và ba",
    "",
  ]);
  expect(pairLines([], translated)).toEqual([]);
});

test("subtitles that people wrote come first, in whichever country's language", () => {
  const tracks = [
    { lang: "en", name: "English", auto: true },
    { lang: "en-GB", name: "English", auto: false },
    { lang: "zh-TW", name: "中文", auto: true },
  ];
  expect(findTrack(tracks, "en")?.lang).toBe("en-GB");
  expect(findTrack(tracks, "zh")?.lang).toBe("zh-TW");
  expect(findTrack(tracks, "vi")).toBeUndefined();
});
