/*
 * Renders the real `NavigationRoot`, sends it keyboard events by hand and reads the bottom padding
 * of each room, along with the inset that its screen sees. The last cases put a fake focused field
 * into a fake list and check where it is scrolled to. Each test begins with a new stack that holds
 * one page, and ends with the keyboard hidden.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, Platform, StyleSheet, Text, TextInput } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Navigation } from "./Navigation";
import { NavigationRoot } from "./NavigationRoot";

// Jest lifts this above the imports, so the navigation code gets the fixed window too. The sums
// below rest on its height of 800 and bottom inset of 30.
jest.mock("react-native-safe-area-context", () => ({
  ...jest.requireActual("react-native-safe-area-context"),
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: 400, height: 800 },
    insets: { top: 40, right: 0, bottom: 30, left: 0 },
  },
}));

const isIos = Platform.OS === "ios";
let pageId = "";

function Shown({ componentId }: { componentId: string }) {
  // Keeps the first id, the page's: the light box draws the same component and must not replace
  // it.
  pageId ||= componentId;
  return <Text>{`keeps ${useSafeAreaInsets().bottom} free`}</Text>;
}

/** A keyboard that covers the lowest 300 points, as each system reports it. */
const showKeyboard = () =>
  act(() =>
    DeviceEventEmitter.emit(isIos ? "keyboardWillShow" : "keyboardDidShow", {
      endCoordinates: { screenY: 500, height: isIos ? 300 : 270 },
    }),
  );
const hideKeyboard = () =>
  act(() => DeviceEventEmitter.emit(isIos ? "keyboardWillHide" : "keyboardDidHide", {}));
/**
 * Lists the page's room before the light box's, even when the page counts as hidden.
 */
const getRooms = () =>
  screen
    .getAllByTestId("KEYBOARD_ROOM", { includeHiddenElements: true })
    .map(({ props }) => StyleSheet.flatten(props.style).paddingBottom);
const layOut = (view: Parameters<typeof fireEvent>[0], height: number) =>
  fireEvent(view, "layout", { nativeEvent: { layout: { height } } });

beforeEach(async () => {
  pageId = "";
  for (const name of ["page", "box"]) Navigation.registerComponent(name, () => ({ component: Shown }));
  Navigation.closeAll();
  await Navigation.setRoot({ stack: { name: "page" } });
  await render(<NavigationRoot pageColor="white" />);
});
afterEach(hideKeyboard);

test("a screen ends at the keyboard, with its own offset and without what a tab bar keeps free", async () => {
  await showKeyboard();
  // Both systems must come to 300, though the Android event gives a height of 270.
  expect(getRooms()).toEqual([300]);
  // The keyboard covers the whole inset of 30, so none is left to keep free.
  expect(screen.getByText("keeps 0 free")).toBeVisible();

  await act(() => Navigation.mergeOptions(pageId, { keyboardOffset: 20 }));
  expect(getRooms()).toEqual([320]);
  await layOut(screen.getByTestId("KEYBOARD_ROOM"), 720);
  // A room of 720 in a window of 800 leaves 80 to the tab bar, which the keyboard covers first:
  // 300 + 20 - 80 = 240.
  expect(getRooms()).toEqual([240]);

  await hideKeyboard();
  expect(getRooms()).toEqual([0]);
  expect(screen.getByText("keeps 30 free")).toBeVisible();
});

test("a light box that opens over the keyboard makes room, and the screen under it stays whole", async () => {
  await showKeyboard();
  await act(() => Navigation.showLightBox({ name: "box" }).shown);
  // The page has lost the focus, so it no longer counts the keyboard.
  expect(getRooms()).toEqual([0, 300]);
});

test.each([
  ["under the keyboard is scrolled to", { top: 600, bottom: 650 }, [[{ y: 216 }]]],
  ["taller than the room keeps its beginning", { top: 200, bottom: 900 }, [[{ y: 150 }]]],
  ["in view stays", { top: 200, bottom: 250 }, []],
])("a field %s", async (_name, place, scrolls) => {
  const scrollTo = jest.fn();
  const list = {
    scrollTo,
    scrollTop: 50,
    scrollHeight: 1000,
    clientHeight: 400,
    // The list shows 100 to 500 and is scrolled by 50. A field that ends at 650 is 150 too low: 50
    // + 150 and 16 more make 216. The tall one moves its top from 200 to 100: 50 + 100 = 150.
    getBoundingClientRect: () => ({ top: 100, bottom: 500 }),
  };
  // A bare parent lies between field and list, so the search must climb past it.
  const field = { parentElement: { parentElement: list }, getBoundingClientRect: () => place };
  jest.spyOn(TextInput.State, "currentlyFocusedInput").mockImplementation(jest.fn().mockReturnValue(field));
  await showKeyboard();
  const [content] = screen.getByTestId("KEYBOARD_ROOM").children;
  // The content's layout event starts the scrolling, and only while there is room for a keyboard,
  // so the keyboard has to come first.
  if (typeof content === "object") await layOut(content, 500);
  expect(scrollTo.mock.calls).toEqual(scrolls);
});
