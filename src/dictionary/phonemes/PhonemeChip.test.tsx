/*
 * Draws the chip and checks the two signs a code can carry, the end of a syllable and silence, and
 * that a press handler makes it a button.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { PhonemeChip } from "./PhonemeChip";

const draw = async (text: string) => {
  // The styles arrive as a nested list. Flattening gives the values that win.
  const view = await render(<PhonemeChip text={text} />);
  return StyleSheet.flatten(view.root?.props.style);
};

test("a comma ends a syllable, and silence has no frame", async () => {
  expect(await draw("AH,")).toMatchObject({ marginRight: expect.any(Number) });
  expect(screen.getByText("ə")).toBeTruthy();
  // Without the comma the key must be absent, not merely zero.
  expect(await draw("AH")).not.toHaveProperty("marginRight");
  expect(await draw("SIL")).toMatchObject({ borderColor: "transparent" });
});

test("a phoneme that can be heard is a button with its letters as name", async () => {
  const onPress = jest.fn();
  await render(<PhonemeChip text="SH" onPress={onPress} />);
  await fireEvent.press(screen.getByRole("button", { name: "ʃ" }));
  expect(onPress).toHaveBeenCalled();
});
