/*
 * Runs the web reader's delegate without a web view: `openReader` connects a fake page that
 * records the commands sent to it, and `hear` plays the messages a page would send back. Each test
 * calls the load callbacks itself, in the order a phone's web view would. The model, the spoken
 * sentences, the log and the fake dialogs and navigator then show what came of it.
 */
import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { EventBus } from "@/core/events/EventBus";
import { ObservableGlobalVarStore } from "@/core/store/ObservableGlobalVarStore";
import { createFake } from "@/core/testing/createFake";
import { whenIdle } from "@/core/testing/whenIdle";
import { CodedError } from "@/core/utils/CodedError";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import { speech } from "@/platform/speech/index.node";
import { offerReminder } from "@/state/reminders/offerReminder";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import type { PageCommand } from "./bridge/PageCommand";
import { ObservableReaderSearchScreen } from "./ObservableReaderSearchScreen";
import { ReaderSearchScreenDelegate } from "./ReaderSearchScreenDelegate";
import type { WebReaderParams } from "./WebReaderParams";

// The real offer would need more of the app than these fakes have; here it matters just whether it
// is called.
jest.mock("@/state/reminders/offerReminder", () => ({ offerReminder: jest.fn() }));

const CATS = "https://example.com/cats";
const WORD = { x: 1, y: 2, width: 3, height: 4, content: "cat", context: "A cat." };

/** A phone's reader, whose web view has been told to load a page. */
function openReader(currentSet?: object) {
  // `true` stands for a page to open, so the state begins as "loading".
  const model = new ObservableReaderSearchScreen(true, { theme: Theme.LIGHT });
  const sent: PageCommand[] = [];
  // Replaced on the prototype, because the delegate creates its timer in its own constructor, out
  // of the test's reach.
  jest.spyOn(LearningTimerDelegate.prototype, "startTimer").mockImplementation();
  jest.spyOn(LearningTimerDelegate.prototype, "stopTimer").mockImplementation();
  const dialogDelegate = createFakeDialogs();
  const navigatorDelegate = createFakeNavigator();
  const eventBus = createFake(EventBus);
  // Requests stay unanswered unless a test says otherwise, so no late answer changes the model in
  // the middle of a test.
  eventBus.request.mockReturnValue(new Promise(() => {}));
  const reader = new ReaderSearchScreenDelegate(
    createFakeScreen<WebReaderParams, ObservableReaderSearchScreen>({
      observableScreen: model,
      eventBus,
      dialogDelegate,
      navigatorDelegate,
      rootStore: {
        globalVarStore: new ObservableGlobalVarStore(),
        userStore: new ObservableUserStore(),
        setStore: { currentSet },
        networkStore: { isConnected: true },
      },
    }),
  );
  const { page, popupDelegate, readAloudDelegate, bookmarkDelegate } = reader.parts;
  // Must be connected before `setUrl` below, since commands sent without a page are dropped.
  page.connect({ send: (command) => sent.push(command), goBack() {}, goForward() {}, reload() {} });
  const clearData = () =>
    runInAction(() => {
      model.popup.args = null;
    });
  // `showPopup` does nothing here, while `clearData` still empties `popup.args`, by which the
  // tests tell whether the card is open.
  Object.assign(popupDelegate, { showPopup: () => {}, clearData });
  jest.spyOn(bookmarkDelegate, "saveHistoryReader").mockResolvedValue();
  reader.setUrl(CATS);
  // Messages pass through JSON as they do from a real page, so their parsing is tested as well.
  const hear = (actionType: string, data: object = {}) =>
    reader.onMessage(JSON.stringify({ actionType, data }));
  return { model, reader, readAloudDelegate, dialogDelegate, navigatorDelegate, eventBus, sent, hear };
}

// Spies on prototypes, the logger and `Date.now` would otherwise last into the next test.
afterEach(() => jest.restoreAllMocks());

test("a page is read aloud paragraph by paragraph at the chosen speed, with the spoken word marked", async () => {
  const { model, readAloudDelegate, sent, hear } = openReader();
  const heard: unknown[] = [];
  jest.spyOn(speech, "speak").mockImplementation(async (sentence, _, options) => {
    heard.push([sentence, options?.rate]);
    // Offset 2 and length 3 are "cat" in "A cat sleeps.", which the page is to mark as word 1 from
    // 2 to 5.
    options?.onWord?.(2, 3);
  });
  // Reading has not been started yet, so this paragraph must not turn up in `heard`.
  hear("PLAY_WORD", { text: "Nobody asked for this." });
  // Opening the page has already sent commands; they are dropped so that the list below holds
  // those of the reading alone.
  sent.length = 0;
  readAloudDelegate.playAudio();
  hear("PLAY_WORD", { text: "A cat sleeps." });
  await whenIdle();
  expect(sent).toEqual([
    { playAudio: true },
    { GET_WORD: true, wordIndex: 1, start: 2, end: 5 },
    { PlAY_NEXT_SENCTENCE: true },
  ]);

  // The speed is given in thousandths: 1500 becomes a rate of 1.5, and applies from the next
  // paragraph on.
  readAloudDelegate.changeAudioSpeed(1500);
  hear("PLAY_WORD", { text: "A dog barks." });
  await whenIdle();
  expect(model.isReadAudio).toBe(true);
  hear("FINISH_READ_AUDIO");
  expect(model.isReadAudio).toBe(false);
  expect(heard).toEqual([
    ["A cat sleeps.", 1],
    ["A dog barks.", 1.5],
  ]);
});

