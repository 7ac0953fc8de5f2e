import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { convertVocabularyToVideoSearch } from "./convertVocabularyToVideoSearch";
import { convertVocabularyToVideoGo } from "./GoVideoDelegate";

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
  expect(convertVocabularyToVideoGo(save({ videoId: "5f1c" })).video.yt).toBe("");
});

test("a title that was never encoded does not cost the list its videos", () => {
  expect(convertVocabularyToVideoGo(save({ title: "100% fun" })).title).toBe("100% fun");
});
