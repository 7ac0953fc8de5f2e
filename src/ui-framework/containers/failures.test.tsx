/*
 * Breaks one part of a screen or light box at a time and checks that the failure is reported and
 * that the user can still get out. The module variable `broken` names the part, and `attempt`,
 * called from each of them, throws when its turn comes. `beforeEach` mends everything and opens
 * the home screen, whose view hands out the `navigator` that the tests use to open the others.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { ObservableThemeStore } from "@/core/store/ObservableThemeStore";
import { ServiceRegistry, type Services } from "@/core/store/ServiceRegistry";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { Navigation } from "@/platform/navigation";
import { ObservableLightBox } from "../models/ObservableLightBox";
import { ObservableScreen } from "../models/ObservableScreen";
import { ObservableScreenRegistry } from "../models/ObservableScreenRegistry";
import { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import { registerScreens } from "../registration/registerScreens";
import { ScreenContainers } from "../registration/ScreenContainers";
import { AppRoot } from "../root/AppRoot";
import { RootScreenDelegate } from "../root/RootScreenDelegate";
import { defineLightBox, defineScreen } from "./defineScreen";
import type { NavigatorDelegate } from "./NavigatorDelegate";

jest.mock("@expo/vector-icons/Feather", () => "Feather");

const { COURSE_ALL_SCREEN: HOME, EXAMPLE_SCREEN: PAGE, LIGHT_BOX_DIALOG_SCREEN: BOX } = ScreenName;
const themeStore = new ObservableThemeStore();
const report = jest.fn();
let navigator: NavigatorDelegate;
/**
 * Read at each call, so a test can break or mend a part while its screen is already open.
 */
let broken: string | undefined;

/** Gives the text back, unless that part is the broken one. */
function attempt(part: string): string {
  if (part === broken) throw new Error(`The ${part} is broken`);
  return part;
}

const Home = defineScreen({
  name: HOME,
  view: ({ navigatorDelegate }) => {
    navigator = navigatorDelegate;
    return <Text>{attempt("home")}</Text>;
  },
});

const Page = defineScreen({
  name: PAGE,
  model: () => {
    attempt("model");
    return new ObservableScreen();
  },
  // The getter throws when `left` is read, not when the bar is built, so this stands for a bar
  // that fails while being drawn.
  topBar: () =>
    Object.defineProperty(new ObservableTitleTopBar({ title: "Title" }), "left", {
      get: () => void attempt("bar"),
    }),
  onAppear: () => attempt("appearing"),
  onDisappear: () => attempt("disappearing"),
  onUnmount: () => attempt("unmounting"),
  onBack: () => {
    // With "going back" broken this throws, and the screen must close all the same. With "view"
    // broken it answers true, which would keep the screen open if it were still asked.
    attempt("going back");
    // Must no longer be asked once its view has failed.
    return broken === "view";
  },
  view: () => <Text>{attempt("view")}</Text>,
});

/**
 * Its `onBack` refuses every time, so the system's back can only close this box if a failed view
 * is no longer asked.
 */
const Box = defineLightBox({ name: BOX, onBack: () => true, view: () => <Text>{attempt("box")}</Text> });

beforeEach(async () => {
  broken = undefined;
  setFailureReporter(report.mockReset());
  // React writes out what its boundaries catch.
  jest.spyOn(console, "error").mockImplementation(() => {});
  ServiceRegistry.registerAll({
    rootStore: { themeStore },
    eventBusFactory: { createBus: () => ({ unsubscribeAll() {} }) },
    observableLightBox: new ObservableLightBox(),
    observableScreenRegistry: new ObservableScreenRegistry(),
  } as unknown as Services);
  registerScreens(new ScreenContainers({ [HOME]: () => Home, [PAGE]: () => Page, [BOX]: () => Box }));
  await act(async () => new RootScreenDelegate(themeStore).setRootToSingleScreen(HOME));
  await render(<AppRoot />);
});

const openPage = () => navigator.push(PAGE);
const openBox = () => navigator.showLightBox(BOX, {});
/**
 * Returns a function, because the table below is built before anything is on screen; the button is
 * looked up when the way out is taken.
 */
const press = (name: string) => () => fireEvent.press(screen.getByRole("button", { name }));
const goBack = () => act(async () => void Navigation.goBack());

// Each row holds the broken part, the way out in words for the test's title, what opens the
// screen, and what leaves it. The last four parts fail in lifecycle calls and not in drawing, so
// they have no button to press and use the system's back.
test.each([
  ["view", "its button", openPage, press("Back")],
  ["view", "the system's back", openPage, goBack],
  ["model", "its button", openPage, press("Back")],
  ["bar", "its button", openPage, press("Back")],
  ["box", "its button", openBox, press("Close")],
  ["box", "the system's back", openBox, goBack],
  ["appearing", "the system's back", openPage, goBack],
  ["disappearing", "the system's back", openPage, goBack],
  ["unmounting", "the system's back", openPage, goBack],
  ["going back", "the system's back", openPage, goBack],
])("a failure of the %s is reported, and %s leads out", async (part, _way, open, leave) => {
  broken = part;
  await act(async () => open());
  // A failed screen or box still counts as one step above home, which is what gives going back
  // something to close.
  expect(Navigation.depth).toBe(1);
  await leave();
  expect(screen.getByText("home")).toBeOnTheScreen();
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({ message: `The ${part} is broken` }),
    expect.anything(),
  );
});

test("a screen that is tried again gets its top bar too", async () => {
  broken = "model";
  await act(async () => openPage());
  // Mended before the press, so that the second building of the model succeeds and the bar, which
  // is built after it, can follow.
  broken = undefined;
  await press("Try again")();
  expect(screen.getByText("view")).toBeOnTheScreen();
  expect(screen.getByText("Title")).toBeOnTheScreen();
});

test("after a failure outside all screens, the app is drawn anew from its root", async () => {
  await act(async () => openPage());
  // Options are read by the frame around the screens, so this failure is out of reach of any
  // screen's own boundary.
  const getOptions = jest.spyOn(Navigation, "getOptions").mockImplementation(() => {
    throw new Error("The frame is broken");
  });
  await act(async () => navigator.push(HOME));
  // Restored before trying again, or the new drawing would fail in the same way.
  getOptions.mockRestore();
  expect(screen.queryByRole("button", { name: "Back" })).toBeNull();
  await press("Try again")();
  expect(screen.getByText("home")).toBeOnTheScreen();
  // The page opened earlier and the pushed home screen are both gone: the stack starts over and is
  // not resumed.
  expect(Navigation.depth).toBe(0);
  await act(async () => openPage());
  expect(screen.getByText("view")).toBeOnTheScreen();
});

// Only `Page` defines `onBack`, and that alone switches the gesture off; `Home` shows that it is
// not off for everyone.
test("no swipe closes a screen that wants to hear of going back", () => {
  expect(Page.getOptions(Theme.LIGHT).popGesture).toBe(false);
  expect(Home.getOptions(Theme.LIGHT).popGesture).not.toBe(false);
});
