import { courses, getLessons, splitRows } from "../courses/catalogue";
import { drawingNames, publicSets } from "../library/publicSets";
import { articles } from "../news/articles";
import { getPictureOf } from "./pictures";

test("a word gets no picture of something that is only related to it", () => {
  expect(getPictureOf("Rabbit", "")).toMatch(/\/rabbit\.svg$/);
  expect(["cup", "cake", "salary"].map((word) => getPictureOf(word, ""))).toEqual(["", "", ""]);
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
