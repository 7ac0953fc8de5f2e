/*
 * Checks that shuffling keeps each word and drops the full stop.
 */
import { shuffleText } from "./shuffleText";

test("shuffled words are all there", () => {
  // Sorted, since the order is random; capitals come first.
  expect(shuffleText("I see the big dog.").sort()).toEqual(["I", "big", "dog", "see", "the"]);
});
