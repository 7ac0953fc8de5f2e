import { when } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { Observer } from "@/core/observer/Observer";
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { shownMessage } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { openWordBook } from "../testing/openWordBook";
import { createPublicSetList, createPublicVocabularyList } from "./search/createPublicLists";
import { ObservablePublicSearchScreen } from "./search/ObservablePublicSearchScreen";
import { PublicSearchScreenDelegate } from "./search/PublicSearchScreenDelegate";
import { ObservablePublicSetDetailScreen } from "./set/ObservablePublicSetDetailScreen";
import { PublicSetDetailScreenDelegate } from "./set/PublicSetDetailScreenDelegate";
import { AddedWords } from "./words/AddedWords";
import { AddPublicWordDelegate } from "./words/AddPublicWordDelegate";
import { toPublicVocabulary } from "./words/toPublicVocabulary";

let server: TestServer;
let token: string;
beforeAll(async () => {
  server = await startTestServer();
  ({ token } = await server.signUp("library@example.com"));
});
afterAll(() => server.close());

async function open() {
  const app = await openWordBook({ API_URL: `${server.url}/api` });
  const { bus, rootStore, sharedDb, models } = app;
  await sharedDb.transaction((transaction) => models.sessionModel.upsertAccessToken(transaction, token));
  // English words explained in Vietnamese.
  const stores = {
    ...rootStore,
    setStore: rootStore.setStore,
    userStore: { currentUser: { nativeLanguage: "vi" } },
    remoteConfigStore: {
      remoteConfig: {
        supportedLanguagePairs: [
          { learningLanguageCode: "en", translatedToLanguageCode: "vi", builtInDictionary: true },
        ],
      },
    },
  };
  const dialogs = createFakeDialogs();
  const navigator = createFakeNavigator();
  const adder = new AddPublicWordDelegate(
    new AddVocabularyDelegate(bus, rootStore.setStore),
    dialogs,
    navigator,
  );
  return { ...app, stores, dialogs, navigator, adder };
}

test("a search finds words and word books, and emptying it leads back to the ready-made ones", async () => {
  const { bus, stores, navigator, adder } = await open();
  const model = new ObservablePublicSearchScreen("1", ScreenName.LIBRARY_SCREEN);
  const translations = { canTranslate: () => false, clearTranslations: jest.fn() };
  const delegate = new PublicSearchScreenDelegate(
    model,
    stores.setStore,
    createPublicSetList(bus, stores, model.publicSetListState),
    createPublicVocabularyList(bus, stores, model.publicVocabularyListState, "search"),
    translations as never,
    new AddedWords(bus),
    adder,
    navigator,
  );
  delegate.start(new Observer());
  await when(() => model.numOfSets > 1);
  const all = model.numOfSets;

  delegate.search("con tho");
  await when(() => model.publicVocabularyListState.fetchState === ActivityState.INACTIVE);
  const rabbit = model.publicVocabularyListState.items?.[0];
  expect(rabbit).toMatchObject({ vocabularyTerm: "rabbit", definitions: [{ plainMeaning: "con thỏ" }] });

  if (rabbit) delegate.addVocabulary(rabbit);
  await when(() => rabbit !== undefined && delegate.addedWords.hasVocabulary(rabbit));
  expect(shownMessage.get()).toMatchObject({ text: "Added to search" });

  delegate.onChangeInput("");
  await when(() => model.numOfSets === all);
  expect(model.listType).toBe("PREMADE_SET_LIST");
});

test("a whole word book is added once, and is known again when it is opened later", async () => {
  const { bus, stores, navigator, dialogs, adder } = await open();
  const publicSet = { id: "healthy-habits", name: "Healthy habits", source: "Tovi" } as never;
  const show = () => {
    const model = new ObservablePublicSetDetailScreen("1", publicSet, new AddedWords(bus));
    const delegate = new PublicSetDetailScreenDelegate(
      bus,
      model,
      stores,
      adder,
      {} as never,
      dialogs,
      navigator,
    );
    delegate.start();
    return { model, delegate };
  };
  const { model, delegate } = show();
  await when(() => model.vocabularyList !== null);
  expect(model).toMatchObject({ numberOfAdded: 0, isAddedAll: false });
  delegate.showAddAllDialog();
  dialogs.confirm.mock.lastCall?.[0].onConfirm();
  await when(() => model.isAddedAll);

  const later = show().model;
  await when(() => later.isAddedAll);
});

test.each([
  ["en", "vi", "cat", "con mèo"],
  ["vi", "en", "con mèo", "cat"],
  ["en", "en", "cat", "a small animal that purrs"],
  ["en", "fr", "cat", "cat"],
])("a phrase for a learner of %s who reads %s is %s: %s", (learning, meaning, term, explained) => {
  const id = 1;
  const phrases = [{ id, text: "cat", code: "c", original_lang: "en", def: "a small animal that purrs" }];
  const phrase_ts = { vi: [{ id, script: "con mèo", phrase_code: "c", lang: "vi" }] };
  const [found] = toPublicVocabulary({ phrases, phrase_ts }, { learning, meaning }, { categoryName: "Pets" });
  expect(found).toMatchObject({
    vocabularyTerm: term,
    category: { categoryName: "Pets" },
    definitions: [{ plainMeaning: explained }],
  });
});
