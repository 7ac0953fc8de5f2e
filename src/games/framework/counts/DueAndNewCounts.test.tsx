/*
 * Walks one mounted component through its states: counts unknown, nothing left, new terms only,
 * then both kinds. The last state offers two touches, and each has to reach its own handler once.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { DueAndNewCounts } from "./DueAndNewCounts";

test("the counts start what they count, and nothing is said before they are known", async () => {
  const review = { reviewDueFirst: jest.fn(), reviewNewFirst: jest.fn() };
  const common = { screenLayout: { width: 390, height: 844 }, ...review };
  await render(<DueAndNewCounts {...common} showLeft={false} />);
  expect(screen.queryByText(/due/)).toBeNull();
  expect(screen.getByTestId("COUNTS_LOADING")).toBeTruthy();
  // Takes the due count first, then the new one. With showLeft on, a sentence that has a count
  // ends in "left".
  const show = (due: number, added: number) =>
    screen.rerender(<DueAndNewCounts {...common} counts={{ due, new: added }} showLeft />);
  await show(0, 0);
  expect(screen.root).toHaveTextContent("All caught up!");
  await show(0, 3);
  expect(screen.root).toHaveTextContent("3 new left");
  await show(2, 3);
  expect(screen.root).toHaveTextContent("2 due and 3 new left");
  await fireEvent.press(screen.getByText("2 due"));
  await fireEvent.press(screen.getByText("3 new"));
  expect([review.reviewDueFirst.mock.calls.length, review.reviewNewFirst.mock.calls.length]).toEqual([1, 1]);
});
