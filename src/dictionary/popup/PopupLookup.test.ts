import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { Observer } from "@/core/observer/Observer";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import { ENGLISH } from "@/database/testing/createLearner";
import { speech } from "@/platform/speech/index.node";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { DocumentDelegate } from "../documents/DocumentDelegate";
import { createLookupApp } from "../testing/createLookupApp";
import { ActiveBookDelegate } from "../translate/ActiveBookDelegate";
import { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import { TranslateScreenDelegate } from "../translate/TranslateScreenDelegate";
import { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import { ObservablePopupLookupScreen } from "./ObservablePopupLookupScreen";
import { PopupLookupDelegate } from "./PopupLookupDelegate";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

async function open(activeBook?: string) {
  const app = await createLookupApp(server.url);
  const { bus, rootStore } = app;
  const stores = {
    ...rootStore,
    setStore: {
      currentSetId: ENGLISH,
      existingCurrentSetId: ENGLISH,
      currentSet: { learningLanguageCode: "en", translatedToLanguageCode: "vi" },
    },
    userStore: { currentUser: { nativeLanguage: "vi", activeBook } },
  } as unknown as RootStores;
  const model = new ObservablePopupLookupScreen();
  const translateModel = new ObservableTranslateScreen("reader");
  const observer = new Observer();
  const navigator = createFakeNavigator();
  const dialogs = createFakeDialogs();
  const translateFullDelegate = new TranslateFullDelegate(bus, stores);
  const delegate = new PopupLookupDelegate(
    observer,
    model,
    translateModel,
    stores,
    navigator,
    new SpeakDelegate(rootStore.networkStore),
    new TranslateScreenDelegate(
      observer,
      bus,
      translateModel,
      stores,
      dialogs,
      new ActiveBookDelegate(bus, stores, navigator, translateModel.activeBook),
      translateFullDelegate,
      new AddVocabularyDelegate(bus, stores.setStore),
    ),
    translateFullDelegate,
    new DocumentDelegate(
      translateFullDelegate,
      rootStore.downloadStore,
      model.dictionaryState,
      model.familyState,
    ),
    { getSource: "reader" },
  );
  delegate.prepareAndSearch();
  delegate.setUp();
  await when(() => translateModel.activeBook.wbs.length > 0);
  const lookUp = async (text: string, context = "") => {
    delegate.showPopup({ top: 10, left: 0, charHeight: 20, text, context, lookUp: true }, text);
    await when(() => !model.loading && model.dictionaryState.dictionary !== null);
  };
  return { ...app, model, translateModel, delegate, dialogs, lookUp };
}

test("a tapped word shows what the translator and the dictionary know, and is saved with its sentence", async () => {
  const { model, delegate, asked, ask, lookUp, translateModel } = await open();
  await lookUp("Water", "The water is [cold].");
  expect([model.text, model.translateText, model.canAdd]).toEqual(["water", "Nước", true]);
  expect(translateModel.txtPhonetic).toBe("ˈwɔːtər");
  expect(model.definitions.length).toBeGreaterThan(1);
  await lookUp("water ");
  expect(asked.filter((path) => path === "/api/translate-full")).toHaveLength(1);

  delegate.showTranslateWord();
  const { definition } = model.selectedDef!;
  expect(delegate.checkAdded("water", definition)).toBe(false);
  await lookUp("water", "The water is [cold].");
  expect(await delegate.onClickAddItem()).toBe(true);
  expect(delegate.checkAdded("Water", definition)).toBe(true);
  expect(model.selectedDef?.isAdded).toBe(true);

  const { vocabularyList } = await ask(ActionType.VOCABULARY__ALL_FETCH, {
    setId: ENGLISH,
    categoryNames: [translateModel.activeBook.wbSelected],
  });
  const saved = vocabularyList.filter(({ vocabularyText }) => /^water\b/i.test(vocabularyText));
  expect(saved).toMatchObject([
    {
      vocabularyText: "water\n[pronunciation: ˈwɔːtər]",
      definitions: [
        { meaning: `${definition}\n[platForm: app]\n[example: The water is [cold].]`, source: "google" },
      ],
    },
  ]);
});

test("definitions are translated one after the other, and each only once", async () => {
  const { model, delegate, lookUp, asked } = await open();
  await lookUp("water");
  const before = asked.length;
  delegate.translateDefAction(["cold water", "cold water", "hot water"]);
  await when(() => model.transTextCache.size === 2);
  expect(asked.length - before).toBe(2);
  expect(delegate.getTranslatedDef("cold water")).toContain("nước");
});

test("the card reads the word aloud when asked to, and closes empty", async () => {
  const { model, delegate, lookUp } = await open();
  await lookUp("bread");
  await new Promise<void>((resolve) => delegate.synthesizeAndSpeak(resolve));
  expect(speech.said).toContain("bread");
  const hidePopupView = jest.fn();
  delegate.showPopup({ top: 5000, left: 0, charHeight: 20, text: "bread", hidePopupView }, "bread");
  expect(model.args?.top).toBeLessThan(5000 - 257);
  delegate.clearData(true);
  expect(hidePopupView).toHaveBeenCalledWith(true);
  expect(model).toMatchObject({ args: null, text: "", loading: true, definitions: [] });
});

test("a long text is advised against once, and saved all the same", async () => {
  const { delegate, dialogs, lookUp } = await open();
  await KeyValueStorage.delete("MAX_100_WORD");
  await lookUp("water");
  for (const length of [100, 101, 102])
    expect(await delegate.addWord("nghĩa", "", "a".repeat(length))).toBe(true);
  expect(dialogs.showChoiceDialog).toHaveBeenCalledTimes(1);
});
