/*
 * Checks both sides of the steps at 100 and 1,000, the minimum, and large numbers left uncut.
 */
import { floorNumber } from "./floorNumber";

test.each([
  [3, 10],
  [45, 40],
  [100, 100],
  [101, 100],
  [999, 900],
  [1001, 1000],
  [10_000, 10_000],
  [12_345, 12_345],
])("a chart of %i ends at %i", (value, end) => {
  expect(floorNumber(value)).toBe(end);
});
