/*
 * Checks that videos kept as plain-text terms survive the way back to list models, and that the
 * converter writes such terms. The texts are built by hand in the form the reader expects, one
 * bracketed fact per line.
 */
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { VideoConverter } from "../../catalogue/VideoConverter";
import { convertVocabularyToVideoGo, convertVocabularyToVideoSearch } from "./savedVideos";

/**
 * Values go in as given, so a title holding brackets has to be encoded by the caller.
 */
const save = (fields: Record<string, string>) =>
  new VocabularyBuilder().build({
    vocabularyText: ["clip", ...Object.entries(fields).map(([name, value]) => `[${name}: ${value}]`)].join(
      "\n",
    ),
  });

test("a saved video comes back as the lists showed it", () => {
  const term = save({
    videoId: "abcdefghijk",
    title: encodeURIComponent("100% fun [live]"),
    author: "Ana",
    duration: "125",
    topics: "12, 7,,3",
  });
  expect(convertVocabularyToVideoSearch(term)).toMatchObject({
    videoId: "abcdefghijk",
    title: "100% fun [live]",
    seconds: 125,
    timestamp: "2:05",
    author: { name: "Ana", url: "" },
    updatedAt: term.updatedAt,
  });
  expect(convertVocabularyToVideoGo(term)).toMatchObject({
    _id: "abcdefghijk",
    topics: [12, 7, 3],
    video: { yt: "abcdefghijk" },
  });
  // Four characters do not make a host id, so no host video is named.
  expect(convertVocabularyToVideoGo(save({ videoId: "5f1c" })).video.yt).toBe("");
});

test("a video is kept as a term of its own", () => {
  const converter = new VideoConverter();
  const video = converter.convert({ title: "Rain", topics: [1, 2] }, "v1");
  expect(video).toMatchObject({ vocabularyId: "v1", vocabularyText: "v1\n[title: Rain]\n[topics: 1,2]" });
  expect(converter.convert({}).vocabularyId).not.toBe(converter.convert({}).vocabularyId);
});

test("a title that was never encoded does not cost the list its videos", () => {
  // A percent sign followed by a space is no valid escape, so the raw title has to come back.
  expect(convertVocabularyToVideoGo(save({ title: "100% fun" })).title).toBe("100% fun");
});
