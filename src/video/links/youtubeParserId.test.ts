/*
 * Checks bare ids and ids within links: outer spaces go, v= may follow other parameters, and
 * another host gives an empty string.
 */
import { youtubeParserId } from "./youtubeParserId";

test.each([
  ["dQw4w9WgXcQ ", "dQw4w9WgXcQ"],
  ["https://www.youtube.com/watch?list=PL1&v=dQw4w9WgXcQ&t=4s", "dQw4w9WgXcQ"],
  ["https://youtu.be/dQw4w9WgXcQ?si=abc", "dQw4w9WgXcQ"],
  ["https://m.youtube.com/shorts/dQw4w9WgXcQ", "dQw4w9WgXcQ"],
  ["https://example.com/watch?v=dQw4w9WgXcQ", ""],
])("%j names the video %j", (text, expected) => {
  expect(youtubeParserId(text)).toBe(expected);
});
