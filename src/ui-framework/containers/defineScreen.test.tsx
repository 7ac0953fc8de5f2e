import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { observable, runInAction } from "mobx";
import { Text } from "react-native";
import { LightBoxState } from "@/core/enums/LightBoxState";
import { ScreenName } from "@/core/enums/ScreenName";
import { ScreenState } from "@/core/enums/ScreenState";
import { Theme } from "@/core/enums/Theme";
import type { ObservableThemeStore } from "@/core/store/ObservableThemeStore";
import { ServiceRegistry, type Services } from "@/core/store/ServiceRegistry";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { Navigation } from "@/platform/navigation";
import { shownMessage } from "../messages/messages";
import { ObservableLightBox } from "../models/ObservableLightBox";
import { ObservableScreen } from "../models/ObservableScreen";
import { ObservableScreenRegistry } from "../models/ObservableScreenRegistry";
import { registerLazily } from "../registration/registerLazily";
import { registerScreens } from "../registration/registerScreens";
import { ScreenContainers } from "../registration/ScreenContainers";
import type { LoadContainer } from "../registration/ScreenContainerTable";
import { AppRoot } from "../root/AppRoot";
import { RootScreenDelegate } from "../root/RootScreenDelegate";
import { getPalette } from "../styles/getPalette";
import { useTheme } from "../styles/ThemeContext";
import { defineLightBox, defineScreen } from "./defineScreen";
import type { NavigatorDelegate } from "./NavigatorDelegate";
import { Screen } from "./Screen";

// A string is a valid element type to React, so each icon is drawn as a bare host element and
// needs no font.
jest.mock("@expo/vector-icons/Feather", () => "Feather");

const theme = observable.box(Theme.LIGHT);
/**
 * A getter, not a copied value: reading it inside a reaction or an observer reads the box, so a
 * later `theme.set` reaches them.
 */
const themeStore = {
  get theme() {
    return theme.get();
  },
} as ObservableThemeStore;
const bus = { unsubscribeAll: jest.fn() };
const observableLightBox = new ObservableLightBox();
const observableScreenRegistry = new ObservableScreenRegistry();
const log: string[] = [];
let navigator: NavigatorDelegate;

class ObservableTerm extends ObservableScreen {
  @observable accessor term = "apple";
}

/**
 * Uses most parts of a definition at once, so that one opening and closing shows the order in
 * which they run. The title reads the theme box although the view doesn't, which lets a test tell
 * the two apart.
 */
const Term = defineScreen({
  name: ScreenName.WORD_HUNT_SCREEN,
  topBarID: "BAR",
  title: ({ passedProps }) => `${passedProps.text} by ${theme.get()}`,
  model: () => new ObservableTerm(),
  delegate: ({ observableScreen, passedProps }) => ({
    // The delegate gets the model that was built just before it. Its change to `term` must redraw
    // the view, which is a plain function here and observes only because `defineScreen` wraps it.
    rename: () => runInAction(() => (observableScreen.term = passedProps.text ?? "")),
  }),
  // An autorun runs once immediately, which puts "theme light" in the log at mounting, and again
  // at each change until the screen's observer is unsubscribed.
  onMount: ({ observer: reactions }) => reactions.autorun(() => log.push(`theme ${theme.get()}`)),
  onAppear: () => log.push("appears"),
  onUnmount: () => log.push("unmounts"),
  view: ({ observableScreen, screenDelegate }) => (
    <Screen observableScreen={observableScreen}>
      <Text onPress={screenDelegate.rename}>{observableScreen.term}</Text>
    </Screen>
  ),
});

/**
 * Returns a loader instead of a container, as the registration tables expect. The type parameter
 * keeps the literal name, from which the type of the passed props is derived.
 */
const plain =
  <Name extends ScreenName>(name: Name) =>
  () =>
    defineScreen({
      name,
      kind: "tab",
      view: ({ navigatorDelegate }) => {
        // The delegate of whichever plain screen was drawn last wins.
        navigator = navigatorDelegate;
        return <Text>{name}</Text>;
      },
    });

const box =
  <Name extends ScreenName>(name: Name) =>
  () =>
    defineLightBox({ name, view: () => <Text>{name}</Text> });

beforeEach(async () => {
  log.length = 0;
  runInAction(() => theme.set(Theme.LIGHT));
  // Only the services these tests reach are given, hence the cast through `unknown`.
  ServiceRegistry.registerAll({
    rootStore: { themeStore },
    eventBusFactory: { createBus: () => bus },
    observableLightBox,
    observableScreenRegistry,
  } as unknown as Services);
  // A loader may return its container directly or as a promise; the first table does the latter,
  // the second the former.
  registerScreens(
    new ScreenContainers(
      { [ScreenName.WORD_HUNT_SCREEN]: async () => Term },
      {
        [ScreenName.PRELOAD_SCREEN]: plain(ScreenName.PRELOAD_SCREEN),
        [ScreenName.COURSE_ALL_SCREEN]: plain(ScreenName.COURSE_ALL_SCREEN),
        [ScreenName.MATERIAL_SCREEN]: plain(ScreenName.MATERIAL_SCREEN),
        [ScreenName.LIGHT_BOX_DIALOG_SCREEN]: box(ScreenName.LIGHT_BOX_DIALOG_SCREEN),
        [ScreenName.LIGHT_BOX_NOTIFY_SCREEN]: box(ScreenName.LIGHT_BOX_NOTIFY_SCREEN),
      },
    ),
  );
});

