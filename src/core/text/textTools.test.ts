import { env } from "../config/env";
import { HttpError } from "../request/HttpError";
import { httpClient } from "../request/httpClient";
import { checkIsUrlCorrect } from "./checkIsUrlCorrect";
import { compareTextShadow } from "./compareTextShadow";
import { decodeHTMLEntities } from "./decodeHTMLEntities";
import { getFileNameCourseCache } from "./getFileNameCourseCache";
import { getIsDailyStreak } from "./getIsDailyStreak";
import { getPathImg } from "./getPathImg";
import { getPercelChallengePoint } from "./getPercelChallengePoint";
import { indexOfPlus } from "./indexOfPlus";
import { isAudioType } from "./isAudioType";
import { removeEnterCharacters } from "./removeEnterCharacters";
import { removeHtmlTag } from "./removeHtmlTag";
import {
  removeSpecialCharacter,
  removeSpecialCharacters,
  removeSpecialCharactersForSpeak,
  removeSpecialCharactersFull,
  removeSpecialCharactersV4,
} from "./removeSpecialCharacters";
import { shuffleText } from "./shuffleText";
import { urlSpeak } from "./urlSpeak";
import { youtubeParserId } from "./youtubeParserId";

const check = (tool: (...given: never[]) => unknown, cases: [given: unknown[], result: unknown][]) =>
  cases.map(([given, result]) => [tool.name, given, result, tool] as const);

test.each([
  ...check(removeHtmlTag, [
    [["<p>If a < b,<br/>then <b class='x'>stop</b>.</p><style>p { top: 0 }</style>"], "If a < b, then stop."],
  ]),
  ...check(decodeHTMLEntities, [
    [["Tom &amp; Jerry&#39;s caf&eacute; &bogus;"], "Tom & Jerry's café &bogus;"],
  ]),
  ...check(removeEnterCharacters, [
    [["one\r\ntwo\nthree"], "one two three"],
    [["one\ntwo", "$&"], "one$&two"],
  ]),
  ...check(removeSpecialCharacters, [
    [["“Don’t” touch my well-known DOG, 'please'!", true], "don't touch my well-known dog please"],
    [["ice_cream (cold)"], "ice_cream cold"],
    [["他们去图书馆。"], "他们去图书馆"],
  ]),
  ...check(removeSpecialCharactersForSpeak, [[["Well-known,", true], "wellknown"]]),
  ...check(removeSpecialCharactersV4, [
    [["♪ Hello, [Tom]!  It's 5% off 😀 ♪"], "Hello, Tom! It's 5% off"],
    [["♪ ... ♪"], ""],
  ]),
  ...check(removeSpecialCharactersFull, [[["co-operate."], "cooperate"]]),
  ...check(removeSpecialCharacter, [[["café"], "cafe"]]),
  ...check(compareTextShadow, [
    [["How are you?", "how are you"], true],
    [["How are you?", "How old are you?"], false],
    [["?!", "..."], false],
  ]),
  ...check(indexOfPlus, [
    [["It’s a Dog.", "dog "], 7],
    [["a cat", "dog"], -1],
  ]),
  ...check(youtubeParserId, [
    [["dQw4w9WgXcQ "], "dQw4w9WgXcQ"],
    [["https://www.youtube.com/watch?list=PL1&v=dQw4w9WgXcQ&t=4s"], "dQw4w9WgXcQ"],
    [["https://youtu.be/dQw4w9WgXcQ?si=abc"], "dQw4w9WgXcQ"],
    [["https://m.youtube.com/shorts/dQw4w9WgXcQ"], "dQw4w9WgXcQ"],
    [["https://example.com/watch?v=dQw4w9WgXcQ"], ""],
  ]),
  ...check(isAudioType, [
    [["https://a.example/b/word.MP3?x=1.png"], true],
    [["clip.mp4"], false],
    [["a.mp3/"], false],
  ]),
  ...check(checkIsUrlCorrect, [
    [["bbc.co.uk/news?a=1"], true],
    [["https://báo.vn:8080"], true],
    [["two words.com"], false],
    [["javascript:alert(1)"], false],
    [["apple"], false],
  ]),
  ...check(getPercelChallengePoint, [
    [[], 0],
    [[250], 100],
  ]),
  ...check(getIsDailyStreak, [
    [[1400, 1500], true],
    [[1500, 1600], false],
    [[0, 1400], false],
  ]),
  ...check(urlSpeak, [
    [["", null], ""],
    [["sounds/f.ogg", "sounds/m.mp3"], `${env.MEDIA_URL}sounds/m.mp3`],
    [["https://a.example/f.mp3", "m.mp3"], "https://a.example/f.mp3"],
  ]),
])("%s of %j gives %j", (_, given, result, tool) => {
  expect(tool(...(given as never[]))).toEqual(result);
});

test("course data addresses that differ in one sign get files of their own", () => {
  const names = ["https://a.example/u/1", "https://a.example/u_1", "https://a.example/u?1"].map(
    getFileNameCourseCache,
  );
  expect(new Set(names).size).toBe(3);
  for (const name of names) expect(name).toMatch(/^[\w.-]+$/);
});

test("shuffled words are all there", () => {
  expect(shuffleText("I see the big dog.").sort()).toEqual(["I", "big", "dog", "see", "the"]);
});

test("a picture that does not load is looked for elsewhere", async () => {
  const there = "https://i.ytimg.com/vi/abc/hqdefault.jpg";
  jest.spyOn(httpClient, "request").mockImplementation(async ({ url }) => {
    if (url !== there) throw new HttpError("status", "404", url);
    return { data: "" as never, status: 200, headers: {} };
  });
  const find = (uri: string) => new Promise((resolve) => getPathImg(uri, resolve));
  expect(await find("https://i.ytimg.com/vi/abc/maxresdefault.jpg")).toBe(there);
  expect(await find("ec/a.png")).toBe("");
  expect(await find("https://a.example/a.png")).toBe("");
});
