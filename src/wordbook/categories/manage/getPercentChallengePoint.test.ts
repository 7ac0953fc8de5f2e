/*
 * Checks both ends of the scale: missing points give 0, and 250 give 100.
 */
import { getPercentChallengePoint } from "./getPercentChallengePoint";

test("a bar is never more than full", () => {
  expect([undefined, 250].map(getPercentChallengePoint)).toEqual([0, 100]);
});