const root = new RootScreenDelegate(themeStore);

async function openCourse() {
  // The root is set before rendering, and the async `act` waits for the loading that this starts,
  // so the course screen can be drawn by the time the function returns.
  await act(async () => root.setRootToSingleScreen(ScreenName.COURSE_ALL_SCREEN));
  await render(<AppRoot />);
}

test("a screen lives from its opening to its closing, with model, delegate and top bar", async () => {
  await openCourse();
  await act(async () => navigator.push(ScreenName.WORD_HUNT_SCREEN, { text: "pear" }));
  // The pushed screen registered last. The reference is kept because the registry drops the model
  // at closing, while its final state is still to be checked.
  const model = observableScreenRegistry.screenList.at(-1);
  expect(model?.screenState).toBe(ScreenState.MOUNTED);
  expect(log).toEqual(["theme light", "appears"]);
  await fireEvent.press(screen.getByText("apple"));
  expect(screen.getByText("pear")).toBeOnTheScreen();

  await fireEvent.press(screen.getByTestId("BACK_BTN"));
  expect(screen.getByText(ScreenName.COURSE_ALL_SCREEN)).toBeOnTheScreen();
  expect(model?.screenState).toBe(ScreenState.UNMOUNTED);
  expect(observableScreenRegistry.screenList).not.toContain(model);
  // All screens share this one bus, so a single call means that only the pushed screen let go of
  // its subscriptions; the course screen below is still open.
  expect(bus.unsubscribeAll).toHaveBeenCalledTimes(1);
  // A theme change after the closing would add "theme dark" to the log if the autorun from
  // `onMount` were still alive.
  await act(async () => runInAction(() => theme.set(Theme.DARK)));
  expect(log).toEqual(["theme light", "appears", "unmounts"]);
});

test("a title follows what it reads", async () => {
  await openCourse();
  await act(async () => navigator.push(ScreenName.WORD_HUNT_SCREEN, { text: "pear" }));
  expect(screen.getByText("pear by light")).toBeOnTheScreen();
  await act(async () => runInAction(() => theme.set(Theme.DARK)));
  expect(screen.getByText("pear by dark")).toBeOnTheScreen();
});

test("open screens follow the theme, and a tab first opened later has the new one", async () => {
  await act(async () => root.setRootToTabBasedScreen());
  await render(<AppRoot />);
  // Asks for the front page anew at each call, so after the switch of tabs it reads the options of
  // the Material page and not those of the first tab.
  const getGround = () => Navigation.getOptions(Navigation.pageId ?? "").layout?.componentBackgroundColor;
  expect(getGround()).toBe(getPalette(Theme.LIGHT).page);
  await act(async () => runInAction(() => theme.set(Theme.DARK)));
  expect(getGround()).toBe(getPalette(Theme.DARK).page);
  expect(screen.getByTestId("BOTTOM_BAR_CONTAINER")).toHaveStyle({ backgroundColor: "#212121" });
  await fireEvent.press(screen.getByText("Material"));
  expect(screen.getByText(ScreenName.MATERIAL_SCREEN)).toBeOnTheScreen();
  expect(getGround()).toBe(getPalette(Theme.DARK).page);
});

test("views have the theme of the app, but for those of a screen with its own", async () => {
  const open = async (own?: Theme) => {
    const view = () => <Text>{`on ${useTheme()}`}</Text>;
    // Registers the same name again with a new definition, so each `open` shows a screen with the
    // theme it was given, or with none of its own.
    registerLazily(ScreenName.AD_SCREEN, () =>
      defineScreen({ name: ScreenName.AD_SCREEN, theme: own, view }),
    );
    await act(async () => navigator.push(ScreenName.AD_SCREEN));
  };
  await openCourse();
  await open();
  expect(screen.getByText("on light")).toBeOnTheScreen();
  await act(async () => runInAction(() => theme.set(Theme.DARK)));
  expect(screen.getByText("on dark")).toBeOnTheScreen();
  await act(async () => void Navigation.goBack());
  await open(Theme.LIGHT);
  // The app is dark by now, so "on light" can only come from the screen's own theme.
  expect(screen.getByText("on light")).toBeOnTheScreen();
});

