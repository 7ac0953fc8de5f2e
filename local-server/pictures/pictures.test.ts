/*
 * Checks that a word gets the drawing of the thing itself, or none at all.
 */
import { findPictureOf, findPictures } from "./pictures";

test("a word gets no picture of something that is only related to it", () => {
  const pictures = { Rabbit: "rabbit", apples: "red-apple", car: "automobile", angry: "angry-face" };
  for (const [word, name] of Object.entries(pictures))
    expect(findPictureOf(word, "")).toMatch(new RegExp(`/${name}\\.svg$`));
  const others = ["cup", "cake", "high school", "London", "wouldn't", "take", "give up", "lawyer", "fly"];
  // Comparing the words that did find something makes a failure name them.
  expect(others.filter((word) => findPictures(word).length > 0)).toEqual([]);
});
