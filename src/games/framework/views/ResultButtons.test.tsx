/*
 * Checks which button comes first: "Done" when nothing is due or new, "Play again" with 3 new
 * terms or without counts.
 */
import { render, screen } from "@testing-library/react-native";
import { ResultButtons } from "./ResultButtons";

test.each([
  [{ due: 0, new: 0 }, "Done"],
  [{ due: 0, new: 3 }, "Play again"],
  [undefined, "Play again"],
])("with %j left, the main button is %s", async (counts, text) => {
  await render(
    <ResultButtons
      counts={counts}
      playAgainID="AGAIN_BTN"
      playAgain={jest.fn()}
      seeWords={jest.fn()}
      quit={jest.fn()}
    />,
  );
  // The first match is the first button rendered.
  expect(screen.getAllByRole("button")[0]).toHaveTextContent(text);
});
