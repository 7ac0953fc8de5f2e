/*
 * Runs the shared navigation service against a mounted root and checks what is drawn, what the
 * components hear and how deep the routes go. Nearly every screen is the same small component,
 * which notes its id under its name and writes its events to a common log. Tests look ids up by
 * name, so a screen must have been drawn before it can be pushed from or closed. The service
 * outlives each test: a new root is set before rendering, and open light boxes have to be closed,
 * since a new root keeps them.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { NavigationBar } from "expo-navigation-bar";
import { useEffect, useState } from "react";
import { BackHandler, Platform, Text } from "react-native";
import { Navigation } from "./Navigation";
import { NavigationRoot } from "./NavigationRoot";
import type { ComponentEvents, NavigationOptions } from "./types";

// Draws nothing but records its props, which the test about the clock and the system's buttons
// reads back.
jest.mock("expo-navigation-bar", () => ({ NavigationBar: jest.fn(() => null) }));

const log: string[] = [];
/**
 * The id drawn last under each name. It is not emptied between tests, but a screen that is drawn
 * again overwrites its entry.
 */
const ids: Record<string, string> = {};
/**
 * Handlers that a test adds for a name. They are spread last in `Shown`, so they replace the
 * logging ones, and must be set before the screen mounts.
 */
const heard: Record<string, ComponentEvents> = {};

function Shown({ componentId, word }: { componentId: string; word?: string }) {
  // Looked up once, because the service forgets a component after it closes and a later drawing
  // would find no name.
  const [name] = useState(() => Navigation.getComponent(componentId)?.name ?? "");
  ids[name] = componentId;
  useEffect(() => {
    const events: ComponentEvents = {
      componentDidAppear: () => log.push(`${name} appears`),
      componentDidDisappear: () => log.push(`${name} disappears`),
      ...heard[name],
    };
    // The returned function unbinds the events when the component unmounts.
    return Navigation.bindComponent(events, componentId);
  }, [name, componentId]);
  return <Text>{`${name} ${word ?? ""}`.trim()}</Text>;
}

/**
 * Sets a new root from an effect's cleanup, so the call comes while React is still taking the
 * component apart.
 */
function SetsRootOnLeaving() {
  useEffect(() => () => void Navigation.setRoot({ stack: { name: "word" } }), []);
  return null;
}

/**
 * The loader answers without a promise, so a screen opens within the call that asks for it.
 * Registering a name again also drops the screen kept for it, which gives each test a fresh load.
 */
function register(name: string, getOptions?: () => NavigationOptions) {
  const load = jest.fn(() => ({ component: Shown, getOptions }));
  Navigation.registerComponent(name, load);
  return load;
}

const idOf = (name: string) => ids[name] ?? "";
const tab = (name: string, text: string) => ({
  component: { name },
  options: { bottomTab: { text, testID: `TAB_${name}` } },
});
/**
 * `BAR` is the id under which options are merged into the tabs. Home has position 0 and is in
 * front at first.
 */
const openTabs = () =>
  Navigation.setRoot({ bottomTabs: { id: "BAR", children: [tab("home", "Home"), tab("list", "List")] } });

beforeEach(async () => {
  log.length = 0;
  for (const name of ["home", "list", "word", "modal", "box"]) register(name);
  for (const name of Object.keys(heard)) delete heard[name];
  Navigation.setDefaultOptions({});
});

test("a word pushed on the list comes with its properties, and going back tells both screens", async () => {
  // No view is attached yet, so the service keeps this state itself and the container starts from
  // it.
  await Navigation.setRoot({ stack: { name: "list" } });
  await render(<NavigationRoot pageColor="white" />);
  await act(() => Navigation.push(idOf("list"), { name: "word", passProps: { word: "apple" } }).shown);
  expect(screen.getByText("word apple")).toBeVisible();
  expect(screen.queryByText("list")).toBeNull();

  await act(() => Navigation.dismiss(idOf("word")));
  expect(screen.getByText("list")).toBeVisible();
  // Those that leave are told before those that arrive, so "list disappears" comes ahead of "word
  // appears".
  expect(log).toEqual(["list appears", "list disappears", "word appears", "word disappears", "list appears"]);
});

test("a screen is loaded when it is first opened, and a double tap opens it once", async () => {
  const load = register("word");
  await Navigation.setRoot({ stack: { name: "list" } });
  await render(<NavigationRoot pageColor="white" />);
  expect(load).not.toHaveBeenCalled();
  await act(async () => {
    // The first call has already placed its screen when the second is made. The second finds the
    // same opener and name in front, less than 600 ms old, and opens nothing.
    await Promise.all([1, 2].map(() => Navigation.push(idOf("list"), { name: "word" }).shown));
  });
  expect(load).toHaveBeenCalledTimes(1);
  // The number of loads would be 1 even with two screens, as loaded code is kept by name. The
  // depth shows that only one opened.
  expect(Navigation.depth).toBe(1);
});