test("closing one light box leaves the id and state of the one opened after it", async () => {
  await openCourse();
  await act(async () => navigator.showLightBox(ScreenName.LIGHT_BOX_DIALOG_SCREEN, {}));
  expect(observableLightBox.state).toBe(LightBoxState.MOUNTED);
  // Both calls share one `act`, so the second box is asked for before React has unmounted the
  // first. The first one's clean-up then must not clear an id or state that belongs to the second.
  await act(async () => {
    navigator.dismissLightBox();
    navigator.showLightBox(ScreenName.LIGHT_BOX_NOTIFY_SCREEN, {});
  });
  expect(screen.getByText(ScreenName.LIGHT_BOX_NOTIFY_SCREEN)).toBeOnTheScreen();
  expect(screen.queryByText(ScreenName.LIGHT_BOX_DIALOG_SCREEN)).toBeNull();
  expect(observableLightBox.state).toBe(LightBoxState.MOUNTED);

  await act(async () => navigator.dismissLightBox());
  expect(observableLightBox).toMatchObject({ componentId: null, state: LightBoxState.UNMOUNTED });
  expect(Navigation.frontLightBoxId).toBeUndefined();
});

test("a dialog that is no longer needed before it was drawn does not stay", async () => {
  await openCourse();
  // Within a single `act` nothing is drawn between the two calls, so the dialog is dismissed while
  // it is still only requested.
  await act(async () => {
    navigator.showLightBox(ScreenName.LIGHT_BOX_DIALOG_SCREEN, {});
    navigator.dismissLightBox();
  });
  expect(screen.getByText(ScreenName.COURSE_ALL_SCREEN)).toBeOnTheScreen();
});

test("a light box can be closed after another was called off before it was drawn over it", async () => {
  await openCourse();
  await act(async () => navigator.showLightBox(ScreenName.LIGHT_BOX_NOTIFY_SCREEN, {}));
  // A promise that never settles keeps the dialog requested but undrawn for the whole test.
  registerLazily(ScreenName.LIGHT_BOX_DIALOG_SCREEN, () => new Promise(() => {}));
  await act(async () => navigator.showLightBox(ScreenName.LIGHT_BOX_DIALOG_SCREEN, {}));
  // The first dismissal calls off the waiting dialog, the second closes the box that is really on
  // screen. If the first left a trace of the dialog behind, the second would be spent on it.
  await act(async () => navigator.dismissLightBox());
  await act(async () => navigator.dismissLightBox());
  expect(screen.queryByText(ScreenName.LIGHT_BOX_NOTIFY_SCREEN)).toBeNull();
});

describe("code that does not come", () => {
  /** Fails at its first load only. */
  function registerUnsteady(name: ScreenName, load: LoadContainer) {
    setFailureReporter(() => {});
    // The first call rejects with "No connection"; from the second on, the mock falls through to
    // `load`. One press of "Try again" is therefore enough.
    registerLazily(name, jest.fn(load).mockRejectedValueOnce(new Error("No connection")));
  }

  test("for the first screen is offered again for as long as it takes", async () => {
    await openCourse();
    // Time is faked only after the course screen is open and made real again before `findByText`,
    // which polls with timers of its own.
    jest.useFakeTimers();
    registerUnsteady(ScreenName.MATERIAL_SCREEN, plain(ScreenName.MATERIAL_SCREEN));
    await act(async () => root.setRootToSingleScreen(ScreenName.MATERIAL_SCREEN));
    // A full minute passes without the offer timing out, since the button is still there to be
    // pressed afterwards.
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    jest.useRealTimers();
    await fireEvent.press(screen.getByText("Try again"));
    expect(await screen.findByText(ScreenName.MATERIAL_SCREEN)).toBeOnTheScreen();
  });

  test("for a dialog leaves the light box below closable, and is no longer offered then", async () => {
    await openCourse();
    registerUnsteady(ScreenName.LIGHT_BOX_DIALOG_SCREEN, box(ScreenName.LIGHT_BOX_DIALOG_SCREEN));
    await act(async () => navigator.showLightBox(ScreenName.LIGHT_BOX_NOTIFY_SCREEN, {}));
    await act(async () => navigator.showLightBox(ScreenName.LIGHT_BOX_DIALOG_SCREEN, {}));
    expect(screen.getByText("Try again")).toBeOnTheScreen();
    // One dismissal has to be enough: the dialog that failed to load must not count as a light box
    // in front of the drawn one.
    await act(async () => navigator.dismissLightBox());
    expect(Navigation.frontLightBoxId).toBeUndefined();
    expect(shownMessage.get()).toBeNull();
  });
});

test("a name without a screen shows the start-up screen, and is reported before it ships", async () => {
  // These containers are only inspected, never registered. The push further down uses the tables
  // from `beforeEach`, which have no sign-in screen either.
  const containers = new ScreenContainers({ [ScreenName.AD_SCREEN]: plain(ScreenName.AD_SCREEN) });
  expect(containers.missing).toContain(ScreenName.SIGN_IN_SCREEN);
  expect(containers.missing).not.toContain(ScreenName.AD_SCREEN);
  // Passing the same table twice puts `AD_SCREEN` in both, and the error has to name the
  // duplicate.
  expect(() => new ScreenContainers(containers.table, containers.table)).toThrow("AD_SCREEN");
  await openCourse();
  await act(async () => navigator.push(ScreenName.SIGN_IN_SCREEN));
  expect(screen.getByText(ScreenName.PRELOAD_SCREEN)).toBeOnTheScreen();
});
