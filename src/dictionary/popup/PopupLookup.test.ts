/*
 * Runs the card's delegate and its models together against a local test server, without drawing
 * anything. Each test calls `open` for its own app and models; `lookUp` taps a word and waits for
 * the answers, while `tap` only starts the look-up. Where the order of answers matters,
 * `holdTranslator` takes over the translator's requests, and the test settles them by number. The
 * checks then read the models, the delegate, or the vocabulary that was really stored.
 */
import { observable, runInAction, when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RequestError } from "@/core/actions/RequestError";
import { baseConstants } from "@/core/config/baseConstants";
import { ActivityState } from "@/core/enums/ActivityState";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { DownloadType } from "@/core/enums/DownloadType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { once } from "@/core/events/once";
import { httpClient } from "@/core/request/httpClient";
import { networkError } from "@/core/request/networkError";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { ENGLISH } from "@/database/testing/createLearner";
import { files } from "@/platform/files";
import { speech } from "@/platform/speech/index.node";
import { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { nameTranslationDic } from "@/state/download/offlineFileNames";
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { hideMessage, shownMessage } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { dictionaryStrings } from "../dictionaryStrings";
import { createLookupApp } from "../testing/createLookupApp";
import { createTestDictionary } from "../testing/createTestDictionary";
import { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import type { FullTranslation } from "../translation/FullTranslation";
import { describeMiss } from "../views/describeMiss";
import { ObservablePopupLookupScreen } from "./ObservablePopupLookupScreen";
import { PopupLookupDelegate } from "./PopupLookupDelegate";

let server: TestServer;
// One server serves the whole run. It has to be up before the first `open`, which reads
// `server.url`.
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

const VIETNAMESE = nameTranslationDic("vi");
// Removes the dictionary that `download` writes, so that a test begins without answers from the
// device unless it downloads them itself.
beforeEach(async () => {
  jest.restoreAllMocks();
  await files.delete(`documents/${VIETNAMESE}`);
});

async function open() {
  const app = await createLookupApp(server.url);
  const { bus, rootStore } = app;
  // Observable, because some tests change `activeBook` later and expect the word books to follow.
  const user = observable({ nativeLanguage: "vi", activeBook: "" });
  // English is learned and Vietnamese is the learner's language. The cast lets these few fields
  // stand for the whole of the stores.
  const stores = {
    ...rootStore,
    setStore: {
      currentSetId: ENGLISH,
      existingCurrentSetId: ENGLISH,
      existingActiveSetList: new Map(),
      currentSet: { learningLanguageCode: "en", translatedToLanguageCode: "vi" },
    },
    userStore: { settings: user },
  } as unknown as RootStores;
  const model = new ObservablePopupLookupScreen();
  const translateModel = new ObservableTranslateScreen();
  const dialogs = createFakeDialogs();
  const delegate = new PopupLookupDelegate(
    createFakeScreen({ eventBus: bus, rootStore: stores, dialogDelegate: dialogs }),
    { popup: model, translate: translateModel },
    { getSource: "reader", closePopup: () => {} },
  );
  // Taken from the card's own delegate, so that a test drives the same translator and word books
  // as the card does.
  const translator = delegate.translateScreenDelegate;
  const books = translator.activeBookDelegate;
  delegate.prepareAndSearch();
  delegate.setUp();
  // The word books are listed asynchronously. After this wait a test can read the selected one or
  // choose another.
  await when(() => translateModel.activeBook.categories.length > 0);
  // Returns without waiting, for the tests that look at the card before the answers are in.
  const tap = (text: string, context = "", translation = "") =>
    delegate.showPopup({ top: 10, left: 0, charHeight: 20, text, context, translation, lookUp: true }, text);
  // `isSearching` covers both the translator and the dictionary, so both have ended here, whether
  // they found something or failed.
  const lookUp = async (text: string, context = "", translation = "") => {
    tap(text, context, translation);
    await when(() => !model.isSearching);
  };
  const setConnected = (isConnected: boolean) =>
    runInAction(() => {
      rootStore.networkStore.isConnected = isConnected;
    });
  // The file is put in place before the event is published, since whoever hears of the finished
  // download may open the dictionary at once.
  const download = async () => {
    await createTestDictionary(VIETNAMESE);
    const entry = new ObservableDownloadState({ _id: "vi", uri: "", type: DownloadType.LOCALES_DICTIONARY });
    entry.download = { ...entry.download, status: DownloadStatusType.Downloaded };
    bus.publish(createAction(ActionType.DOWNLOAD__GENERAL_DOWNLOAD_SUCCEEDED, { downloadData: entry }));
  };
  // Describes the state at the moment of the call, so it has to be called after the look-up has
  // ended.
  const getMiss = () =>
    describeMiss(model.text, translateModel.translateFullListState, model.dictionaryState);
  const parts = { model, translateModel, delegate, translator, books, dialogs, user };
  return { ...app, ...parts, tap, lookUp, setConnected, download, getMiss };
}

/** From now on the translator answers when, and what, the test says. */
function holdTranslator() {
  // In the order of sending. Each request stays open until the test calls its `answer` or `fail`.
  const held: { answer(data: FullTranslation): void; fail(): void }[] = [];
  const request = jest.mocked(httpClient.request);
  // The client must already have a mocked handler at this point. All requests other than those to
  // the translator are still passed on to it, so the dictionary goes on answering.
  const send = request.getMockImplementation()!;
  request.mockImplementation((description) =>
    description.url.includes("/translate-full")
      ? new Promise((resolve, reject) => {
          const answer = (data: FullTranslation) => resolve({ data, status: 200, headers: {} });
          held.push({ answer, fail: () => reject(networkError()) });
        })
      : send(description),
  );
  // Waits until the request of that number has been sent. Counting starts at 0 with the call of
  // `holdTranslator`, so requests sent earlier have no number.
  return async (index: number) => {
    await until(() => held.length > index);
    return held[index]!;
  };
}

test("a tapped word shows what the translator and the dictionary know, and is saved with its sentence", async () => {
  const { model, delegate, asked, ask, lookUp, translateModel } = await open();
  // The capital goes, as the model looks words up in small letters. The square brackets belong to
  // the sentence and must survive in the saved example, although the marks around it are written
  // with brackets too.
  await lookUp("Water", "The water is [cold].");
  expect([model.text, model.translateText]).toEqual(["water", "nước"]);
  await when(() => translateModel.txtPhonetic === "ˈwɔːtər");
  const meanings = model.definitions.map(({ definition }) => definition);
  expect(meanings.length).toBeGreaterThan(1);
  // A set drops repeated strings, so the two lists are equal only if no meaning stands twice.
  expect(meanings).toEqual([...new Set(meanings)]);
  // This differs from the first tap by its capital and a space only, so it must be answered
  // without a second request to the translator.
  await lookUp("water ");
  expect(asked.filter((path) => path === "/api/translate-full")).toHaveLength(1);

  delegate.showTranslateWord();
  const { definition } = model.selectedDef!;
  expect(delegate.checkAdded("water", definition)).toBe(false);
  // The look-up before had no sentence. The word is tapped with it again, because the example that
  // gets saved comes from the latest tap.
  await lookUp("water", "The water is [cold].");
  expect(await delegate.onClickAddItem()).toBe(true);
  // Asked with a capital this time: the check must not depend on how the word is written.
  expect(delegate.checkAdded("Water", definition)).toBe(true);
  expect(delegate.isAdded).toBe(true);

  const { vocabularyList } = await ask(ActionType.VOCABULARY__ALL_FETCH, {
    setId: ENGLISH,
    categoryNames: [translateModel.activeBook.selectedCategory],
  });
  // The word boundary lets “water” followed by a line break through, but not a longer word that
  // begins with the same letters.
  const saved = vocabularyList.filter(({ vocabularyText }) => /^water\b/i.test(vocabularyText));
  // The pronunciation is a second line of the term. In the meaning, the first line is what the
  // card showed, and the marks follow it line by line in this order.
  expect(saved).toMatchObject([
    {
      vocabularyText: "water\n[pronunciation: ˈwɔːtər]",
      definitions: [
        {
          meaning: [
            definition,
            "[platForm: app]",
            "[example: The water is [cold].]",
            "[note: what falls as rain and what we drink]",
            "[pos: noun]",
          ].join("\n"),
          source: "google",
        },
      ],
    },
  ]);
});

// The columns are the tapped word, its sentence, the translation of that sentence, the meaning
// that must come first, and the term that is saved. “left” shows the point: it opens on “bên trái”
// within the phrase “on the left”, but on “trái” before “leg”.
test.each([
  ["hit", "It was a huge hit.", "", /^bản hit/, "hit"],
  ["hit", "Hit the ball!", "", /^đánh/, "hit"],
  ["left", "Sit on the left.", "Ngồi bên trái.", /^bên trái/, "on the left"],
  ["change", "Where is my change?", "Tiền thừa của tôi đâu?", /^tiền thừa, tiền thối lại/, "change"],
  ["May", "May I come in?", "", /^có thể/, "may"],
  ["left", "There is an ant on your left leg.", "", /^trái/, "left"],
  ["back", "Some of them are coming back.", "", /^quay lại/, "come back"],
  ["off", "He took his shoes off.", "", /^cởi/, "take off"],
  ["later", "A week later, they knew more.", "", /^sau/, "later"],
  ["Rose", "I'm Rose.", "Tôi là Rose.", /^Rose \(tên người\)/, "Rose"],
  ["Michael", "This is Michael.", "", /^Michael \(tên người\)/, "Michael"],
  ["Walked", "Walked all day?", "", /^đi bộ/, "walked"],
])(
  "%s in “%s” (%s) opens on the meaning that it has there, and is saved so",
  async (word, context, translation, meaning, term) => {
    const { delegate, model, translateModel, lookUp, ask } = await open();
    await lookUp(word, context, translation);
    // A meaning that never fits leaves this waiting, so such a failure shows as a timeout and not
    // as a comparison.
    await when(() => meaning.test(delegate.meaning));
    // “Walked” has its capital only from the start of the sentence, so the term is “walked”.
    // “Rose” is a name there and keeps its capital.
    expect(model.headWord).toBe(term);
    expect(await delegate.onClickAddItem()).toBe(true);
    expect(delegate.isAdded).toBe(true);
    const { vocabularyList } = await ask(ActionType.VOCABULARY__FETCH_BY_TERMS, {
      termList: [term],
      setId: ENGLISH,
      categoryName: translateModel.activeBook.selectedCategory,
    });
    // Only the first line is the term itself; a pronunciation may stand below it.
    expect(vocabularyList[0]?.vocabularyText.split("\n")[0]).toBe(term);
  },
);

test("a phrase leads to the tapped word alone and back, and one that can't be had to the word", async () => {
  const { delegate, model, tap, lookUp } = await open();
  // The two parts of the phrase stand apart here, and the verb is in the past. It must still be
  // found as “take off”.
  await lookUp("took", "He took his shoes off.");
  expect([model.text, model.isPhrase]).toEqual(["take off", true]);
  delegate.switchPhrase();
  await when(() => !model.isSearching);
  // The word alone is looked up as it was tapped, and `baseWord` names “take” because “took” is
  // another form of it.
  expect([model.text, model.baseWord]).toEqual(["took", "take"]);
  delegate.switchPhrase();
  await when(() => !model.isSearching);
  expect(model.text).toBe("take off");
  // The same word in another sentence is no phrase any more.
  await lookUp("took", "He took the money.");
  expect([model.text, model.phrase]).toEqual(["took", undefined]);

  const getRequest = holdTranslator();
  // The answer to request 0 names the phrase “give up”, which sends the card on to request 1. When
  // that one fails, the card must return to the word and to the answer that it already had.
  tap("gave", "She gave up.");
  (await getRequest(0)).answer({ ...online, phrases: ["give up"] });
  (await getRequest(1)).fail();
  // “gave” is a verb in its sentence, so “rời, đi” comes before the noun “lượt”, which stands
  // first in the answer.
  await when(() => delegate.meaning === "rời, đi");
  expect(model.text).toBe("gave");
});

test("a word of the learner's own language is saved as the meaning of its translation", async () => {
  const { delegate, model, translateModel, lookUp, ask } = await open();
  // The direction is turned round: the tapped word is now in the learner's own language, and its
  // translations are the words to learn.
  translateModel.from = "vi";
  translateModel.to = "en";
  await lookUp("mặt trăng", "Mặt trăng sáng quá.");
  expect(model.shownDefinitions.map(({ definition }) => definition)).toEqual(["moon", "lunar"]);
  expect(await delegate.onClickAddItem()).toBe(true);
  expect(delegate.isAdded).toBe(true);
  // The entry is searched under “moon”, not under the tapped text, which must be found on the
  // other side as its meaning.
  const { vocabularyList } = await ask(ActionType.VOCABULARY__FETCH_BY_TERMS, {
    termList: ["moon"],
    setId: ENGLISH,
    categoryName: translateModel.activeBook.selectedCategory,
  });
  expect(vocabularyList).toMatchObject([
    {
      vocabularyText: expect.stringMatching(/^moon\b/),
      definitions: [{ meaning: expect.stringMatching(/^mặt trăng\n/) }],
    },
  ]);
  // “sáng” occurs only in the tapped sentence. Its absence shows that a sentence in the learner's
  // own language was not saved along with “moon”.
  expect(vocabularyList[0]?.definitions[0]?.meaning).not.toContain("sáng");
});

test("a translation that failed is told beside the English meaning, with the way on", async () => {
  const { delegate, model, tap, setConnected } = await open();
  const getRequest = holdTranslator();
  tap("water");
  (await getRequest(0)).fail();
  await when(() => !model.isSearching);
  // Only the translator is held, so the dictionary still gives a meaning, and the missing
  // translation is told at the same time.
  expect([delegate.meaning !== "", delegate.isTranslationMissing]).toEqual([true, true]);
  // The dictionary for the device is not offered while there is a connection. The last lines of
  // the test show that it is once the connection is gone.
  expect(delegate.getDictionary).toBeUndefined();
  delegate.retry();
  // `retry` must have sent a new request, or this would wait for number 1 in vain.
  (await getRequest(1)).answer(online);
  await when(() => !model.isSearching);
  expect(delegate.isTranslationMissing).toBe(false);
  setConnected(false);
  expect(delegate.getDictionary).toBeDefined();
});

test("definitions are translated one after the other, and each only once", async () => {
  const { model, delegate, lookUp, asked } = await open();
  await lookUp("water");
  // Counted after the look-up, so that only the requests for the definitions make up the
  // difference.
  const before = asked.length;
  // Three texts, of which two are the same, must give two requests and two entries in the cache.
  delegate.translateDefAction(["Good morning!", "Good morning!", "Good night!"]);
  await when(() => model.transTextCache.size === 2);
  expect(asked.length - before).toBe(2);
  expect(delegate.getTranslatedDef("Good morning!")).toBe("Chào buổi sáng!");
});

/**
 * An answer with two word classes gives two pages: “lượt” for the noun, and “rời, đi” for the
 * verb, whose translations are joined on one page. Tests further up use it as well, which works
 * because they run only after the whole module has been evaluated.
 */
const online: FullTranslation = {
  text: "rời",
  translations: [
    { type: "noun", definition: "your time to play", translations: [["lượt", []]] },
    {
      type: "verb",
      definition: "to leave",
      translations: [
        ["rời", []],
        ["đi", []],
      ],
    },
  ],
};

// `late` is what the translator says in the end. An empty object is an answer that holds nothing,
// while `undefined` makes the request fail.
test.each([
  ["answers", online, ["đi, chạy", "lượt", "rời, đi"]],
  ["knows nothing", {}, ["đi, chạy"]],
  ["fails", undefined, ["đi, chạy"]],
])("the device answers before a slow translator, and stays in view when that %s", async (_, late, pages) => {
  const { model, translateModel, delegate, tap, download } = await open();
  // The dictionary has to be on the device before the tap, since it is what should answer first.
  await download();
  const getRequest = holdTranslator();
  tap("went");
  // The translator is still held at this point, so the Vietnamese meaning can only come from the
  // downloaded dictionary.
  await when(() => delegate.meaning === "đi, chạy");
  expect(model.baseWord).toBe("go");
  const request = await getRequest(0);
  if (late) request.answer(late);
  else request.fail();
  await when(() => translateModel.translateFullListState.translateState === ActivityState.INACTIVE);
  expect(model.shownDefinitions.map(({ definition }) => definition)).toEqual(pages);
  // Pages that arrive later are put behind the one in view. With `online`, the card stays on “đi,
  // chạy” and gets “lượt” and “rời, đi” after it.
  expect(model.indexSelectedDef).toBe(0);
});

test("a translation takes the place of an English meaning that has just appeared, but not of one that is read", async () => {
  const { model, delegate, tap } = await open();
  const getRequest = holdTranslator();
  tap("leave");
  // The answer is given as soon as any meaning is there, before the page counts as being read, so
  // the translation may still take its place.
  await when(() => delegate.meaning !== "");
  (await getRequest(0)).answer(online);
  await when(() => model.translateDefinitions.length > 0);
  expect(delegate.meaning).toBe("rời, đi");

  tap("go");
  // Once `held` is set, the page counts as being read. The same answer then adds its pages without
  // moving the card, and only the learner's choice below leads to them.
  await when(() => model.held !== undefined);
  const { meaning } = delegate;
  (await getRequest(1)).answer(online);
  await when(() => model.translateDefinitions.length > 0);
  expect(delegate.meaning).toBe(meaning);
  delegate.showTranslateWord();
  expect(delegate.meaning).toBe("rời, đi");
});

test("the answer in the language chosen before does not replace the newer one", async () => {
  const { translateModel, translator, bus } = await open();
  const getRequest = holdTranslator();
  translator.translate("I drink milk");
  // The language is changed between two requests for the same text, so request 0 belongs to
  // Vietnamese and request 1 to Chinese. They are answered in the opposite order.
  translateModel.to = "zh";
  translator.translate("I drink milk");
  (await getRequest(1)).answer({ text: "我喝牛奶" });
  await when(() => translateModel.translateFullListState.translates !== null);
  // Subscribed before request 0 is answered, as an event that is published earlier would be
  // missed.
  const late = new Promise((resolve) => bus.subscribe(once(ActionType.FULL__TRANSLATE_SUCCEEDED, resolve)));
  (await getRequest(0)).answer({ text: "Tôi uống sữa" });
  await late;
  // Whatever follows the late event must have run by now. Without this wait the check could pass
  // before the old answer had its chance to replace the new one.
  await whenIdle();
  expect(translateModel.translateFullListState.translates?.text).toBe("我喝牛奶");
});

test("a definition stays in view until it is translated, and is then saved as it is shown", async () => {
  const { delegate, lookUp, setConnected } = await open();
  await lookUp("water");
  delegate.showEngMean();
  const { meaning } = delegate;
  // Called after the look-up, so that number 0 is a request for the definition and not for the
  // word.
  const getRequest = holdTranslator();
  setConnected(false);
  delegate.translateDefinition();
  // No held request is settled before this wait, so being offline must be told without an answer
  // from the translator.
  await when(() => delegate.definitionTranslation.state === "offline");
  setConnected(true);
  delegate.translateDefinition();
  expect(delegate.definitionTranslation.state).toBe("loading");
  (await getRequest(0)).fail();
  await when(() => delegate.definitionTranslation.state === "failed");
  // After two tries without success the card still shows the English definition, not an empty
  // place.
  expect(delegate.meaning).toBe(meaning);

  delegate.translateDefinition();
  (await getRequest(1)).answer({ text: "chất lỏng" });
  await when(() => delegate.meaning === "chất lỏng");
  await delegate.onClickAddItem();
  expect(delegate.isAdded).toBe(true);
  // With a translation at hand, the same call turns the definition back. Only the translated
  // meaning was saved, so the English one does not count as added.
  delegate.translateDefinition();
  expect([delegate.meaning, delegate.isAdded]).toEqual([meaning, false]);
});

// The columns are the text, its language, the connection, and the key of the expected message.
// Single words and longer texts have messages of their own, both offline and when nothing was
// found.
test.each([
  ["number", "en", false, "offlineWord"],
  ["I drink milk", "en", false, "offlineText"],
  ["zzyx", "en", true, "unknownWord"],
  ["zzyx qwx", "en", true, "untranslatedText"],
  ["chat", "fr", true, "unknownWord"],
] as const)("%s (%s, connected: %s) is told as %s", async (text, from, isConnected, reason) => {
  const { delegate, translateModel, lookUp, setConnected, getMiss } = await open();
  translateModel.from = from;
  setConnected(isConnected);
  await lookUp(text);
  expect([delegate.meaning, getMiss().text]).toEqual(["", dictionaryStrings[reason]]);
  // “chat” is an English word too, and its English pronunciation must not be shown for the French
  // one.
  if (from !== "en") expect(translateModel.txtPhonetic).toBe("");
});

// All three come with status 200, so only the content tells that the dictionary failed: a web
// page, a list of errors, and an entry whose `dict` part has the wrong type.
test.each([
  ["a page", "<html></html>"],
  ["errors", { errors: [{ message: "down" }] }],
  ["a broken entry", { data: { found: { _id: "zzyx", dict: { us_dict: "none" } } } }],
])("a dictionary that answers with %s has failed, and is asked again", async (_, data) => {
  const { model, delegate, lookUp, getMiss } = await open();
  const request = jest.mocked(httpClient.request);
  const send = request.getMockImplementation()!;
  request.mockImplementation((description) =>
    description.url === baseConstants.graphUrl
      ? Promise.resolve({ data, status: 200, headers: {} })
      : send(description),
  );
  await lookUp("zzyx");
  expect(getMiss().text).toBe(dictionaryStrings.failedWord);
  // With the usual handler back, the retry must end in “unknown” instead of “failed”. That shows
  // that the failure was not kept as the answer for this word.
  request.mockImplementation(send);
  delegate.retry();
  await when(() => !model.isSearching);
  expect(getMiss().text).toBe(dictionaryStrings.unknownWord);
});

test("what is marked as added follows the word book that is chosen anywhere", async () => {
  const { delegate, books, translateModel, user, bus } = await open();
  const { activeBook } = translateModel;
  // This one has a screen of its own and shares only the event bus with the card, which therefore
  // has to notice the new word by itself.
  const adder = new AddVocabularyDelegate(
    createFakeScreen({ eventBus: bus, rootStore: { setStore: { existingCurrentSetId: ENGLISH } } }),
  );
  // The entry has a curly apostrophe, a capital, a note, and a word class before the meaning. The
  // checks below use “o'clock” with “Giờ” and must find it nevertheless, while “phút” must not
  // match.
  await adder.addVocabularyByText({
    text: "O’clock\n[note: x]",
    meaning: "[n] giờ",
    source: "user",
    categoryName: "Time",
    categoryImage: undefined,
  });
  runInAction(() => {
    user.activeBook = "Time";
  });
  await when(() => delegate.checkAdded("o'clock", "Giờ"));
  expect(activeBook.selectedCategory).toBe("Time");
  expect(delegate.checkAdded("o'clock", "phút")).toBe(false);
  // The word stands in “Time” only, so its mark has to go when another book is chosen.
  books.prepareAndSearch("Other");
  await when(() => !delegate.checkAdded("o'clock", "giờ"));
});

test("a known word goes to the chosen word book with a notice, and gets no meaning twice", async () => {
  const { books, ask } = await open();
  books.prepareAndSearch("Study");
  // The learner already has “apple” with this meaning. Neither the capital nor the line with the
  // mark may make it a second one, so one definition is expected below.
  expect(await books.save({ text: "apple", meaning: "Quả táo\n[platForm: app]", source: "google" })).toBe(
    true,
  );
  expect(shownMessage.get()?.text).toBe("You already had “apple”. It's now in “Study”.");
  const termList = ["apple"];
  const { vocabularyList } = await ask(ActionType.VOCABULARY__FETCH_BY_TERMS, { termList, setId: ENGLISH });
  expect(vocabularyList).toMatchObject([
    { category: { categoryName: "Study" }, definitions: [{ meaning: "quả táo" }] },
  ]);
  // Cleared first, so that the `null` below proves that saving the same word into the same book
  // says nothing.
  hideMessage();
  await books.save({ text: "apple", meaning: "quả táo", source: "google" });
  expect(shownMessage.get()).toBeNull();
  const { vocabularyId } = vocabularyList[0]!;
  // A deleted word no longer counts as one that the learner has. Saving it again gives the message
  // of the caller, not the notice about a known word.
  const vocabulary = { vocabularyId, vocabularyStatus: VocabularyStatus.DELETED };
  await ask(ActionType.VOCABULARY__EDIT, { vocabulary });
  await books.save({ text: "apple", meaning: "quả táo", source: "google", message: "Saved" });
  expect(shownMessage.get()?.text).toBe("Saved");
});

test("a word that is saved before the word books are listed goes to the one that the card then shows", async () => {
  const { delegate, books, translateModel, user, lookUp, ask } = await open();
  await lookUp("water");
  // The setting names a book that is not in the list, and the word is saved without waiting for
  // the selection to settle. The word must end up in the book that is selected afterwards.
  runInAction(() => {
    user.activeBook = "Of another language";
  });
  expect(await delegate.onClickAddItem()).toBe(true);
  await whenIdle();
  const { selectedCategory } = translateModel.activeBook;
  expect(selectedCategory).not.toBe(user.activeBook);
  const { vocabularyList } = await ask(ActionType.VOCABULARY__FETCH_BY_TERMS, {
    termList: ["water"],
    setId: ENGLISH,
    categoryName: selectedCategory,
  });
  expect(vocabularyList).toHaveLength(1);
  expect(books.checkAdded("water")).toBe(true);
});

test("the learner's word book is taken up once a download has brought it", async () => {
  const { delegate, translateModel, user, bus } = await open();
  const { activeBook } = translateModel;
  runInAction(() => {
    user.activeBook = "Time";
  });
  // “Time” does not exist yet, so another book is selected for now, although the setting names
  // “Time”.
  await when(() => activeBook.selectedCategory !== "Time");
  const adder = new AddVocabularyDelegate(
    createFakeScreen({ eventBus: bus, rootStore: { setStore: { existingCurrentSetId: ENGLISH } } }),
  );
  await adder.addVocabularyByText({
    text: "hour",
    meaning: "giờ",
    source: "user",
    categoryName: "Time",
    categoryImage: undefined,
  });
  // Stands for the end of a sync. After it the card has to list the word books again and find the
  // one from the setting.
  bus.publish(
    createAction(ActionType.SYNC__SYNC_COMPLETED, { needUpdateMyLibraryScreen: true, hasFailed: false }),
  );
  await until(() => delegate.checkAdded("hour", "giờ"));
  expect(activeBook.selectedCategory).toBe("Time");
});

test("a word book that can't be stored as the chosen one says so, and holds for the screen", async () => {
  const { books, translateModel, dialogs, bus } = await open();
  const failure = new RequestError({ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR });
  // Only the next request on the bus fails, which is the one that the choice of the book sends.
  // Later ones go through as usual.
  jest.spyOn(bus, "request").mockRejectedValueOnce(failure);
  books.prepareAndSearch("Time");
  await until(() => jest.mocked(dialogs.showSaveFailedDialog).mock.calls.length > 0);
  // The choice is not taken back after the failure: the screen goes on with “Time”.
  expect(translateModel.activeBook.selectedCategory).toBe("Time");
});

test("the card reads the word aloud when asked to, and closes empty", async () => {
  const { model, delegate, lookUp } = await open();
  await lookUp("bread");
  // The delegate gets `resolve` as its callback, so what was said is read only after it was
  // called.
  await new Promise<void>((resolve) => delegate.synthesizeAndSpeak(resolve));
  expect(speech.said).toContain("bread");
  const hidePopupView = jest.fn();
  // The word is far down, at 5000, and the card has to be placed higher than 4743.
  delegate.showPopup({ top: 5000, left: 0, charHeight: 20, text: "bread", hidePopupView }, "bread");
  expect(model.args?.top).toBeLessThan(5000 - 257);
  delegate.clearData(true);
  expect(hidePopupView).toHaveBeenCalledWith(true);
  // `loading` is true again, as in a new model, so that the next look-up does not begin with the
  // look of a finished one.
  expect(model).toMatchObject({ args: null, text: "", loading: true, definitions: [] });
});

test("a long text is advised against once, and saved all the same", async () => {
  const { delegate, dialogs, lookUp } = await open();
  // The store may still remember that the advice was given. Without this the dialog might not come
  // at all.
  await KeyValueStorage.delete("MAX_100_WORD");
  await lookUp("water");
  // Two of the three lengths are above 100, yet the dialog comes only once, and each of the three
  // calls still reports that the word was saved.
  for (const length of [100, 101, 102])
    expect(await delegate.addWord({ definition: "nghĩa", term: "a".repeat(length) })).toBe(true);
  expect(dialogs.showChoiceDialog).toHaveBeenCalledTimes(1);
});
