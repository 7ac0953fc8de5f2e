/*
 * Checks that small controls can be hit and that single words can be reached without touch, by
 * sending the layout and accessibility events by hand.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Touchable } from "./Touchable";
import { WordsText } from "./WordsText";

// Each side gets half of what is lacking: (44 - 18) / 2 = 13 across, (44 - 36) / 2 = 4 down. A
// side of 60 or 90 lacks nothing and stays at 0.
test.each([
  [18, 60, { left: 13, right: 13, top: 0, bottom: 0 }],
  [90, 36, { left: 0, right: 0, top: 4, bottom: 4 }],
])("a control of %i by %i reaches 44 points both ways", async (width, height, hitSlop) => {
  await render(<Touchable aria-label="Bell" />);
  await fireEvent(screen.getByRole("button"), "layout", { nativeEvent: { layout: { width, height } } });
  expect(screen.getByRole("button")).toHaveProp("hitSlop", hitSlop);
});

test("a screen reader can choose each word of a text, also one that comes twice", async () => {
  // The box is 200 by 20 with its corner at 10, 300 on the page, so its middle is 110, 310, the
  // point expected below.
  jest
    .spyOn(Text.prototype as { measure(answer: (...box: number[]) => void): void }, "measure")
    .mockImplementation((answer) => answer(0, 0, 200, 20, 10, 300));
  const onWord = jest.fn();
  await render(
    <WordsText
      testID="LINE"
      text="No, no rain."
      kind="body"
      getWordStyle={() => undefined}
      onWord={onWord}
    />,
  );
  const line = screen.getByTestId("LINE");
  const actions: { name: string; label: string }[] = line.props.accessibilityActions;
  expect(actions.map(({ label }) => label)).toEqual(["No", "no", "rain"]);

  // The second action is the lower-case "no", told from the first by its index 4.
  await fireEvent(line, "accessibilityAction", { nativeEvent: { actionName: actions[1]?.name } });
  expect(onWord).toHaveBeenCalledWith({ word: "no", index: 4 }, { nativeEvent: { pageX: 110, pageY: 310 } });
});
