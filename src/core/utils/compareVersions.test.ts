/*
 * Pins down that parts compare as numbers, so 1.10 is later than 1.9, and how missing parts count.
 */
import { compareVersions } from "./compareVersions";

test.each([
  ["1.2", "1.2.0", {}, -1],
  ["1.2", "1.2.0", { zeroExtend: true }, 0],
  ["1.2.1", "1.2", {}, 1],
  ["1.10", "1.9", {}, 1],
  ["1.2b", "1.2", {}, Number.NaN],
  ["1.01", "1.1", {}, 0],
  ["", "1", {}, -1],
])("%s against %s with %j gives %s", (a, b, options, result) => {
  // `toBe` treats NaN as equal to itself, which `===` would not.
  expect(compareVersions(a, b, options)).toBe(result);
});
