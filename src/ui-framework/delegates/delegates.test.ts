/*
 * Tests the dialog, linking and set menu delegates against a fake navigator and a real light-box
 * model. The fake writes its calls into one shared `log`, so that a test can check the order of
 * opening, closing and leaving by comparing strings. `press` runs a button of the dialog that the
 * model holds, as a tap would. The log is emptied before each test, while the model is shared and
 * keeps its last dialog.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { on } from "@/core/events/on";
import type { ObservableRemoteConfigStore } from "@/core/store/ObservableRemoteConfigStore";
import { createTestCore } from "@/core/testing/createTestCore";
import { links } from "@/platform/links/index.node";
import { ObservableLightBox } from "../models/ObservableLightBox";
import { createFakeNavigator } from "../testing/createFakeNavigator";
import { DialogDelegate } from "./DialogDelegate";
import { LinkingDelegate } from "./LinkingDelegate";
import { SetSelectionMenuDelegate } from "./SetSelectionMenuDelegate";

const log: string[] = [];
/**
 * Makes a recorder for one step. Without a name the joining space is trimmed, so `note("stay")()`
 * logs just "stay".
 */
const note =
  (step: string) =>
  (name = "") =>
    log.push(`${step} ${name}`.trim());
const showSelectionMenu = jest.fn();
const navigator = createFakeNavigator({
  showLightBox: note("open"),
  // Runs `then` at once, as if the light box had gone without any animation, so that no test has
  // to wait for it.
  dismissLightBox: (then?: () => void) => {
    log.push("close");
    then?.();
  },
  showModal: note("modal"),
  push: note("push"),
  dismissScreen: () => log.push("leave"),
  showSelectionMenu: (...menu: unknown[]) => showSelectionMenu(...menu),
});
const lightBox = new ObservableLightBox();
const createDialogs = () => new DialogDelegate(lightBox, navigator);
/**
 * Reads the model at the moment of the press and so gets the buttons as `DialogDelegate` wrapped
 * them. A missing dialog or index does nothing.
 */
const press = (index: number) => lightBox.dialog?.buttonList?.[index]?.onPress?.();

beforeEach(() => {
  log.length = 0;
});

// `undefined` marks a failure that must open no dialog. A string need only occur in the message,
// since `toMatch` looks for a part.
test.each([
  [{ errorCode: ErrorCode.GENERAL__CANCELLED }, undefined],
  [{ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR, error: { message: "No such video" } }, "No such video"],
  [{ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR, error: new Error("x is undefined") }, /try again/],
  [
    { errorCode: "Your account is blocked.", error: { messages: [{ id: "user_block" }] } },
    "Your account is blocked.",
  ],
  [{ errorCode: "Auth.form.error" }, /try again/],
  [{ errorCode: ErrorCode.VOCABULARY__DUPLICATE_TERM, error: new Error() }, /already/],
])("the failure %j is told as %s", (failure, message) => {
  // Removes what an earlier row left, so that a stale message cannot pass for a new one.
  lightBox.dialog = {};
  createDialogs().showFailedDialog(failure);
  if (message) expect(lightBox.dialog?.message).toMatch(message);
  else expect(log).toEqual([]);
});

// Button 0 only closes, button 1 with `noExitScreen` only closes too, and button 1 without it
// closes and then leaves. The empty message in the first dialog checks the fallback text.
test("a success closes its screen only when the learner agrees", () => {
  createDialogs().showSuccessDialog({ message: "" });
  expect(lightBox.dialog?.message).toBeTruthy();
  press(0);
  createDialogs().showSuccessDialog({ noExitScreen: true });
  press(1);
  createDialogs().showSuccessDialog();
  press(1);
  const open = `open ${ScreenName.LIGHT_BOX_DIALOG_SCREEN}`;
  expect(log).toEqual([open, "close", open, "close", open, "close", "leave"]);
});

test("a button that keeps its dialog open works again, and none works after one has closed it", () => {
  const dialogs = createDialogs();
  dialogs.show({
    buttonList: [{ onPress: note("stay") }, { onPress: () => dialogs.dismiss(note("go")) }],
  });
  // The first two presses both run, because "stay" dismisses nothing. The third dismisses the
  // dialog, so the last two are ignored.
  for (const index of [0, 0, 1, 1, 0]) press(index);
  // The first entry is the opening of the dialog itself.
  expect(log.slice(1)).toEqual(["stay", "stay", "close", "go"]);
});

test("only addresses of known kinds leave the app", async () => {
  const linking = new LinkingDelegate(createDialogs());
  await linking.openLink(" https://a.example ");
  await linking.openLink("mailto:tovi@a.example");
  expect(log).toEqual([]);
  // Each refused address shows one dialog, the empty string included, which gives the four log
  // entries expected below.
  for (const url of ["file:///etc/passwd", "javascript:alert(1)", "intent://scan", ""])
    await linking.openLink(url);
  expect(links.state.opened).toEqual(["https://a.example", "mailto:tovi@a.example"]);
  expect(log).toHaveLength(4);
});

test("the learner picks a language by its flag, or goes on to manage them", () => {
  const set = { setName: "English", learningLanguageCode: "en" };
  const { bus } = createTestCore({});
  bus.subscribe(on(ActionType.SET__SELECT, ({ setId }) => log.push(`select ${setId}`)));
  const setStore = {
    existingCurrentSetId: "a",
    existingCurrentSet: { learningLanguage: { fullName: "English" }, learningCountryCode: "GB" },
    existingActiveSetList: new Map([
      ["a", set],
      ["b", { setName: "Klingon", learningLanguageCode: "tlh" }],
    ]),
  };
  // Klingon is left out of the languages on purpose: its flag must come out as an empty string.
  const remoteConfigStore = {
    existingRemoteConfig: { languages: [{ languageCode: "en", countryCode: "GB" }] },
  } as unknown as ObservableRemoteConfigStore;
  const menu = new SetSelectionMenuDelegate({
    eventBus: bus,
    navigatorDelegate: navigator,
    rootStore: { setStore, remoteConfigStore },
  });
  menu.showActiveSetsForSetSelection();
  const [{ items, selectedIds, buttons }] = showSelectionMenu.mock.lastCall;
  expect(selectedIds).toEqual(["a"]);
  expect([...items.values()].map(({ text, flag }) => [text, flag])).toEqual([
    ["English", "GB"],
    ["Klingon", ""],
  ]);
  // The two presses pin opposite orders: an item reports its choice and then closes, while a
  // button closes and then pushes its screen.
  items.get("b").onPress();
  buttons[0].onPress();
  expect(log).toEqual(["select b", "close", "close", `push ${ScreenName.SET_MANAGEMENT_SCREEN}`]);
});
