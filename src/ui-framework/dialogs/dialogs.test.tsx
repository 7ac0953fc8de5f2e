/*
 * Drives the light boxes through the app root and checks what is on the screen and which callbacks
 * have run. Before a test the services and screens are registered, an empty home screen becomes
 * the root and the app is drawn; drawing that home screen is what gives the tests their
 * `navigator`. A test then puts a record into the light-box model, or lets DialogDelegate do so,
 * and shows the screen that reads it. The model is shared by the tests, so each one ends by
 * dismissing the box in front.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableThemeStore } from "@/core/store/ObservableThemeStore";
import { ServiceRegistry, type Services } from "@/core/store/ServiceRegistry";
import { Navigation } from "@/platform/navigation";
import { defineScreen } from "../containers/defineScreen";
import type { NavigatorDelegate } from "../containers/NavigatorDelegate";
import { DialogDelegate } from "../delegates/DialogDelegate";
import { GallerySheetContainer } from "../gallery/GallerySheet";
import { ObservableLightBox } from "../models/ObservableLightBox";
import { ObservableScreenRegistry } from "../models/ObservableScreenRegistry";
import { registerScreens } from "../registration/registerScreens";
import { ScreenContainers } from "../registration/ScreenContainers";
import { AppRoot } from "../root/AppRoot";
import { RootScreenDelegate } from "../root/RootScreenDelegate";
import {
  ChoiceLightBoxContainer,
  LightBoxDialogScreenContainer,
  NotifyDialogScreenContainer,
} from "./Dialog";
import { LightBoxActionMenuScreenContainer } from "./menu/LightBoxActionMenuScreen";
import { LightBoxSelectionMenuScreenContainer } from "./menu/LightBoxSelectionMenuScreen";
import type { DialogRecord } from "./records/DialogRecord";
import { LightBoxTutorialScreenContainer } from "./tutorial/LightBoxTutorialScreen";

// Jest lifts these mocks above the imports, so the screens load with them in place. The icon set
// becomes a plain element name that needs no font.
jest.mock("@expo/vector-icons/Feather", () => "Feather");
// The rest of the library stays as it is. The uneven insets, 40 above and 30 below, let the layout
// tests at the end tell the two edges apart.
jest.mock("react-native-safe-area-context", () => ({
  ...jest.requireActual("react-native-safe-area-context"),
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: 400, height: 800 },
    insets: { top: 40, right: 0, bottom: 30, left: 0 },
  },
}));

const themeStore = new ObservableThemeStore();
const observableLightBox = new ObservableLightBox();
/**
 * Set while the home screen is drawn, so it can't be read before `beforeEach` has rendered the
 * app.
 */
let navigator: NavigatorDelegate;

beforeEach(async () => {
  // Just the services listed here exist in these tests, and the cast hides that from the type
  // checker. The screen registry is new for each test, while the theme store and the light-box
  // model are carried over.
  ServiceRegistry.registerAll({
    rootStore: { themeStore },
    eventBusFactory: { createBus: () => ({ unsubscribeAll() {} }) },
    observableLightBox,
    observableScreenRegistry: new ObservableScreenRegistry(),
  } as unknown as Services);
  const Home = defineScreen({
    name: ScreenName.PRELOAD_SCREEN,
    // The view draws nothing. It is there to catch the delegate that the container passes in.
    view: ({ navigatorDelegate }) => {
      navigator = navigatorDelegate;
      return null;
    },
  });
  // Screens have to be registered before the root is set, because the root is chosen by name from
  // them.
  registerScreens(
    new ScreenContainers({
      [ScreenName.PRELOAD_SCREEN]: () => Home,
      [ScreenName.LIGHT_BOX_DIALOG_SCREEN]: () => LightBoxDialogScreenContainer,
      [ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN]: () => ChoiceLightBoxContainer,
      [ScreenName.LIGHT_BOX_NOTIFY_SCREEN]: () => NotifyDialogScreenContainer,
      [ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN]: () => LightBoxActionMenuScreenContainer,
      [ScreenName.LIGHT_BOX_SELECTION_MENU_SCREEN]: () => LightBoxSelectionMenuScreenContainer,
      [ScreenName.LIGHT_BOX_TUTORIAL_SCREEN]: () => LightBoxTutorialScreenContainer,
      [ScreenName.GALLERY_SHEET_SCREEN]: () => GallerySheetContainer,
    }),
  );
  // The root is set before AppRoot is rendered, so the first drawing already contains the home
  // screen and fills `navigator`.
  await act(async () => new RootScreenDelegate(themeStore).setRootToSingleScreen(ScreenName.PRELOAD_SCREEN));
  await render(<AppRoot />);
});

