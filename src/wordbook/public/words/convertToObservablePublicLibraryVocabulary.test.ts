/*
 * Checks which translations survive the conversion of a library answer, in which order, and that
 * an empty answer gives empty lists.
 */
import { convertToObservablePublicLibraryVocabulary } from "./convertToObservablePublicLibraryVocabulary";

const translate = (lang: string, script: string) => ({ id: script, script, phrase_code: "cat", lang });
const answer = {
  phrase: [{ id: 1, text: "cat", code: "cat", original_lang: "en" }],
  phrase_ts: {
    en: [translate("en", "cat")],
    vi: [translate("vi", "mèo")],
    fr: [translate("fr", "chat")],
  },
};

// The same language twice gives its translations once, and a language without translations, or
// undefined, adds nothing. The phrase itself stays in all three cases, with its missing def as "".
test.each([
  ["vi", "en", ["mèo", "cat"]],
  ["vi", "vi", ["mèo"]],
  ["de", undefined, []],
])("translations into %s and %s are kept in this order", (first, second, texts) => {
  const vocabulary = convertToObservablePublicLibraryVocabulary(answer, first, second);
  expect(vocabulary.getCommonFromPhraseTs.map(({ text }) => text)).toEqual(texts);
  expect(vocabulary.getCommonFromPhrase).toMatchObject([{ text: "cat", def: "", lang: "en" }]);
});

test("an answer without content has no terms", () => {
  const vocabulary = convertToObservablePublicLibraryVocabulary({}, "vi", "en");
  expect([...vocabulary.getCommonFromPhrase, ...vocabulary.getCommonFromPhraseTs]).toEqual([]);
});
