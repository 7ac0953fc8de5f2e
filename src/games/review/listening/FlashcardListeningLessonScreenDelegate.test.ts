/*
 * Plays listening lessons against fake timers and a fake speaker, and checks what is said, when a
 * card turns, when the phone is kept awake and what is earned. `startListening` sets up a lesson
 * and plays its first card; each test then moves the clock with `listen` and presses the controls
 * through the delegate.
 */
import { runInAction } from "mobx";
import { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { whenIdle } from "@/core/testing/whenIdle";
import { keepAwake } from "@/platform/keep-awake";
import { createLessonTools } from "../testing/createLessonTools";
import {
  FlashcardListeningLessonScreenDelegate,
  ObservableFlashcardListeningLessonScreen,
} from "./FlashcardListeningLessonScreenDelegate";

// The calls left real let pending work go on while the clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

async function startListening() {
  const lesson = await createLessonTools();
  const { params, openScreen, createTools } = lesson;
  const screen = new ObservableFlashcardListeningLessonScreen(params, ReviewStrategy.FORWARD);
  const open = openScreen(screen);
  const said: string[] = [];
  // Calls `done` at once, so speech takes no time and the rests between the steps set the pace.
  const speaker = {
    speakTerm: ({ vocabularyTerm }: { vocabularyTerm: string }, done: () => void) => {
      said.push(vocabularyTerm);
      done();
    },
    speakText: (text: string, done: () => void, options?: { languageCode?: string }) => {
      // The language is kept in the record, so a test can tell which voice was asked for.
      said.push(`${options?.languageCode}: ${text}`);
      done();
    },
    stop: () => {},
  };
  const settings = {
    breakTime: 2,
    autoplayAudioBefore: true,
    autoplayAudio: false,
    autoplayDefinition: true,
    autoplayExample: true,
  };
  const tools = { ...createTools(open, settings), speaker, exampleSpeaker: speaker };
  const delegate = new FlashcardListeningLessonScreenDelegate(open, tools as never);
  const { reviewState } = screen;
  const listen = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
  // Stands in for the mounting of the screen. The first term is said before any time passes.
  delegate.prepareCard();
  return { ...lesson, screen, reviewState, delegate, said, listen };
}

test("the cards play by themselves, wait in a pause, and move no level", async () => {
  // The spies have to be in place before `startListening`, which already activates the lock for
  // the first card.
  const activate = jest.spyOn(keepAwake, "activate");
  const deactivate = jest.spyOn(keepAwake, "deactivate");
  /** The phone is kept from locking itself. */
  const isKeptOn = () =>
    (activate.mock.invocationCallOrder.at(-1) ?? 0) > (deactivate.mock.invocationCallOrder.at(-1) ?? 0);
  const { screen, reviewState, delegate, said, listen, getTerm, points } = await startListening();
  expect(said).toEqual(["apple"]);
  expect(isKeptOn()).toBe(true);
  // The break is 2 seconds: after 1 the question still stands, after 2.1 the card has turned.
  await listen(1);
  expect(reviewState.shouldShowAnswer).toBe(false);
  await listen(1.1);
  expect(reviewState.shouldShowAnswer).toBe(true);
  // The meaning follows the turn without a rest, so both are seen at the same moment.
  expect(said).toEqual(["apple", "vi: quả táo"]);
  delegate.togglePlay();
  await listen(60);
  expect([reviewState.currentIndex, isKeptOn()]).toEqual([0, false]);
  delegate.togglePlay();
  expect(isKeptOn()).toBe(true);
  // The paused card begins again from its question, and the minute is enough for all three.
  await listen(60);
  expect([screen.shouldShowResult.get(), isKeptOn()]).toEqual([true, false]);
  expect([...screen.gradeListState.gradeList.values()]).toEqual(["Superb", "Superb", "Superb"]);
  // One entry for the lesson: three cards of 20 points each.
  expect(points).toEqual([60]);
  await whenIdle();
  expect(await getTerm("apple")).toMatchObject({ level: 1, challengePoint: 1 });
});

test("a definition is read in the language that it is written in", async () => {
  const { reviewState, said, listen } = await startListening();
  const [definition] = reviewState.vocabulary.definitions;
  // Changed during the first rest, before the definitions are read.
  runInAction(() => Object.assign(definition!, { source: "WordNet", meaning: "a round fruit" }));
  await listen(2.1);
  expect(said).toEqual(["apple", "en: a round fruit"]);
});

test("a lesson that repeats starts again until it is ended, and cards heard twice earn once", async () => {
  const { screen, reviewState, delegate, listen, points } = await startListening();
  // One press leads from no repeat to repeating all, the next one to repeating a single card.
  delegate.toggleRepeat();
  // Two rests of 2 seconds make 4 for a card and 12 for the three, so the second round has begun.
  await listen(13);
  expect(reviewState).toMatchObject({ currentIndex: 0, vocabulary: { vocabularyId: "apple" } });
  expect(screen.shouldShowResult.get()).toBe(false);
  delegate.toggleRepeat();
  await listen(30);
  expect(reviewState.currentIndex).toBe(0);
  delegate.end();
  // Time goes on after the end to show that no card is played any more.
  await listen(60);
  expect(screen.shouldShowResult.get()).toBe(true);
  expect(reviewState.currentIndex).toBe(0);
  expect(points).toEqual([60]);
});
