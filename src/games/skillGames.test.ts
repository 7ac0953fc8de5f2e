/*
 * Plays the skill games through their delegates, without rendering, and checks what they share:
 * moving between questions, storing grades, counting a lesson once, losing hearts, reading aloud,
 * and the cards shown before a play. A test starts a game with startSkillGame, answers through the
 * delegate, and lets time pass with goOn or until. It then compares the stored terms, the opened
 * screens, the dialogs and the spied model calls. The play runs on faked timers, so nothing moves
 * on unless a test advances it.
 */
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { CodedError } from "@/core/utils/CodedError";
import type { SkillQuestion } from "@/exercises/play/SkillGameModel";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { fillGame } from "./fill/FillInTheBlankScreenDelegate";
import { frameworkStrings } from "./framework/frameworkStrings";
import { type GameOptions, startSkillGame } from "./framework/testing/startSkillGame";
import { matchGame } from "./match/MatchScreenDelegate";
import { mixGame } from "./mix/MixGameScreenDelegate";
import { multiGame } from "./multi/MultiScreenDelegate";
import { rearrangeGame } from "./rearrange/RearrangeScreenDelegate";
import { speakGame } from "./speak/SpeakScreenDelegate";
import { wordConstructorGame } from "./word-constructor/WordConstructorScreenDelegate";

// The three exceptions stay real so that promises and asynchronous database work can still finish
// while the clock itself stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

/**
 * One starter per game under a short name, so that the tables below can pick a game by its key.
 */
const start = {
  multi: (options?: GameOptions) => startSkillGame(multiGame, options),
  fill: (options?: GameOptions) => startSkillGame(fillGame, options),
  letters: (options?: GameOptions) => startSkillGame(wordConstructorGame, options),
  match: (options?: GameOptions) => startSkillGame(matchGame, options),
  rearrange: (options?: GameOptions) => startSkillGame(rearrangeGame, options),
  speak: (options?: GameOptions) => startSkillGame(speakGame, options),
  mix: (options?: GameOptions) => startSkillGame(mixGame, options),
};
/**
 * The union of what the starters resolve to, which lets one helper take whichever game a test has
 * started.
 */
type StartedGame = Awaited<ReturnType<(typeof start)[keyof typeof start]>>;

/**
 * Answers wrongly until the game opens another screen, then waits for the saving that follows.
 * That wait ends on failure too, since ERROR also differs from ACTIVE; a caller has to check which
 * of the two it was.
 */
async function lose(game: StartedGame) {
  while (game.opened.length === 0) {
    game.delegate.handleAnswerInCorrect();
    await game.goOn();
  }
  await game.until(() => game.screen.saveState.get() !== ActivityState.ACTIVE);
}

test("an answered question leaves before the next one comes, and takes no second answer", async () => {
  const { delegate, gameState, gameStats, until, goOn } = await start.multi();
  const first = gameState.currentQuestion;
  delegate.handleAnswerCorrect();
  // The answer has been taken, but the question is still there and fading out. This is the gap in
  // which a second answer must be ignored.
  await until(() => gameState.shouldRunFadeOutAnimation);
  // Copied as a plain number before the second answer, so that points added by it would show up in
  // the last comparison.
  const { score } = gameStats;
  delegate.handleAnswerCorrect();
  expect(gameState.currentQuestion).toBe(first);
  await goOn();
  expect(gameState.currentQuestion).not.toBe(first);
  expect(gameState.shouldRunFadeOutAnimation).toBe(false);
  expect(gameStats).toMatchObject({ score, indexQuestion: 1 });
});