test("a light box that is asked for again while it loads opens once, as it was asked for last", async () => {
  // A promise keeps the first box loading while the second is asked for. The second call takes the
  // first off the loading list, so its code arrives without opening anything.
  Navigation.registerComponent("box", async () => ({ component: Shown }));
  await Navigation.setRoot({ stack: { name: "list" } });
  await render(<NavigationRoot pageColor="white" />);
  const show = (word: string) => Navigation.showLightBox({ name: "box", passProps: { word } }).shown;
  await act(() => Promise.all([show("first"), show("second")]));
  expect(Navigation.depth).toBe(1);
  expect(screen.getByText("box second")).toBeOnTheScreen();
  // Without this the box would lie over the root of the next test.
  await act(() => Navigation.closeAll());
});

test("a screen in the place of another is not opened by a second tap, and back leads past both", async () => {
  await Navigation.setRoot({ stack: { name: "home" } });
  await render(<NavigationRoot pageColor="white" />);
  // With the clock held at 0 both taps fall within the 600 ms, however slowly the test runs.
  jest.spyOn(Date, "now").mockReturnValue(0);
  const tap = () => act(() => Navigation.push(idOf("home"), { name: "list" }).shown);
  await tap();
  await act(() => Navigation.replace(idOf("list"), { name: "word" }).shown);
  // `word` has taken over the tap that opened `list`: opener `home`, name `list`, time 0. This tap
  // matches it, and 0 - 0 is below 600, so no second `list` opens.
  await tap();
  jest.mocked(Date.now).mockRestore();
  expect(screen.getByText("word")).toBeOnTheScreen();
  const onClosed = jest.fn();
  Navigation.whenClosed(idOf("word"), onClosed);
  // The callback would have run at once if `word` were not open.
  expect(onClosed).not.toHaveBeenCalled();
  await act(() => void Navigation.goBack());
  expect(screen.getByText("home")).toBeOnTheScreen();
  // The check unsubscribes before it calls back, so later changes do not call it again.
  expect(onClosed).toHaveBeenCalledTimes(1);
});

test("back closes the light box, then the modal, then the pushed screen, and leaves the root", async () => {
  await openTabs();
  await render(<NavigationRoot pageColor="white" />);
  await act(() => Navigation.push(idOf("home"), { name: "word" }).shown);
  await act(() => Navigation.showModal({ name: "modal" }).shown);
  await act(() => Navigation.showLightBox({ name: "box" }).shown);
  // The page under a light box can be seen, but not reached by a screen reader.
  expect(screen.getByText("box")).toBeOnTheScreen();
  expect(screen.queryByText("modal")).toBeNull();
  expect(screen.getByText("modal", { includeHiddenElements: true })).toBeOnTheScreen();

  // What is in front after each step back: the box leaves the modal, the modal leaves `word`, and
  // `word` leaves `home`.
  for (const left of ["modal", "word", "home"]) {
    await act(() => expect(Navigation.goBack()).toBe(true));
    expect(screen.getByText(left)).toBeOnTheScreen();
  }
  expect(Navigation.goBack()).toBe(false);
});

test("a component in front may keep the back button to itself", async () => {
  heard.word = { onBackPress: () => true };
  await Navigation.setRoot({ stack: { name: "list" } });
  await render(<NavigationRoot pageColor="white" />);
  await act(() => Navigation.push(idOf("list"), { name: "word" }).shown);
  await act(() => expect(Navigation.goBack()).toBe(true));
  // `goBack` answers true both when it closes a screen and when the component handles the press,
  // so only the text tells that `word` stayed.
  expect(screen.getByText("word")).toBeOnTheScreen();
});

test("tabs are drawn from their options, keep their stacks and can be selected by merging", async () => {
  register("word", () => ({ bottomTabs: { visible: false } }));
  await openTabs();
  await render(<NavigationRoot pageColor="white" />);
  expect(screen.getByRole("tab", { name: "Home" })).toBeSelected();
  await fireEvent.press(screen.getByTestId("TAB_list"));
  expect(screen.getByRole("tab", { name: "List" })).toBeSelected();
  expect(screen.getByText("list")).toBeOnTheScreen();

  await act(() => Navigation.push(idOf("list"), { name: "word" }).shown);
  expect(screen.queryByRole("tablist")).toBeNull();
  // The index is taken out before the rest is merged, so it selects the tab once and does not stay
  // behind as an option.
  await act(() => Navigation.mergeOptions("BAR", { bottomTabs: { currentTabIndex: 0 } }));
  expect(screen.getByText("home")).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId("TAB_list"));
  // Changing tabs moved only the index; the list's stack still has `word` on top.
  expect(screen.getByText("word")).toBeOnTheScreen();
  await act(() => Navigation.popToRoot(idOf("word")));
  expect(screen.getByText("list")).toBeOnTheScreen();
});