test("a followed link ends the reading, closes the card and clears the mark", async () => {
  const { model, reader, readAloudDelegate, sent, hear } = openReader();
  // The promise never settles, so the paragraph is still being spoken when the link is followed.
  const speak = jest.spyOn(speech, "speak").mockReturnValue(new Promise(() => {}));
  readAloudDelegate.playAudio();
  hear("PLAY_WORD", { text: "A cat sleeps." });
  await whenIdle();
  hear("GET_POSITION", WORD);
  expect(model.popup.args).toMatchObject({ text: "cat" });

  reader.onLoadStart();
  await whenIdle();
  expect([model.isReadAudio, model.popup.args]).toEqual([false, null]);
  // Clearing the mark is the last step of leaving a page, hence the last command.
  expect(sent.at(-1)).toEqual({ clearHighLight: true });
  // Closing the card must not let the old paragraph go on.
  expect(speak).toHaveBeenCalledTimes(1);
});

test("each load is logged once, with the time that it took", () => {
  const logEvent = jest.spyOn(RemoteLogger, "logEvent").mockImplementation();
  // The clock stands at 1000 for the start and at 3500 for the end, which makes 2.5 seconds.
  const now = jest.spyOn(Date, "now").mockReturnValue(1000);
  const { reader } = openReader();
  reader.onLoadStart();
  now.mockReturnValue(3500);
  reader.onLoadEnd();
  // A second end without a new start finds no start time and logs nothing.
  reader.onLoadEnd();
  expect(logEvent.mock.calls).toEqual([
    ["kest_reader_read_news", {}],
    ["kest_reader_news_load", { duration: 2.5 }],
  ]);
});

test("an article that is opened or loaded again starts its view afresh, and keeps the text it came with", () => {
  const { model, reader } = openReader();
  const topicContent = { title: "Cats", url: CATS, content: "<p>A cat sleeps.</p>" };
  reader.fetchRemoteContent({ topicContent, isShowArticle: true });
  // The fragment still names the same article, and `refresh` finds the article that was passed in,
  // so both ways show it again instead of opening the address.
  for (const again of [() => reader.setUrl(`${CATS}#end`), reader.refresh]) {
    reader.onLoadEnd();
    // Copies the number before the reload; the comparison below would otherwise have nothing to
    // compare with.
    const { visit } = model;
    again();
    expect(model.visit).not.toBe(visit);
    expect(model.getContent()).toEqual({ html: expect.stringContaining("A cat sleeps.") });
  }
});

test("a page's text goes to the text reader without the spaces around its lines, at the same place", () => {
  const { reader, navigatorDelegate, hear } = openReader();
  // Asks the page for its text; the message below plays the answer.
  reader.parts.articleDelegate.openAsText();
  // " Dogs" begins at 25 here. In the cleaned text "Dogs" begins at 19, as six spaces before it
  // are gone, among them one of the two inside the second line.
  const documentText = " Cats \n  A cat  sleeps. \n Dogs bark. ";
  hear("GET_TEXT_HTML", { documentText, place: documentText.indexOf(" Dogs"), title: "", imgSrc: "" });
  const text = "Cats\nA cat sleeps.\nDogs bark.";
  expect(navigatorDelegate.push).toHaveBeenCalledWith(
    ScreenName.CLIP_BOARD_READER_SCREEN,
    expect.objectContaining({ text, place: text.indexOf("Dogs") }),
  );
});

test("a bookmark that can't be removed stays, and the learner is told", async () => {
  const webBookMark = [{ id: "cats", url: CATS }];
  // `getSetting` returns the same list whatever it is asked for.
  const { reader, dialogDelegate, eventBus } = openReader({ webBookMark, getSetting: () => webBookMark });
  // Takes the place of the request that never settles, so that the removal fails.
  eventBus.request.mockRejectedValue(new CodedError(ErrorCode.GENERAL__NETWORK_ERROR, "down"));
  await reader.parts.bookmarkDelegate.removeFavourite();
  expect(dialogDelegate.showSaveFailedDialog).toHaveBeenCalledTimes(1);
});

test("the reminder is offered to those who leave after reading", () => {
  const { reader } = openReader();
  reader.back();
  // No page has finished loading, so there is nothing the learner could have read.
  expect(offerReminder).not.toHaveBeenCalled();
  // The end of the load makes the page "shown" and remembers its address, on which the offer
  // depends.
  reader.onLoadEnd();
  reader.back();
  expect(offerReminder).toHaveBeenCalledTimes(1);
});