afterEach(() => act(async () => navigator.dismissLightBox()));

/**
 * A function, not a constant, since `navigator` has no value yet when this module loads. Delegates
 * made by separate calls are given the same model and navigator.
 */
const createDialogs = () => new DialogDelegate(observableLightBox, navigator);

/**
 * Shows a light box without DialogDelegate, so a test controls the record exactly. Menus read
 * another field of the model and leave `dialog` null.
 */
const open = async (
  name:
    | ScreenName.LIGHT_BOX_DIALOG_SCREEN
    | ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN
    | ScreenName.LIGHT_BOX_NOTIFY_SCREEN
    | ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN,
  dialog: DialogRecord | null = null,
) => {
  // The record goes in before the screen is shown, because the frame takes its content from the
  // model and draws nothing without a record.
  observableLightBox.dialog = dialog;
  await act(async () => navigator.showLightBox(name, {}));
};

/**
 * `void` drops what goBack returns, so that act waits for the updates and not for a result.
 */
const pressBack = () => act(async () => void Navigation.goBack());

test("a learner may leave a waiting dialog, and its late end neither closes nor covers the next one", async () => {
  const dialogs = createDialogs();
  const onLeave = jest.fn();
  await act(async () => dialogs.showSavingDialog(onLeave));
  await pressBack();
  expect(screen.queryByText("Saving…")).toBeNull();
  expect(onLeave).toHaveBeenCalledTimes(1);

  await act(async () => dialogs.show({ message: "Something else", showCloseButton: true }));
  // The wait ends after the learner has left it. Its follow-up has to queue behind the dialog now
  // in front, and "Late" appears once that one is closed.
  await act(async () => dialogs.endWaiting(() => dialogs.showSaveSucceededDialog("Late")));
  expect(screen.getByText("Something else")).toBeOnTheScreen();
  await pressBack();
  expect(screen.getByText("Late")).toBeOnTheScreen();
  await pressBack();

  // The second round ends the wait by code and not by the back button. That closes the dialog but
  // doesn't count as leaving, so `onLeave` stays at the one call from before.
  await act(async () => dialogs.showSavingDialog(onLeave));
  await act(async () => dialogs.endWaiting());
  expect(Navigation.depth).toBe(0);
  expect(onLeave).toHaveBeenCalledTimes(1);
});

