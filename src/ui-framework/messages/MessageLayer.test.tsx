/*
 * Follows one snack bar from the call that shows it to the press on its action, with the keyboard
 * open. It checks where the layer stands by walking up from the text through the views around it.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, Platform, StyleSheet } from "react-native";
import { MessageLayer } from "./MessageLayer";
import { showSnackBar } from "./messages";

test("a snack bar can be pressed above the keyboard, and on iOS above modals", async () => {
  const onAction = jest.fn();
  // `Infinity` sets no timer, so the bar can't leave while the test runs.
  showSnackBar({ text: "Deleted", actionText: "Undo", onAction, time: Infinity });
  await render(<MessageLayer />);
  await act(() => {
    for (const name of ["keyboardWillShow", "keyboardDidShow"])
      DeviceEventEmitter.emit(name, { endCoordinates: { height: 300 } });
  });

  const around = [];
  for (let view = screen.getByText("Deleted").parent; view; view = view.parent) around.push(view);
  const overlays = around.filter(({ type }) => type === "RNSFullWindowOverlay");
  expect(overlays.map(({ props }) => props.accessibilityContainerViewIsModal)).toEqual(
    Platform.OS === "ios" ? [false] : [],
  );
  // The keyboard's 300 outweighs the tab bar and inset, and 12 of space is added: 312.
  expect(around.map(({ props }) => StyleSheet.flatten(props.style)?.bottom)).toContain(312);

  await fireEvent.press(screen.getByText("Undo"));
  expect(onAction).toHaveBeenCalledTimes(1);
});