test("options: defaults, then those of the screen, then the opener's, then merged ones", async () => {
  // Read each time the options are asked for, so changing it later acts like a change of theme.
  let ground = "white";
  register("word", () => ({ layout: { componentBackgroundColor: ground }, keyboardOffset: 1 }));
  Navigation.setDefaultOptions({ popGesture: true, keyboardOffset: 0 });
  await Navigation.setRoot({ stack: { name: "list" } });
  await render(<NavigationRoot pageColor="white" />);
  const options = { statusBar: { visible: false } };
  await act(() => Navigation.push(idOf("list"), { name: "word", options }).shown);
  const word = () => Navigation.getOptions(idOf("word"));
  // The screen's offset of 1 covers the default 0, while `popGesture` comes from the defaults
  // alone.
  expect(word()).toMatchObject({ popGesture: true, keyboardOffset: 1, ...options });

  await act(() => Navigation.mergeOptions(idOf("word"), { keyboardOffset: 2 }));
  ground = "black";
  await act(() => Navigation.refreshOptions());
  // Refreshing asks the screen again, which gives black and an offset of 1. Merged and opener's
  // options are kept apart and laid over that, so the offset stays 2.
  expect(word()).toMatchObject({
    layout: { componentBackgroundColor: "black" },
    keyboardOffset: 2,
    ...options,
  });
});

test("over a film that fills the display stand neither the clock nor the system's buttons", async () => {
  register("word", () => ({ statusBar: { visible: false, style: "light" } }));
  await Navigation.setRoot({ stack: { name: "word" } });
  await render(<NavigationRoot pageColor="white" />);
  // iPhones ask the screen in front.
  const bars =
    Platform.OS === "ios" ? JSON.stringify(screen.toJSON()) : jest.mocked(NavigationBar).mock.lastCall?.[0];
  // The pattern needs both properties side by side in the drawn tree. Elsewhere the last
  // properties given to the mocked bar are compared.
  expect(bars).toEqual(
    Platform.OS === "ios"
      ? expect.stringMatching(/"statusBarHidden":true,"statusBarStyle":"light"/)
      : { hidden: true, style: "light" },
  );
});

test("replacing the root closes modals, keeps light boxes and drops screens that are still loading", async () => {
  await openTabs();
  await render(<NavigationRoot pageColor="white" />);
  let finish = () => {};
  Navigation.registerComponent(
    "slow",
    () =>
      new Promise((resolve) => {
        // Lets the test decide when the code arrives. `finish` does nothing until the loader has
        // run.
        finish = () => resolve({ component: () => <Text>slow</Text> });
      }),
  );
  await act(() => Navigation.showModal({ name: "modal" }).shown);
  await act(() => Navigation.showLightBox({ name: "box" }).shown);
  // Not awaited here, as it settles only after `finish` is called.
  const opening = Navigation.push(idOf("home"), { name: "slow" }).shown;
  await act(() => Navigation.setRoot({ stack: { name: "word" } }));
  finish();
  // The new root has emptied the loading list, so the late code places no screen, yet the promise
  // still resolves.
  await act(() => opening);
  expect(screen.getByText("box")).toBeOnTheScreen();
  await act(() => Navigation.dismiss(Navigation.frontLightBoxId ?? ""));
  expect(screen.getByText("word")).toBeOnTheScreen();
  // Zero means that neither the modal nor the slow screen is left above the root.
  expect(Navigation.depth).toBe(0);
});

test("a root that is set while a light box is being taken apart hears that it appears", async () => {
  await openTabs();
  await render(<NavigationRoot pageColor="white" />);
  Navigation.registerComponent("leaving", () => ({ component: SetsRootOnLeaving }));
  await act(() => Navigation.showLightBox({ name: "leaving" }).shown);
  // Leaves only what is heard from the closing onwards.
  log.length = 0;
  await act(() => Navigation.dismiss(Navigation.frontLightBoxId ?? ""));
  // `home` leaves without appearing again first, so it had counted as shown under the light box
  // all along.
  expect(log).toEqual(["home disappears", "word appears"]);
});

test("the phone's back button closes what is in front", async () => {
  // Must be in place before rendering, which is when the root adds its listener.
  const listen = jest.spyOn(BackHandler, "addEventListener");
  await Navigation.setRoot({ stack: { name: "list" } });
  await render(<NavigationRoot pageColor="white" />);
  await act(() => Navigation.push(idOf("list"), { name: "word" }).shown);
  // The latest listener is asked first.
  const press = listen.mock.calls.at(-1)?.[1] as () => boolean;
  await act(() => expect(press()).toBe(true));
  expect(screen.getByText("list")).toBeOnTheScreen();
  // False tells the phone that nothing was closed, so its own handling follows.
  expect(press()).toBe(false);
});
