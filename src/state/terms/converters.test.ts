/*
 * Pins down the texts and word books that the converters produce, since these texts are stored and
 * parsed again later. The cases run the real converters, builder and parser without mocks, so a
 * change in the format of extra fields shows up here as well.
 */
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { ContextConverter } from "./ContextConverter";
import { PublicVocabularyConverter } from "./PublicVocabularyConverter";
import { TranslationConverter } from "./TranslationConverter";
import { VocabularyTextConverter } from "./VocabularyTextConverter";

test("what is known of a term follows it in fields that can be read back", () => {
  const converter = new VocabularyTextConverter();
  // Only pronunciation leaves a line: the empty image, the startTime of 0 and the unknown key
  // other are all dropped.
  const text = converter.convertVocabularyText("run", {
    pronunciation: "rʌn",
    image: "",
    startTime: 0,
    other: "x",
  });
  expect(text).toBe("run\n[pronunciation: rʌn]");
  expect(new VocabularyExtraFieldParser().parse(text).vocabularyTerm).toBe("run");
  // Fields need a term to follow, so an empty text stays empty whatever the record holds.
  expect(converter.convertVocabularyText("", { pronunciation: "rʌn" })).toBe("");
  const term = converter.convert({ entry: { text: "run" }, categoryName: "Sport", source: "library" });
  // Without a translation the text of the entry itself serves as the meaning.
  expect(term.definitions[0]?.meaning).toBe("run");
});

test("the place of a word in a video is kept as a meaning", () => {
  // The id takes the place that a meaning usually has, and the times follow it, one to a line.
  const context = new ContextConverter().convert({ id: "c1", startTime: 5, endTime: 9 });
  expect(context.meaning).toBe("c1\n[startTime: 5]\n[endTime: 9]");
});

test("a library term goes into the word book that was chosen, else into its own", () => {
  const converter = new PublicVocabularyConverter();
  const term = {
    publicVocabularyId: "1",
    vocabularyText: "run",
    definitions: [{ meaning: "chạy", wordClasses: [], source: "library" }],
    categories: ["Sport"],
  };
  expect(converter.convertToVocabulary(term).category?.categoryName).toBe("Sport");
  expect(converter.convertToVocabulary(term, "Mine").category?.categoryName).toBe("Mine");
  // With no categories and no chosen name the converter adds no category, rather than one with an
  // empty name.
  const loose = converter.convertToVocabulary({ ...term, categories: [] });
  expect(loose.category).toBeUndefined();
  expect(loose.definitions[0]?.meaning).toBe("chạy\n[platForm: app]");
});

// Each row gives the learned language and the two texts expected for the same translation from en
// to vi. Only vi turns it; fr matches neither side and leaves it alone.
test.each([
  ["en", "water", "nước"],
  ["vi", "nước", "water"],
  ["fr", "water", "nước"],
])("a translation is turned for a learner of %s", (learning, sourceText, translatedText) => {
  const languages = { sourceLanguageCode: "en", translatedLanguageCode: "vi" };
  const translation = { sourceText: "water", translatedText: "nước", translatedBy: "x", ...languages };
  expect(new TranslationConverter().convertToTranslation(translation, learning)).toMatchObject({
    sourceText,
    translatedText,
  });
});
