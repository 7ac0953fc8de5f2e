/*
 * Checks the text helpers together: holders that follow the current language, placeholders,
 * numbers, dates, counting and joining. The tests share the module's one current language, which
 * is put back to English after each, so a test that sets none can expect English.
 */
import { autorun } from "mobx";
import { DisplayLanguage } from "../enums/DisplayLanguage";
import { countText } from "./countText";
import { getLanguage, setLanguage } from "./currentLanguage";
import { defineStrings } from "./defineStrings";
import { formatDate } from "./formatDate";
import { formatNumber } from "./formatNumber";
import { formatString } from "./formatString";
import { getSigns } from "./getSigns";
import { getStrings } from "./getStrings";
import { joinSentences } from "./joinSentences";
import { joinTexts } from "./joinTexts";
import { strings } from "./strings";

afterEach(() => setLanguage(DisplayLanguage.EN));

test("a view that shows a text draws again only when the language really changes", () => {
  const greeting = defineStrings({
    en: { hello: "Hello" },
    vi: { hello: "Xin chào" },
    zh: { hello: "你好" },
  });
  const drawn: string[] = [];
  const stop = autorun(() => drawn.push(greeting.hello));

  // VI is set twice, but an equal value is no change for the box, so there are three drawings: one
  // at the start and one for each real change.
  for (const code of [DisplayLanguage.VI, DisplayLanguage.VI, DisplayLanguage.ZH]) setLanguage(code);
  stop();

  expect(drawn).toEqual(["Hello", "Xin chào", "你好"]);
  expect(getLanguage()).toBe("zh");
});

test("placeholders are filled by number, also when a value looks like one", () => {
  expect(formatString(strings.ignoreW_plural, 3)).toBe("Ignore 3 words");
  // The template is gone through once, so the inserted "{1}" is not filled again; "{2}" has no
  // value and stays.
  expect(formatString("{1}, {0}: {0} {2}", "{1}", 0)).toBe("0, {1}: {1} {2}");
});

test("a key that comes from data gives its text, and an unknown one itself", () => {
  // Objects inherit "toString", so this key shows that only the holder's own keys count as texts.
  expect(["riceBowl", "toString", "no such key"].map((key) => getStrings(key))).toEqual([
    "Rice bowl",
    "toString",
    "no such key",
  ]);
});

test.each([
  [DisplayLanguage.EN, ["999", "1,500", "-123,456", "1,234.5"], "May 26, 2025"],
  [DisplayLanguage.VI, ["999", "1.500", "-123.456", "1.234,5"], "26 thg 5, 2025"],
  [DisplayLanguage.ZH, ["999", "1,500", "-123,456", "1,234.5"], "2025年5月26日"],
])("numbers and days have the form of the language %s", (language, numbers, day) => {
  setLanguage(language);
  // 1234.5 is not a whole number and takes the platform's formatting; the others take the app's
  // own grouping.
  expect([999, 1500, -123456, 1234.5].map(formatNumber)).toEqual(numbers);
  // Months count from 0, so 4 is May. The date is made and written in local time, so the day holds
  // in any time zone.
  expect(formatDate(new Date(2025, 4, 26))).toBe(day);
});

test("only one thing is counted in the singular", () => {
  const texts = [0, 1, 2000].map((count) => countText(count, "{0} word in {1}", "{0} words in {1}", "A"));
  expect(texts).toEqual(["0 words in A", "1 word in A", "2,000 words in A"]);
});

test("texts that are put together have the signs of their language", () => {
  // A function, so that the signs are read again after the language changes.
  const write = () => joinSentences(`A${getSigns().colon}${joinTexts(["b", "c"])}`, undefined, "D");
  expect(write()).toBe("A: b, c D");
  setLanguage(DisplayLanguage.ZH);
  expect(write()).toBe("A：b、cD");
});
