/*
 * Checks that a language is found by its names in several languages and that learned languages are
 * named in the app's language. That language is one value for the whole module, so it goes back to
 * English after each test.
 */
import { DisplayLanguage } from "../enums/DisplayLanguage";
import { setLanguage } from "./currentLanguage";
import { isLanguageNamed, nameLanguage, nameSetWithin } from "./nameLanguage";

afterEach(() => setLanguage(DisplayLanguage.EN));

it("finds a language by any of its names, with or without accents", () => {
  for (const text of ["nhat", "Tiếng Nhật", "日语", "日文", "日本", "japan", " Japanese "])
    expect([text, isLanguageNamed("ja", text)]).toEqual([text, true]);
  expect(isLanguageNamed("ko", "nhat")).toBe(false);
});

it("names a learned language in the language of the app, unless the learner has named it", () => {
  setLanguage(DisplayLanguage.VI);
  expect(nameLanguage("ja")).toBe("Tiếng Nhật");
  // The stored name equals the English one in the table, so it is translated; "日本語 N5" differs
  // from it and comes back untouched.
  expect(nameSetWithin({ setName: "Japanese", learningLanguageCode: "ja" })).toBe("tiếng Nhật");
  expect(nameSetWithin({ setName: "日本語 N5", learningLanguageCode: "ja" })).toBe("日本語 N5");
});