test("a dialog that follows another at once is not closed with it", async () => {
  const onClose = jest.fn();
  await open(ScreenName.LIGHT_BOX_DIALOG_SCREEN, { message: "Saving" });
  // The next dialog is shown from the callback of the dismissal, with no pause between them. Its
  // `onClose` must stay silent here: a call would mean that the end of "Saving" had been credited
  // to "Saved".
  await act(async () =>
    createDialogs().dismiss(() =>
      createDialogs().show({ message: "Saved", closeOnTouchOutside: true, onClose }),
    ),
  );
  expect(screen.queryByText("Saving")).toBeNull();
  expect(screen.getByText("Saved")).toBeOnTheScreen();
  expect(onClose).not.toHaveBeenCalled();
  await pressBack();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("a dialog keeps its own text and end while the next one stands over it", async () => {
  const ends: string[] = [];
  const createDialog = (message: string) => ({ message, onClose: () => ends.push(message) });
  await open(ScreenName.LIGHT_BOX_DIALOG_SCREEN, createDialog("Saving"));
  // Read while the first box is the one open, so that it can be dismissed by id later from under
  // the second.
  const first = String(observableLightBox.componentId);
  await open(ScreenName.LIGHT_BOX_DIALOG_SCREEN, createDialog("Saved"));
  // Forces a redraw while the model already holds the second record. If the lower box read the
  // model afresh, "Saved" would be found twice.
  await act(async () => observableLightBox.updateCount());
  expect(screen.getAllByText("Saved")).toHaveLength(1);
  // Takes away the lower box. Its own `onClose` must run, though the model's current record
  // belongs to the box above.
  await act(async () => Navigation.dismiss(first));
  expect(ends).toEqual(["Saving"]);
});

// Either flag is enough to let the back button close a dialog. With neither, the dialog stays and
// `onClose` isn't called.
test.each([
  { showCloseButton: false, closeOnTouchOutside: false, closes: false },
  { showCloseButton: true, closeOnTouchOutside: false, closes: true },
  { showCloseButton: false, closeOnTouchOutside: true, closes: true },
])("the back button closes only a dialog that needs no answer: %o", async ({ closes, ...flags }) => {
  const onClose = jest.fn();
  await open(ScreenName.LIGHT_BOX_DIALOG_SCREEN, { message: "Saving", onClose, ...flags });
  await pressBack();
  expect(screen.queryAllByText("Saving")).toHaveLength(closes ? 0 : 1);
  expect(onClose).toHaveBeenCalledTimes(closes ? 1 : 0);
});

test("the back button goes by the dialog in front, whatever has stood above it", async () => {
  const firm = { message: "Log in again" };
  const closable = { message: "No connection", showCloseButton: true };
  await open(ScreenName.LIGHT_BOX_DIALOG_SCREEN, firm);
  await open(ScreenName.LIGHT_BOX_DIALOG_SCREEN, closable);
  await pressBack();
  expect(screen.queryByText("No connection")).toBeNull();
  await pressBack();
  expect(screen.getByText("Log in again")).toBeOnTheScreen();
  // The firm dialog ignores the back button, so code has to remove it before the opposite order is
  // tried.
  await act(async () => navigator.dismissLightBox());

  await open(ScreenName.LIGHT_BOX_DIALOG_SCREEN, closable);
  await open(ScreenName.LIGHT_BOX_DIALOG_SCREEN, firm);
  // Removes the firm dialog from on top. The back button must then go by the closable one beneath,
  // and not by the flags of the record shown last.
  await act(async () => navigator.dismissLightBox());
  await pressBack();
  expect(screen.queryByText("No connection")).toBeNull();
});

test("a choice runs its own action and leaves closing to the opener", async () => {
  const onPress = jest.fn();
  const buttonList = [{ text: "Delete", type: "delete" as const, onPress }];
  await open(ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN, {
    title: "Delete it?",
    showCloseButton: true,
    buttonList,
  });
  // fireEvent calls the handler of the element it is given, whatever lies over it, so the press
  // counts even while the box still takes no touch.
  await fireEvent.press(screen.getByText("Delete"));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText("Delete it?")).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId("CLOSE_DIALOG_BTN"));
  expect(screen.queryByText("Delete it?")).toBeNull();
  // The array belongs to the caller, so drawing the dialog must not add a button to it or take one
  // away.
  expect(buttonList).toHaveLength(1);
});

test("what follows a dialog is not held up by one that was never drawn", async () => {
  const then = jest.fn();
  const dialogs = createDialogs();
  // Both calls share one act, so the dialog is dismissed before React has had a chance to draw it.
  // Waiting for its view to disappear would then hold up `then` for good.
  await act(async () => {
    dialogs.showSavingDialog();
    dialogs.dismiss(then);
  });
  expect(then).toHaveBeenCalledTimes(1);
});

// The numbers are places in the button list: 1 confirms and 0 refuses. Pressing 1, 1, 0 must
// therefore log "confirmed" once and no refusal.
test.each([
  { presses: [1, 1, 0], heard: ["confirmed"] },
  { presses: [0, 0, 1], heard: ["refused"] },
])(
  "only the first answer to a question counts, once the question has gone: %o",
  async ({ presses, heard }) => {
    const log: string[] = [];
    await act(async () =>
      createDialogs().confirm({
        title: "Delete it?",
        answer: "Delete",
        onConfirm: () => log.push("confirmed"),
        onRefuse: () => log.push("refused"),
      }),
    );
    await act(async () => {
      // Calls the handlers straight from the model, which allows several answers before the
      // question has left the screen. The log is still empty at this point because an answer is
      // held back until the dialog has gone.
      for (const index of presses) observableLightBox.dialog?.buttonList?.[index]?.onPress?.();
      expect(log).toEqual([]);
    });
    expect(log).toEqual(heard);
    expect(screen.queryByText("Delete it?")).toBeNull();
  },
);

test("a notice has its title in capitals", async () => {
  await open(ScreenName.LIGHT_BOX_NOTIFY_SCREEN, { title: "Your data", message: "May we?" });
  expect(screen.getByText("YOUR DATA")).toBeOnTheScreen();
});

