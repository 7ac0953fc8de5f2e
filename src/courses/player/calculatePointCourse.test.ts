/*
 * Checks how failures, penalties and the spoken score turn into points and bonus, with one set of
 * points for all rows.
 */
import { calculatePointCourse } from "./calculatePointCourse";
import { ModeCourseGame } from "./ModeCourseGame";

test.each([
  [ModeCourseGame.MULTIPLE_CHOICE, 0, 0, { point: 10, bonus: 5 }],
  [ModeCourseGame.MULTIPLE_CHOICE, 1, 0, { point: 5, bonus: 0 }],
  [ModeCourseGame.MULTIPLE_CHOICE, 2, 0, { point: 0, bonus: 0 }],
  [ModeCourseGame.FILL_IN_THE_BLANK, 0, 1, { point: 5, bonus: 0 }],
  [ModeCourseGame.REARRANGE, 0, 1, { point: 5, bonus: 0 }],
  [ModeCourseGame.CONTENT_PAGE, 0, 1, { point: 10, bonus: 5 }],
  [ModeCourseGame.SPEAK, 0, 1, { point: 8, bonus: 4 }],
  [ModeCourseGame.SPEAK, 1, 1, { point: 8, bonus: 0 }],
])("a lesson gives %s after %d failures and %d penalties %j", (mode, failures, penalties, result) => {
  // One penalty on a blank gives 10 × (1 − 0.5) = 5 and no bonus; speech gives 10 × 80 / 100 = 8,
  // with 4 as bonus on the first try. Two failures read past the end of scores, which gives 0.
  const points = { scores: [10, 5], bonus: 0.5, scorePerFalse: 0.5 };
  expect(calculatePointCourse(points, { mode, failures, penalties, speakScore: 80 })).toEqual(result);
});
