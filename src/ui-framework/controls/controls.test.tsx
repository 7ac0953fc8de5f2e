/*
 * Renders the basic controls and checks what a user or a screen reader meets: presses, roles,
 * labels and error messages. Each test stands alone and passes its own props.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { typography } from "@/core/theme/typography";
import { Button } from "./Button";
import { DefaultText } from "./DefaultText";
import { SwitchRow } from "./SwitchRow";
import { textButtonStyles } from "./TextButtonStyles";
import { TextField } from "./TextField";

// A plain string stands in as a host component, so the tests don't load the icon font.
jest.mock("@expo/vector-icons/Feather", () => "Feather");

// One mock counts through all three renders. The last press shows that the button does answer once
// neither flag is set, so the silence before it means something.
test("a busy or disabled button takes no press", async () => {
  const onPress = jest.fn();
  const view = await render(<Button text="Save" busy onPress={onPress} />);
  await fireEvent.press(screen.getByText("Save"));
  await view.rerender(<Button text="Save" disabled onPress={onPress} />);
  await fireEvent.press(screen.getByText("Save"));
  expect(onPress).not.toHaveBeenCalled();
  await view.rerender(<Button text="Save" onPress={onPress} />);
  await fireEvent.press(screen.getByText("Save"));
  expect(onPress).toHaveBeenCalledTimes(1);
});

// The cast gets an unknown size past the compiler to reach the check at run time. Both the 22 and
// the message match the height entries in `getButtonMetric`.
test("a button never comes without a size", () => {
  expect(textButtonStyles.getHeightBySize(ButtonSize.X_SMALL)).toBe(22);
  expect(() => textButtonStyles.getHeightBySize("HUGE" as ButtonSize)).toThrow("current 15 error");
});

test("a password can be shown, and says what is wrong with it", async () => {
  await render(<TextField label="Password" secureTextEntry value="123" error="At least 8 characters" />);
  expect(screen.getByRole("alert")).toHaveTextContent("At least 8 characters");
  expect(screen.getByLabelText("Password")).toHaveProp("secureTextEntry", true);
  // A label given as a string must match in full, so "Password" finds the field and not this
  // button.
  await fireEvent.press(screen.getByLabelText("Show password"));
  expect(screen.getByLabelText("Password")).toHaveProp("secureTextEntry", false);
});

test("the whole row switches, and tells screen readers its state", async () => {
  const onChange = jest.fn();
  await render(<SwitchRow leftText="Phonetics" value={false} onChange={onChange} />);
  expect(screen.getByRole("switch")).not.toBeChecked();
  await fireEvent.press(screen.getByText("Phonetics"));
  expect(onChange).toHaveBeenCalledWith(true);
});

test("a Chinese text keeps the weight of the cut that it can't be written in", async () => {
  await render(<DefaultText style={typography.title}>设置</DefaultText>);
  // The style is read as one flat object. The family must be gone while the weight stays at 700.
  const { fontFamily, fontWeight } = screen.getByText("设置").props.style;
  expect({ fontFamily, fontWeight }).toEqual({ fontFamily: undefined, fontWeight: "700" });
});
