/*
 * Checks which meaning, example and media a card gets for one term with three meanings, first by a
 * practised word and then by a context.
 */
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { getDefinition } from "./getDefinition";

/**
 * The dates are out of order on purpose: the newest meaning stands second, so taking the first or
 * last entry would fail.
 */
const term = {
  vocabularyText: "bank\n[audio_f: https://a.example/f.mp3]\n[image: https://a.example/bank.png]",
  definitions: [
    { meaning: "bờ sông\n[example: We sat on the [bank] &amp; talked.]", createdAt: new Date(1) },
    { meaning: "nghiêng", createdAt: new Date(3) },
    { meaning: "ngân hàng\n[example: Money lies safely there.]", createdAt: new Date(2) },
  ],
};
const media = { audio_f: "https://a.example/f.mp3", audio_m: "", image: "https://a.example/bank.png" };

test("a card shows the meaning whose example holds the word, else the newest meaning with the word itself", () => {
  expect(getDefinition(term, "bank")).toEqual({
    correctMeaning: "bờ sông",
    example: "We sat on the bank & talked.",
    ...media,
  });
  // No example holds "tilt", so the meaning of date 3 wins and the word stands in as example.
  expect(getDefinition(term, "tilt")).toEqual({
    correctMeaning: "nghiêng",
    example: "tilt",
    ...media,
  });
  expect(getDefinition({ ...term, definitions: [] }, "bank")).toMatchObject({
    correctMeaning: "",
  });
});

test("a card for a context never plays the word's recording", () => {
  // The context comes from the same parser, since getDefinition compares it exactly, brackets and
  // entities included.
  const { context } = new DefinitionExtraFieldParser().parse(term.definitions[0]!.meaning);
  expect(getDefinition(term, "bank", context)).toMatchObject({
    correctMeaning: "bờ sông",
    audio_f: "",
    image: media.image,
  });
});
