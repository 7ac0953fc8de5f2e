/*
 * Drives the delegates of the public library against a local test server, with fake screens,
 * dialogs and navigation in place of rendered ones. Each test opens its own app through open(),
 * searches or shows a word book, adds words and reads them back over the event bus. Results arrive
 * asynchronously, so the tests wait with when() on observable state before they compare. The last
 * test needs none of this and calls toPublicVocabulary directly.
 */
import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { assertExists } from "@/core/utils/assertExists";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { ENGLISH } from "@/database/testing/createLearner";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { shownMessage } from "@/ui-framework/messages/messages";
import { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { TranslationListDelegate } from "../terms/dictionary/TranslationListDelegate";
import { openWordBook } from "../testing/openWordBook";
import { LibraryScreenDelegate, ObservableLibraryScreen } from "./search/LibraryScreenDelegate";
import type { WordForm } from "./search/PublicVocabularyListDelegate";
import {
  ObservablePublicLibrarySetDetailScreen,
  PublicSetDetailScreenDelegate,
} from "./set/PublicSetDetailScreenDelegate";
import { AddedWords } from "./words/AddedWords";
import { toPublicVocabulary } from "./words/toPublicVocabulary";

/**
 * One server and one account serve all tests here; the apps that use them are opened anew.
 */
let server: TestServer;
let token: string;
beforeAll(async () => {
  server = await startTestServer();
  ({ token } = await server.signUp("library@example.com"));
});
afterAll(() => server.close());
// The real method is replaced by one that resolves at once with nothing, so that no test waits for
// its translations.
beforeEach(
  () => void jest.spyOn(TranslationListDelegate.prototype, "translateBidirection").mockResolvedValue(),
);

async function open() {
  const app = await openWordBook({ API_URL: `${server.url}/api` });
  const { bus, rootStore, sharedDb, models } = app;
  // Signs this app in with the account from beforeAll, before a delegate starts and sends
  // requests.
  await sharedDb.transaction((transaction) => models.sessionModel.upsertAccessToken(transaction, token));
  // English words explained in Vietnamese.
  const stores = {
    ...rootStore,
    setStore: rootStore.setStore,
    userStore: { settings: { nativeLanguage: "vi" } },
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
  const parts = {
    eventBus: bus,
    rootStore: stores,
    dialogDelegate: dialogs,
    navigatorDelegate: navigator,
    props: { observableLightBox: new ObservableLightBox() } as ScreenProps,
  };
  // The word form decides where a found word goes: "phrases" are stored in the book "search",
  // "entries" in the book that the entry names.
  const openSearch = (wordForm: WordForm) => {
    const model = new ObservableLibraryScreen();
    const screen = createFakeScreen({ ...parts, observableScreen: model });
    const delegate = new LibraryScreenDelegate(screen, { wordForm, translationEditor: "fields" });
    delegate.start();
    // Gives the first hit, or fails with a message. The condition is checked at once, so the fetch
    // state must not be INACTIVE any more when search() returns.
    const find = async (text: string) => {
      delegate.search(text);
      await when(() => model.publicVocabularyListState.fetchState === ActivityState.INACTIVE);
      return assertExists(model.publicVocabularyListState.items?.[0], "Nothing was found.");
    };
    return { model, delegate, find };
  };
  // Puts a word into the book "Mine" past the library, as one that the learner already had.
  const save = (vocabularyText: string, meaning: string) =>
    bus.request(ActionType.VOCABULARY__ADD, {
      setId: ENGLISH,
      vocabulary: new VocabularyBuilder().build({
        vocabularyText,
        definitions: [{ meaning }],
        category: { categoryName: "Mine" },
      }),
    });
  // Reads the stored words over the bus, so the tests compare what was saved and not what the
  // screen shows.
  const getBook = async (name: string) =>
    (await bus.request(ActionType.VOCABULARY__ALL_FETCH, { setId: ENGLISH, categoryNames: [name] }))
      .vocabularyList;
  return { ...app, stores, dialogs, parts, openSearch, save, getBook };
}

test("a search finds words and word books, and emptying it leads back to the ready-made ones", async () => {
  const { openSearch, getBook } = await open();
  const { model, delegate, find } = openSearch("phrases");
  // Waits for the list and for the separately fetched count. Taking the number of sets earlier
  // could catch a list that is still incomplete, and the comparison after the search would mean
  // nothing.
  await when(() => model.numOfSets > 1 && (model.publicSetCount.get() ?? 0) >= model.numOfSets);
  const all = model.numOfSets;

  // Typed without tone marks, "con tho" still has to find the entry for "rabbit" by its meaning
  // "con thỏ".
  delegate.addVocabulary(await find("con tho"));
  await when(() => delegate.addedWords.has("rabbit"));
  expect(shownMessage.get()).toMatchObject({ text: "Added to Library words" });
  // The book is stored under the name "search", while the message calls it "Library words".
  expect(await getBook("search")).toMatchObject([
    { definitions: [{ meaning: "con thỏ\n[platForm: app]", source: "Tovi" }] },
  ]);

  // An empty text has to bring back the same number of sets as before the search, not the last
  // hits.
  delegate.onChangeInput("");
  await when(() => model.numOfSets === all);
  expect(model.listType).toBe("PREMADE_SET_LIST");
});

test("a known word shows as added, and adding it all the same neither moves it nor repeats its meaning", async () => {
  const { openSearch, save, getBook } = await open();
  // The saved meaning carries an example that the library's lacks, yet both have to count as the
  // same meaning.
  await save("rabbit", "con thỏ\n[example: A white rabbit]");
  const { delegate, find } = openSearch("phrases");
  const rabbit = await find("rabbit");
  await when(() => delegate.addedWords.has("rabbit"));
  // The message outlives a single test, since it is imported state. Waiting for it to differ from
  // this one keeps a leftover message from ending the wait.
  const before = shownMessage.get();
  delegate.addVocabulary(rabbit);
  await when(() => shownMessage.get() !== before);
  expect(shownMessage.get()).toMatchObject({ text: "Added to Mine" });
  expect((await getBook("Mine"))[0]?.definitions).toHaveLength(1);
});

test("an entry is stored with its word classes and its source, in the word book that it names", async () => {
  const { openSearch, getBook } = await open();
  const { delegate, find } = openSearch("entries");
  const rabbit = await find("rabbit");
  expect(rabbit.attributions).toMatchObject([{ sourceName: "Tovi" }]);
  delegate.addVocabulary(rabbit);
  await when(() => delegate.addedWords.has("rabbit"));
  expect(await getBook(rabbit.publicVocabulary.categories[0] ?? "")).toMatchObject([
    { vocabularyText: "rabbit", definitions: [{ wordClasses: ["NOUN"], source: "Tovi" }] },
  ]);
});

test("a whole word book is added once, also when one of its words is in another word book", async () => {
  const { bus, stores, dialogs, parts, save, openSearch } = await open();
  const { publicSetListState } = openSearch("phrases").model;
  await when(() => Boolean(publicSetListState.items?.length));
  const publicSet = assertExists(publicSetListState.items?.[0], "There is no word book.");
  const show = () => {
    // Each call builds its own AddedWords, so a second screen takes nothing over from the first
    // one's memory.
    const model = new ObservablePublicLibrarySetDetailScreen(publicSet, new AddedWords(bus, stores.setStore));
    const delegate = new PublicSetDetailScreenDelegate(
      createFakeScreen({ ...parts, observableScreen: model }),
    );
    delegate.start();
    return { model, delegate };
  };
  const { model, delegate } = show();
  await when(() => model.vocabularyList !== null);
  // The last word goes into "Mine" beforehand. That alone must not make the whole book count as
  // added, nor open it for practice.
  const known = model.vocabularyList?.at(-1)?.vocabularyTerm ?? "";
  await save(known, "my own meaning");
  await when(() => model.addedWords.has(known));
  expect(model).toMatchObject({ isAddedAll: false, canPractise: false });
  delegate.showAddAllDialog();
  // The fake dialog shows nothing; calling onConfirm of its latest call stands for the learner's
  // consent.
  dialogs.confirm.mock.lastCall?.[0].onConfirm();
  await when(() => model.isAddedAll && model.canPractise);

  // A fresh screen has to find from the stored words that the book is complete, although one of
  // them was in "Mine" first.
  const later = show().model;
  await when(() => later.isAddedAll);
});

// The original is English. A learner of Vietnamese gets the script as term and the English text as
// meaning; with English on both sides the definition explains the word; for French there is no
// script, so the text "cat" explains itself.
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
