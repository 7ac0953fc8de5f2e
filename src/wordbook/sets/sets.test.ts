/*
 * Tests how sets are added, put away, edited and emptied of words, with the real delegates on a
 * word book from openWordBook(). Dialogs, navigator and the change of the root screen are faked,
 * so a test can answer a question or choose a language by itself. Some effects are published or
 * started without being awaited; the tests wait for them by watching the store or the shown
 * message.
 */
import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import { until } from "@/core/testing/until";
import { CHINESE, ENGLISH } from "@/database/testing/createLearner";
import { AddSetDelegate } from "@/state/set/AddSetDelegate";
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import { shownMessage } from "@/ui-framework/messages/messages";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { openWordBook } from "../testing/openWordBook";
import { EditSetScreenDelegate, ObservableAddEditSetScreen } from "./edit/EditSetScreenDelegate";
import { SetStatusDelegate } from "./manage/SetStatusDelegate";

async function open() {
  const { bus, rootStore } = await openWordBook();
  const { setStore, remoteConfigStore } = rootStore;
  // Put on the prototype because SetStatusDelegate makes its own RootScreenDelegate. The empty
  // implementation keeps the call from changing a real root and still records it.
  const setRoot = jest.spyOn(RootScreenDelegate.prototype, "setRootToSingleScreen").mockImplementation();
  // Runs the callback at once. Without that, the root change that waits for the dismissal would
  // never be asked for.
  const dialogs = createFakeDialogs({ dismiss: (then?: () => void) => then?.() });
  const { languages } = remoteConfigStore.existingRemoteConfig;
  const addSetDelegate = new AddSetDelegate({ eventBus: bus, rootStore });
  return {
    bus,
    rootStore,
    setStore,
    setRoot,
    dialogs,
    // The cast hides that an unknown id gives undefined, so pass only ids that the word book has.
    get: (setId: string) => setStore.sets.get(setId) as NonNullable<typeof setStore.currentSet>,
    status: new SetStatusDelegate(createFakeScreen({ eventBus: bus, rootStore, dialogDelegate: dialogs })),
    // Goes the way of a learner who picks a language. A code that the remote config doesn't list
    // does nothing, and the test then fails at its expectations.
    learn: async (code: string) => {
      const language = languages.find(({ languageCode }) => languageCode === code);
      if (language) await addSetDelegate.saveAdd(language);
    },
  };
}

test("a language is learned once: choosing it again goes on with its set", async () => {
  const { setStore, learn } = await open();
  await learn("fr");
  expect(setStore.currentSet).toMatchObject({ setName: "French", learningLanguageCode: "fr" });
  // There is a Chinese set from the start, so this must select it under its old id instead of
  // making a second one.
  await learn("zh");
  expect(setStore.currentSetId).toBe(CHINESE);
  // The French set stays active although it is no longer the current one.
  expect([...setStore.existingActiveSetList.keys()]).toContain("an_fr_any");
});

test("putting the current language away goes on with another one, and can be undone", async () => {
  const { setStore, status, setRoot, get } = await open();
  await status.change([get(ENGLISH)], SetStatus.ARCHIVED);
  expect(get(ENGLISH).setStatus).toBe(SetStatus.ARCHIVED);
  // The selection is only published by change(), not awaited, so it may come after change() has
  // returned.
  await until(() => setStore.currentSetId === CHINESE);
  const message = shownMessage.get();
  // The undo runs on after this call. It restores the status before it selects the set, so once
  // English is current again its status can be checked as well.
  if (message?.kind === "snackBar") message.onAction?.();
  await until(() => setStore.currentSetId === ENGLISH);
  expect(get(ENGLISH).setStatus).toBe(SetStatus.ACTIVE);
  expect(setRoot).not.toHaveBeenCalled();
});

test("who puts the last language away is asked for one, and gets an old one back", async () => {
  const { setStore, status, setRoot, learn } = await open();
  // With all active sets put away at once, no other set can be selected, which leads to the root
  // change.
  await status.change([...setStore.existingActiveSetList.values()], SetStatus.DELETED);
  await when(() => setStore.existingActiveSetList.size === 0);
  expect(setRoot).toHaveBeenCalledWith(ScreenName.CREATE_FIRST_SET_SCREEN);
  // The deleted English set still exists, so learning the language again revives it under the same
  // id.
  await learn("en");
  expect(setStore.currentSet).toMatchObject({ setId: ENGLISH, setStatus: SetStatus.ACTIVE });
});

// Each row has the typed name, the code chosen for the meanings and the fields expected in the
// request besides the id. The blank name of the second row ends as "Chinese", the name the set has
// already, so no change is expected.
test.each([
  ["a new name alone", "  Mandarin ", undefined, { setName: "Mandarin" }],
  ["the language's name in place of none", " ", undefined, {}],
  ["another language for its meanings", "Chinese", "ja", { translatedToLanguageCode: "ja" }],
])("an edited set is saved with %s", async (_, name, code, changes) => {
  const { bus, rootStore, get, dialogs } = await open();
  const set = get(CHINESE);
  // Taken before the edit, as the rows without a code expect this language to be unchanged.
  const former = getMeaningLanguage(rootStore, set);
  const observableScreen = new ObservableAddEditSetScreen(set, former);
  const sent = jest.fn();
  bus.subscribe(({ action }) => {
    if (action.type === "SET__EDIT") sent(action.payload);
  });
  // Resolves when the delegate dismisses the screen, which serves as the sign that the edit is
  // through. If it were never dismissed, the test would run into its timeout.
  await new Promise<void>((dismissScreen) => {
    const navigator = createFakeNavigator({
      dismissScreen,
      // Stands in for the language selection screen: pushing it answers at once with the code of
      // the row.
      push: (_name: string, { onLanguageSelect }: { onLanguageSelect(code: string): void }) =>
        onLanguageSelect(code ?? ""),
    });
    const delegate = new EditSetScreenDelegate(
      createFakeScreen({
        eventBus: bus,
        rootStore,
        observableScreen,
        dialogDelegate: dialogs,
        navigatorDelegate: navigator,
      }),
    );
    delegate.onChangeName(name);
    if (code) delegate.chooseMeaningLanguage();
    delegate.saveEdit();
  });
  // The payload has the id and the changed fields only; a field that was sent unchanged would fail
  // here.
  expect(sent).toHaveBeenCalledWith({ set: { setId: CHINESE, ...changes } });
  expect(set).toMatchObject({ setName: name.trim() || "Chinese", learningLanguageCode: "zh" });
  expect(getMeaningLanguage(rootStore, set)).toBe(code ?? former);
});

test("the words of a deleted language go only after a question, and no others with them", async () => {
  const { bus, status, get, dialogs } = await open();
  const count = async (setId: string) =>
    (await bus.request(ActionType.VOCABULARY__ALL_FETCH, { setId })).totalCount;
  // Counted beforehand, to prove at the end that the words of the other set are untouched.
  const english = await count(ENGLISH);
  status.confirmDeleteWords([get(CHINESE)], () => {});
  // The fake dialog only records the question, so the words must still be there until the test
  // answers it.
  expect(await count(CHINESE)).toBeGreaterThan(0);
  // A message may be left from an earlier step. Comparing with it makes the wait below end only at
  // a new one, which is shown after the last deletion request.
  const before = shownMessage.get();
  // Answers the question by calling the callback that the fake was last given.
  dialogs.confirm.mock.lastCall?.[0].onConfirm();
  await when(() => shownMessage.get() !== before);
  expect([await count(CHINESE), await count(ENGLISH)]).toEqual([0, english]);
});