describe("a play that is lost", () => {
  test.each(["multi", "fill", "letters", "rearrange", "mix"] as const)(
    "in %s keeps the grades given so far, but no points",
    async (name) => {
      const game = await start[name]();
      const saves = jest.spyOn(game.models.lessonResultModel, "insertLessonResult");
      // Where a question has no vocabularyId of its own, its questionId is the id of the term.
      const { questionId, vocabularyId = questionId }: SkillQuestion = game.gameState.currentQuestion!;
      const before = await game.getTerm(vocabularyId);
      // One right answer first, so that there is a grade to keep when the play is then lost.
      game.delegate.handleAnswerCorrect();
      await game.goOn();
      await lose(game);
      expect(await game.getTerm(vocabularyId)).not.toEqual(before);
      // The lesson is recorded in spite of the loss, while the list of points stays empty.
      expect(saves).toHaveBeenCalledTimes(1);
      expect(game.points).toEqual([]);
      await game.until(() => game.screen.counts !== undefined);
    },
  );

  test("without a grade writes nothing", async () => {
    const game = await start.multi();
    const saves = jest.spyOn(game.models.lessonResultModel, "insertLessonResult");
    await lose(game);
    await game.until(() => game.screen.counts !== undefined);
    expect(saves).not.toHaveBeenCalled();
    // Only wrong answers were given, and no lesson result was inserted: the three terms still
    // count as two due and one new.
    expect(game.screen.counts).toEqual({ due: 2, new: 1 });
  });

  test("tries again what could not be stored, and counts once", async () => {
    const game = await start.mix();
    const saves = jest.spyOn(game.models.lessonResultModel, "insertLessonResult");
    const write = jest.spyOn(game.models.vocabularyModel, "updateMultipleVocabulary");
    // Makes storing the terms fail until mockRestore, while the spy on insertLessonResult lets its
    // calls through.
    write.mockImplementation(() => {
      throw new CodedError(ErrorCode.GENERAL__UNKNOWN_ERROR);
    });
    const { vocabularyId } = game.gameState.currentQuestion!;
    const before = await game.getTerm(vocabularyId);
    game.delegate.handleAnswerCorrect();
    await game.goOn();
    await lose(game);
    expect(await game.getTerm(vocabularyId)).toEqual(before);
    // The lesson result has been asked for once by now. The count has to stay at 1 below, or the
    // retry would have recorded the lesson a second time.
    expect([game.screen.saveState.get(), saves.mock.calls.length]).toEqual([ActivityState.ERROR, 1]);
    write.mockRestore();
    // Two calls at once, as from a double tap: together they must store the grade and still leave
    // one lesson.
    await Promise.all([game.delegate.saveGrades(), game.delegate.saveGrades()]);
    expect(await game.getTerm(vocabularyId)).not.toEqual(before);
    expect([game.screen.saveState.get(), saves.mock.calls.length]).toEqual([ActivityState.INACTIVE, 1]);
  });
});

test("a grade is stored while the play goes on", async () => {
  const game = await start.letters();
  const { questionId } = game.gameState.currentQuestion!;
  // A term that was never reviewed may lack the count, which then starts from 0.
  const { reviewedCount = 0 } = (await game.getTerm(questionId))!;
  game.delegate.handleAnswerCorrect();
  await game.goOn();
  // Checked in the middle of the play, with no end or close before it: grades don't wait for the
  // last question.
  expect(await game.getTerm(questionId)).toMatchObject({ reviewedCount: reviewedCount + 1 });
});

test.each(["quit", "restart", "close"] as const)("after a %s half-way, the play counts once", async (way) => {
  const game = await start.multi();
  const saves = jest.spyOn(game.models.lessonResultModel, "insertLessonResult");
  game.delegate.handleAnswerCorrect();
  game.delegate[way]();
  // Closing follows whichever way was taken, so "close" runs twice in a row. A play already
  // counted must not be counted again.
  game.delegate.close();
  await game.until(() => saves.mock.calls.length > 0);
  await game.goOn();
  // Takes totalCount from the second argument of each call. The single 1 proves two things: one
  // call, and one answered question in it.
  expect(saves.mock.calls.map(([, { totalCount }]) => totalCount)).toEqual([1]);
});

test.each([
  ["multi", 1],
  ["match", 0],
  ["fill", 3],
  ["letters", 3],
] as const)("in %s, time that runs out three times ends the play with %d wrong", async (name, inCorrect) => {
  const game = await start[name]();
  for (const heart of [0, 1, 2]) {
    // Hearts count upwards as they are lost. Before the three timeouts they stand at 0, 1 and 2
    // with no screen opened; the third timeout opens the game over screen.
    expect([game.gameStats.heart, game.opened]).toEqual([heart, []]);
    game.runOutOfTime();
    await game.goOn();
  }
  expect(game.opened).toEqual([[ScreenName.GAME_OVER_SCREEN, expect.objectContaining({ inCorrect })]]);
});

/** Leaves every fruit with one definition of this text. */
const defineFruits =
  (getMeaning: (fruit: string) => string): GameOptions["prepare"] =>
  async ({ getTerm, models, userDb }) => {
    for (const vocabularyId of ["apple", "pear", "plum"]) {
      // Replaces the meaning and keeps the other fields of a definition. The whole list is written
      // back, because the update takes definitions as one value.
      const definitions = (await getTerm(vocabularyId))!.definitions.map((definition) => ({
        ...definition,
        meaning: getMeaning(vocabularyId),
      }));
      await userDb.transaction((transaction) =>
        models.vocabularyModel.updateMultipleVocabulary(
          transaction,
          [[{ vocabularyId, definitions }]],
          "local",
        ),
      );
    }
  };

