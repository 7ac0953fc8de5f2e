import { when } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetStatus } from "@/core/enums/SetStatus";
import { CHINESE, ENGLISH } from "@/database/testing/createLearner";
import { AddSetDelegate } from "@/state/set/AddSetDelegate";
import { shownMessage } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { openWordBook } from "../testing/openWordBook";
import { EditSetScreenDelegate } from "./edit/EditSetScreenDelegate";
import { ObservableEditSetScreen } from "./edit/ObservableEditSetScreen";
import { SetStatusDelegate } from "./manage/SetStatusDelegate";

async function open() {
  const { bus, rootStore } = await openWordBook();
  const { setStore, userStore, remoteConfigStore } = rootStore;
  const root = { setRootToSingleScreen: jest.fn() };
  const dialogs = createFakeDialogs({ dismiss: (then?: () => void) => then?.() });
  const { languages } = remoteConfigStore.existingRemoteConfig;
  const addSetDelegate = new AddSetDelegate(bus, userStore);
  return {
    bus,
    setStore,
    root,
    dialogs,
    languages,
    get: (setId: string) => setStore.sets.get(setId) as NonNullable<typeof setStore.currentSet>,
    status: new SetStatusDelegate(bus, setStore, root as never, dialogs),
    learn: (code: string) =>
      new Promise<void>((onSaveSucceeded, onSaveFailed) => {
        const language = languages.find(({ languageCode }) => languageCode === code);
        if (language) addSetDelegate.saveAdd(language, { onSaveSucceeded, onSaveFailed });
      }),
  };
}

test("a language is learned once: choosing it again goes on with its set", async () => {
  const { setStore, learn } = await open();
  await learn("fr");
  expect(setStore.currentSet).toMatchObject({ setName: "French", learningLanguageCode: "fr" });
  await learn("zh");
  expect(setStore.currentSetId).toBe(CHINESE);
  expect([...setStore.existingActiveSetList.keys()]).toContain("an_fr_any");
});

test("putting the current language away goes on with another one, and can be undone", async () => {
  const { setStore, status, root, get } = await open();
  status.change([get(ENGLISH)], SetStatus.ARCHIVED);
  await when(() => get(ENGLISH).setStatus === SetStatus.ARCHIVED);
  expect(setStore.currentSetId).toBe(CHINESE);
  const message = shownMessage.get();
  if (message?.kind === "snackBar") message.onAction?.();
  await when(() => get(ENGLISH).setStatus === SetStatus.ACTIVE);
  expect(setStore.currentSetId).toBe(ENGLISH);
  expect(root.setRootToSingleScreen).not.toHaveBeenCalled();
});

test("who puts the last language away is asked for one, and gets an old one back", async () => {
  const { setStore, status, root, learn } = await open();
  status.change([...setStore.existingActiveSetList.values()], SetStatus.DELETED);
  await when(() => setStore.existingActiveSetList.size === 0);
  expect(root.setRootToSingleScreen).toHaveBeenCalledWith(ScreenName.CREATE_FIRST_SET_SCREEN);
  await learn("en");
  expect(setStore.currentSet).toMatchObject({ setId: ENGLISH, setStatus: SetStatus.ACTIVE });
});

test.each([
  ["a new name alone", "  Mandarin ", undefined, { setName: "Mandarin" }],
  ["the language's name in place of none", " ", undefined, {}],
  [
    "a new language, whose name goes along",
    "Chinese",
    "ja",
    { setName: "Japanese", learningLanguageCode: "ja" },
  ],
  [
    "a new language under a name of the learner's",
    "Mine",
    "ja",
    { setName: "Mine", learningLanguageCode: "ja" },
  ],
])("an edited set is saved with %s", async (_, name, code, changes) => {
  const { bus, get, languages, dialogs } = await open();
  const set = get(CHINESE);
  const model = new ObservableEditSetScreen("edit", set);
  const sent = jest.fn();
  bus.subscribe(({ action }) => {
    if (action.type === "SET__EDIT") sent(action.payload);
  });
  await new Promise<void>((dismissScreen) => {
    const navigator = createFakeNavigator({
      dismissScreen,
      push: (_name: string, { onLanguageSelect }: { onLanguageSelect(code: string): void }) =>
        onLanguageSelect(code ?? ""),
    });
    const delegate = new EditSetScreenDelegate(bus, model, set, languages, dialogs, navigator);
    delegate.onChangeName(name);
    if (code) delegate.chooseLanguage();
    delegate.saveEdit();
  });
  expect(sent).toHaveBeenCalledWith({ set: { setId: CHINESE, ...changes } });
  expect(set).toMatchObject(changes);
});
