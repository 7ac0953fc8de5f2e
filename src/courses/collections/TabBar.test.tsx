/*
 * Renders the bar with three named tabs and an untitled fourth, whose place the last button takes,
 * then checks where the line stands and what a press on the tab in front does.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Animated, Text } from "react-native";
import { TabBar } from "./TabBar";

const colors = { underlineColor: "blue", activeTextColor: "blue", inactiveTextColor: "gray" };

test("the line is as wide as a page's share, and leaves room for the button behind the names", async () => {
  const goToPage = jest.fn();
  await render(
    <TabBar
      {...colors}
      tabs={["One", "Two", "Three", ""]}
      activeTab={1}
      goToPage={goToPage}
      scrollValue={new Animated.Value(1)}
      containerWidth={360}
      lastButton={<Text>Filter</Text>}
    />,
  );
  // 360 over 3 named tabs is 120. The button takes 34 off each step, so page 1 puts the line at
  // 86.
  expect(screen.getByTestId("UNDERLINE")).toHaveStyle({ width: 120, transform: [{ translateX: 86 }] });
  expect(screen.getByText("Filter")).toBeTruthy();
  // Pressed once more, the page in front may go back to its top.
  await fireEvent.press(screen.getByRole("tab", { name: "Two", selected: true }));
  expect(goToPage).toHaveBeenCalledWith(1);
});