const withSentences = defineFruits((fruit) => `[example: I eat a ${fruit} every day]`);
const noClips = { autoplayVideo: false };

test.each([
  ["multi", {}, true, 0],
  ["fill", {}, true, 0],
  ["letters", {}, true, 0],
  ["rearrange", {}, true, 0],
  ["speak", {}, true, 1],
  ["multi", { common: noClips }, false, 1],
  ["fill", { common: noClips }, false, 1],
  ["letters", { common: noClips }, false, 1],
  ["multi", { common: noClips, readsAloud: false }, false, 0],
  ["speak", { common: noClips, readsAloud: false }, false, 0],
  ["mix", { readsAloud: false }, false, 0],
] as const)(
  "a question of %s with %j: a clip is shown: %s, texts heard: %d",
  async (name, options, hasClip, texts) => {
    const game = await start[name]({ ...options, prepare: withSentences });
    // Reading aloud starts on a timer, so the clock has to move a little before the heard texts
    // are counted.
    await jest.advanceTimersByTimeAsync(100);
    // With a clip on show the term isn't read out as well, except in the speak game: "multi" with
    // {} gives a clip and 0 texts, and without clips it gives 1 text.
    expect([game.delegate.termClipDelegate.clip !== undefined, game.heard.length]).toEqual([hasClip, texts]);
  },
);

test.each([
  [{}, 2],
  [{ readsAloud: false }, 0],
  [{ common: { autoplayAudio: false } }, 1],
])("with %j, an answer and a chosen item of the match game are heard %d times", async (options, times) => {
  // Two games are started and their heard texts added up. By default each adds one, which makes 2;
  // without reading aloud it is 0, and with autoplayAudio off one of the two remains.
  const multi = await start.multi(options);
  multi.delegate.handleAnswerCorrect();
  const match = await start.match(options);
  match.delegate.choose("source", match.gameState.words.answerArr[0]!);
  expect([...multi.heard, ...match.heard]).toHaveLength(times);
});

describe("the cards before a play", () => {
  test.each(["multi", "fill", "letters", "match"] as const)(
    "of %s leave out a term that can't be asked",
    async (name) => {
      // An image alone is no text to ask with, so plum drops out and 2 of 3 terms are left. The
      // others get different meanings, "a 5" for apple and "a 4" for pear.
      const game = await start[name]({
        prepare: defineFruits((fruit) => (fruit === "plum" ? "[image: cover]" : `a ${fruit.length}`)),
      });
      expect([game.gameStats.total, game.screen.vocabularyList.has("plum")]).toEqual([2, false]);
    },
  );

  test("follow an edit, lose what is archived, and lead back to the start when none is left", async () => {
    const { delegate, gameState, dialogs } = await start.multi({ staysAtCards: true });
    // Works on whichever term is first at the time of the call. Once a term has been removed, the
    // next edit therefore hits its successor.
    const edit = (change: Partial<SavedTerm>) =>
      delegate.replaceCurrentVocabulary(
        new ObservableVocabulary({ ...gameState.vocabularyList[0]!.toRaw(), ...change }),
      );
    edit({ vocabularyText: "quince" });
    expect(gameState.vocabularyList[0]?.wordPhrase).toBe("quince");
    edit({ vocabularyStatus: VocabularyStatus.ARCHIVED });
    edit({ vocabularyStatus: VocabularyStatus.DELETED });
    // Three terms less one archived and one deleted leave 1. The review goes on without a dialog
    // until that last one is gone too.
    expect([gameState.vocabularyList.length, gameState.isReview, dialogs]).toEqual([1, true, []]);
    edit({ vocabularyStatus: VocabularyStatus.DELETED });
    expect([gameState.isReview, dialogs[0]?.[0].title]).toEqual([false, strings.cantPlayGame]);
  });

  test.each([
    ["multi", frameworkStrings.noMeaning],
    ["letters", frameworkStrings.tooLongOrNoMeaning],
    ["mix", frameworkStrings.noMeaning],
  ] as const)(
    "of %s give way to the reason, and to other choices, when nothing can be asked",
    async (name, message) => {
      // Every fruit gets an image for its meaning, which leaves no question at all. The dialog
      // must then name the game's own reason.
      const { dialogs } = await start[name]({
        staysAtCards: true,
        prepare: defineFruits(() => "[image: cover]"),
      });
      const texts = dialogs[0]?.[0].buttonList?.map(({ text }) => text);
      expect(dialogs[0]?.[0].message).toBe(message);
      expect(texts).toContain(frameworkStrings.playAnotherGame);
    },
  );
});