test("menus report their end once, however they are closed", async () => {
  const onClose = jest.fn();
  // The item closes its menu itself, so `onClose` has to follow from the dismissal and not from
  // the cross.
  const onPress = jest.fn(() => navigator.dismissLightBox());
  observableLightBox.actionMenu = { title: "Weather", items: [{ text: "Rename", onPress }], onClose };
  await open(ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN);
  await fireEvent.press(screen.getByText("Rename"));
  expect([onPress.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 1]);

  const items = new Map([1, 2].map((level) => [level, { text: `Level ${level}`, onPress }]));
  await act(async () => navigator.showSelectionMenu({ items, selectedIds: [2], title: "Select", onClose }));
  expect(screen.getAllByRole("radio", { checked: true })).toHaveLength(1);
  await fireEvent.press(screen.getByTestId("CLOSE_DIALOG_BTN"));
  // The cross closes the second menu without choosing an item: `onPress` stays at 1, while the
  // shared `onClose` goes from 1 to 2.
  expect([onPress.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 2]);
});

test("a dialog takes no touch until it has stood for a moment, counted from when the phone shows it", async () => {
  // Hidden elements are included, as the layer that catches touches may be hidden from screen
  // readers.
  const isResting = () => screen.queryAllByTestId("TOUCH_REST", { includeHiddenElements: true }).length > 0;
  await open(ScreenName.LIGHT_BOX_DIALOG_SCREEN, { message: "Delete it?" });
  expect(isResting()).toBe(true);
  await waitFor(() => expect(isResting()).toBe(false));
  // The last view with this handler belongs to the screen in front. Sending it the native event
  // stands for the phone bringing the box into view, which gives LightBoxFrame's TouchRest a new
  // key and starts the rest again.
  const shown = screen.container.queryAll(({ props }) => props.onWillAppear !== undefined).at(-1);
  await fireEvent(shown!, "willAppear", { nativeEvent: {} });
  expect(isResting()).toBe(true);
  await waitFor(() => expect(isResting()).toBe(false));
  // Two taps on a button are not meant for what comes into view.
  for (const change of [
    () => navigator.dismissLightBox(),
    () => navigator.push(ScreenName.PRELOAD_SCREEN),
    () => navigator.dismissScreen(),
  ]) {
    await act(async () => change());
    expect(isResting()).toBe(true);
    // Each rest has to run out before the next change, or the following check could pass on the
    // old one.
    await waitFor(() => expect(isResting()).toBe(false));
  }
});

describe("on a phone with a notch and a home strip", () => {
  /** What the views around it keep free at one edge. */
  function getDistance(view: ReturnType<typeof screen.getByTestId>, edge: "Top" | "Bottom"): number {
    if (!view.parent) return 0;
    // Flattening an array gives an object even when the parent has no style, so the reads below
    // need no check.
    const style = StyleSheet.flatten([view.parent.props.style]);
    return (style[`padding${edge}`] ?? 0) + (style[`margin${edge}`] ?? 0) + getDistance(view.parent, edge);
  }

  test("a sheet stands on the lower edge and keeps the strip free once, and its veil covers the notch", async () => {
    await act(async () => navigator.showLightBox(ScreenName.GALLERY_SHEET_SCREEN, {}));
    const sheet = screen.getByTestId("SHEET");
    // Above the sheet are the notch's 40 and a gap of 48, which makes 88. Below it nothing is kept
    // free: the sheet reaches the edge and holds the strip's 30 in its own padding, with 16 more.
    expect([getDistance(sheet, "Top"), getDistance(sheet, "Bottom")]).toEqual([40 + 48, 0]);
    expect(sheet).toHaveStyle({ paddingBottom: 30 + 16 });
    // The veil is the unfocusable view without a test id. The list must be exactly `[0]`: one
    // veil, starting at the very top and not 40 lower.
    const veils = screen.container.queryAll(({ props }) => props.focusable === false && !props.testID);
    expect(veils.map((veil) => getDistance(veil, "Top"))).toEqual([0]);
  });

  // Window coordinates already include the notch. Keeping its 40 free again would push the hint
  // that far below the button.
  test("a hint stands where the button was measured in the window", async () => {
    const place = { top: 300, left: 340, onClickAdd() {} };
    await act(async () => navigator.showLightBox(ScreenName.LIGHT_BOX_TUTORIAL_SCREEN, place));
    expect(getDistance(screen.getByTestId("TUTORIAL_ADD_BTN"), "Top")).toBe(0);
  });
});
