/*
 * Checks the smaller text tools by a table of arguments and results, and the search for a picture
 * against a replaced HTTP client. The table is built per tool, then flattened, so that one test
 * body serves them all. No request leaves the test, because the client's `request` is mocked
 * before the first picture is looked for.
 */
import { env } from "../config/env";
import { HttpError } from "../request/HttpError";
import { httpClient } from "../request/httpClient";
import { decodeHTMLEntities } from "./decodeHTMLEntities";
import { fetchPathImg } from "./fetchPathImg";
import { indexOfPlus } from "./indexOfPlus";
import { removeEnterCharacters } from "./removeEnterCharacters";
import {
  removeSpecialCharacter,
  removeSpecialCharacters,
  removeSpecialCharactersForSpeak,
  removeSpecialCharactersFull,
  removeSpecialCharactersV4,
} from "./removeSpecialCharacters";
import { urlSpeak } from "./urlSpeak";

/**
 * Puts the name of the tool first for the test's title and the tool itself last, where the title
 * does not print it. Parameters typed as `never` let tools of different signatures share one
 * table.
 */
const check = (tool: (...given: never[]) => unknown, cases: [given: unknown[], result: unknown][]) =>
  cases.map(([given, result]) => [tool.name, given, result, tool] as const);

test.each([
  ...check(decodeHTMLEntities, [
    [["Tom &amp; Jerry&#39;s caf&eacute; &bogus;"], "Tom & Jerry's café &bogus;"],
  ]),
  ...check(removeEnterCharacters, [[["one\r\ntwo\nthree"], "one two three"]]),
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
  ...check(indexOfPlus, [
    [["It’s a Dog.", "dog "], 7],
    [["a cat", "dog"], -1],
  ]),
  ...check(urlSpeak, [
    [["", null], ""],
    [["sounds/f.ogg", "sounds/m.mp3"], `${env.MEDIA_URL}sounds/m.mp3`],
    [["https://a.example/f.mp3", "m.mp3"], "https://a.example/f.mp3"],
  ]),
])("%s of %j gives %j", (_, given, result, tool) => {
  expect(tool(...(given as never[]))).toEqual(result);
});

// Only the hqdefault picture answers; other addresses fail with a 404. So the larger picture of
// the same video leads to it, and the other two end in an empty text.
test("a picture that does not load is looked for elsewhere", async () => {
  const there = "https://i.ytimg.com/vi/abc/hqdefault.jpg";
  jest.spyOn(httpClient, "request").mockImplementation(async ({ url }) => {
    if (url !== there) throw new HttpError("status", "404", url);
    return { data: "" as never, status: 200, headers: {} };
  });
  // Turns the callback into a promise, which settles with the first value it is given.
  const find = (uri: string) => new Promise((resolve) => fetchPathImg(uri, resolve));
  expect(await find("https://i.ytimg.com/vi/abc/maxresdefault.jpg")).toBe(there);
  expect(await find("ec/a.png")).toBe("");
  expect(await find("https://a.example/a.png")).toBe("");
});
