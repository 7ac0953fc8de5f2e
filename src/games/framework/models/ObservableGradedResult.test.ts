/*
 * Checks grades at a shared border, in a lower range, below all ranges and without answers.
 */
import { ObservableGradedResult } from "./ObservableGradedResult";

test("a grade is that of the first range that holds the percentage", () => {
  const scale = { A: [90, 100], B: [50, 90] } as const;
  const grade = (...attempts: [number, number]) => new ObservableGradedResult(scale, ...attempts).grade;
  // 90% lies in both ranges, and A comes first.
  expect([grade(9, 1), grade(89, 11), grade(1, 9), grade(0, 0)]).toEqual(["A", "B", undefined, undefined]);
});
