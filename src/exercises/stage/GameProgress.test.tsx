/*
 * Renders one progress row through three steps, because its number depends on earlier renders as
 * well as on the current props.
 */
import { render, screen } from "@testing-library/react-native";
import { GameProgress } from "./GameProgress";

test("the number of a question stays while its answer is shown", async () => {
  await render(<GameProgress done={9} total={13} />);
  expect(screen.getByText("10 / 13")).toBeOnTheScreen();
  // The component still holds 9 as its place.
  await screen.rerender(<GameProgress done={10} total={13} isAnswered />);
  expect(screen.getByText("10 / 13")).toBeOnTheScreen();
  await screen.rerender(<GameProgress done={10} total={13} />);
  expect(screen.getByText("11 / 13")).toBeOnTheScreen();
});
