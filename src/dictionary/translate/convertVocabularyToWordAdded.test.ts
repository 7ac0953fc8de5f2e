/*
 * Checks that a saved text is reduced to its bare term, without the ipa field, while the
 * definition keeps its word class and its example.
 */
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { convertVocabularyToWordAdded } from "./convertVocabularyToWordAdded";

test("look-ups compare with the plain term, and see its definitions whole", () => {
  const term = new VocabularyBuilder().build({
    vocabularyText: "cat\n[ipa: kæt]",
    definitions: [{ meaning: "[n] mèo\n[example: a black cat]" }],
  });
  expect(convertVocabularyToWordAdded([term])).toEqual([
    { text: "cat", definitions: ["[n] mèo\n[example: a black cat]"] },
  ]);
});
