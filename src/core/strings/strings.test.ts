import { autorun } from "mobx";
import { DisplayLanguage } from "../enums/DisplayLanguage";
import { getLanguage, setLanguage } from "./currentLanguage";
import { defineStrings } from "./defineStrings";
import { formatString } from "./formatString";
import { getStrings } from "./getStrings";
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

  for (const code of [DisplayLanguage.VI, DisplayLanguage.VI, DisplayLanguage.ZH]) setLanguage(code);
  stop();

  expect(drawn).toEqual(["Hello", "Xin chào", "你好"]);
  expect(getLanguage()).toBe("zh");
});

test("placeholders are filled by number, also when a value looks like one", () => {
  expect(formatString(strings.ignoreW_plural, 3)).toBe("Ignore 3 words");
  expect(formatString("{1}, {0}: {0} {2}", "{1}", 0)).toBe("0, {1}: {1} {2}");
});

test("a key that comes from data gives its text, and an unknown one itself", () => {
  expect(["riceBowl", "toString", "no such key"].map((key) => getStrings(key))).toEqual([
    "Rice bowl",
    "toString",
    "no such key",
  ]);
});
