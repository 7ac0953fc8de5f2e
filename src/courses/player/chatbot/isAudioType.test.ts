/*
 * Checks that a query and capitals don't hide a sound's extension.
 */
import { isAudioType } from "./isAudioType";

test.each([
  ["https://a.example/b/word.MP3?x=1.png", true],
  ["clip.mp4", false],
  ["a.mp3/", false],
])("%s is a sound: %s", (path, expected) => {
  expect(isAudioType(path)).toBe(expected);
});
