import { courses, getLessons, splitRows } from "../courses/catalogue";
import { drawingNames, publicSets } from "../library/publicSets";
import { articles } from "../news/articles";
import { findPictureOf, findPictures, getPictureOf } from "./pictures";

test("a word gets no picture of something that is only related to it", () => {
  const pictures = { Rabbit: "rabbit", apples: "red-apple", car: "automobile", angry: "angry-face" };
  for (const [word, name] of Object.entries(pictures))
    expect(findPictureOf(word, "")).toMatch(new RegExp(`/${name}\\.svg$`));
  const others = ["cup", "cake", "high school", "London", "wouldn't", "take", "give up", "lawyer", "fly"];
  expect(others.filter((word) => findPictures(word).length > 0)).toEqual([]);
});

test("every drawing that the sample content names exists", () => {
  const names = [
    ...courses.flatMap(getLessons).flatMap(({ words }) => splitRows(words).map((row) => row[5])),
    ...articles.map(({ picture }) => ("drawing" in picture ? picture.drawing : "")),
    ...publicSets.map(({ picture }) => picture),
    ...Object.values(drawingNames),
  ];
  expect(names.filter((name) => name && !getPictureOf(name, ""))).toEqual([]);
});
