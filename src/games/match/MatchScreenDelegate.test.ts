/*
 * Tests the match game on three levels. `startPlay` runs a whole play with its score, lives and
 * saving; `openBoard` sets up a single turn without a play around it, to see which pairs are
 * accepted; the last test asks the iterator alone how it deals its terms.
 */
import { config } from "@/core/config/config";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { shuffle } from "@/core/utils/shuffle";
import { MatchDelegate } from "@/exercises/match/MatchDelegate";
import { ObservableMatchGameState } from "@/exercises/match/ObservableMatchGameState";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { isMeaningOf } from "@/state/terms/meanings";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { startSkillGame } from "../framework/testing/startSkillGame";
import { createPairs, MatchQuestionIterator } from "./MatchQuestionIterator";
import { matchGame } from "./MatchScreenDelegate";

// The clock is faked so that tests decide when time passes. The three exceptions stay real,
// because awaited work relies on them and would hang otherwise.
beforeEach(() => jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] }));
afterEach(() => jest.useRealTimers());

async function startPlay() {
  const game = await startSkillGame(matchGame);
  // A copy, so that the indexes keep pointing to the same pairs whatever happens to the array
  // later.
  const pairs = game.gameState.words.answerArr.slice();
  // Equal indexes make a right pair, different ones a wrong pair. The target is chosen before the
  // source, so a play must accept the sides in this order too.
  const match = (source: number, target: number) => {
    game.delegate.choose("target", pairs[target]!);
    game.delegate.choose("source", pairs[source]!);
  };
  return { ...game, pairs, match };
}

const { scorePerWordFirst, scorePerFalse } = config.match;

test("every pair counts, mistakes and hints lower its points, and the last pair ends the play", async () => {
  const { delegate, gameState, gameStats, result, match, goOn } = await startPlay();
  match(0, 0);
  expect(gameStats).toMatchObject({ indexQuestion: 1, score: scorePerWordFirst });
  // Pair 0 is already matched, so this costs nothing. Only the next call is a mistake, and it
  // takes the lives from two to one.
  match(0, 1);
  match(1, 2);
  expect(gameStats.heart).toBe(1);
  match(1, 1);
  // A mistake takes the share `scorePerFalse` off the points of its pair: a share of 0.5 would
  // leave half.
  const afterMistake = scorePerWordFirst * (1 - scorePerFalse);
  expect(gameStats).toMatchObject({ indexQuestion: 2, score: scorePerWordFirst + afterMistake });
  delegate.onChooseHint();
  // Pairs 0 and 1 are done, so the hint can only fall on pair 2. It lowers the points just as a
  // mistake does, hence the doubled `afterMistake` below.
  expect(gameState.hintId).toBe(gameState.words.answerArr[2]!.questionId);
  match(2, 2);
  expect(gameStats.score).toBe(scorePerWordFirst + 2 * afterMistake);
  await goOn();
  expect(gameState.showResult).toBe(true);
  expect(result).toMatchObject({ correctAttempts: 2, incorrectAttempts: 1 });
});

test("a hint costs only the pair that it has shown", async () => {
  const { delegate, gameStats, match } = await startPlay();
  delegate.onChooseHint();
  match(0, 0);
  match(1, 1);
  // The hint fell on pair 0, which brings the lowered points; pair 1 brings the full ones.
  expect(gameStats.score).toBe(scorePerWordFirst * (1 - scorePerFalse) + scorePerWordFirst);
});

test("when the time runs out, a life is lost, but no word gets the blame", async () => {
  const { gameStats, result, match, runOutOfTime } = await startPlay();
  runOutOfTime();
  for (const index of [0, 1, 2]) match(index, index);
  expect(gameStats).toMatchObject({ heart: 1, score: 3 * scorePerWordFirst });
  expect(result).toMatchObject({ rightAtFirstTry: 3, incorrectAttempts: 0 });
});

/**
 * Holds only the fields that these tests need, hence the cast. The text doubles as the id, which
 * is why `findPair` can be called with a word.
 */
const createTerm = (text: string, ...meanings: string[]) =>
  ({
    vocabularyId: text,
    vocabularyText: text,
    wordPhrase: text,
    definitions: meanings.map((meaning) => ({ meaning, definitionStatus: DefinitionStatus.ACTIVE })),
  }) as unknown as GameTerm;

function openBoard(terms: readonly GameTerm[]) {
  const gameState = new ObservableMatchGameState({ started: true });
  const onWrong = jest.fn();
  const speaker = { readsAloud: () => false } as GameSpeaker;
  const board = new MatchDelegate(gameState, speaker, { onRight: () => {}, onWrong });
  const pairs = createPairs(terms);
  // The sources keep the order of the terms, and the targets are shuffled, as the columns of a
  // turn are independent.
  gameState.startTurn(pairs, shuffle(pairs), 0);
  return { gameState, board, onWrong };
}

test("a word that differs in its capital has a meaning of its own", () => {
  const { board, onWrong } = openBoard([
    createTerm("Polish", "người Ba Lan"),
    createTerm("polish", "đánh bóng"),
  ]);
  board.choose("source", board.findPair("Polish")!);
  // The two ids differ only in a capital. Were case ignored, this would pass as a right pair and
  // `onWrong` would stay silent.
  board.choose("target", board.findPair("polish")!);
  expect(onWrong).toHaveBeenCalledTimes(1);
});

test("a word may take any of its meanings, and the others still find theirs", () => {
  const terms = [
    createTerm("coast", "bờ biển", "ngân hàng"),
    createTerm("shore", "bờ sông", "Bờ biển"),
    createTerm("bank", "ngân hàng", "bờ sông"),
  ];
  // Both the choice of meanings and the order of the targets are random, so one deal would prove
  // little.
  for (let deal = 0; deal < 30; deal++) {
    const { gameState, board, onWrong } = openBoard(terms);
    for (const { vocabularyId, definitions } of terms) {
      // Takes the first open target that fits one of the word's meanings, even if it was dealt to
      // another pair. `coast` may thus take the "Bờ biển" of `shore`, and `shore` must still find
      // a target that is right for it.
      const [found] = gameState.words.descArr.filter(
        ({ questionId, target }) =>
          !gameState.isMatched("target", questionId) &&
          isMeaningOf(
            target.text!,
            definitions.map(({ meaning }) => meaning),
          ),
      );
      board.choose("source", board.findPair(vocabularyId)!);
      board.choose("target", found!);
    }
    expect(board.openPairs).toEqual([]);
    expect(onWrong).not.toHaveBeenCalled();
  }
});

test("the third wrong pair ends the play, and the pairs found before are saved", async () => {
  const { opened, match, pairs, screen, getTerm, until } = await startPlay();
  // Read before the first match, as the level is compared with it at the end.
  const before = await getTerm(pairs[2]!.questionId);
  match(2, 2);
  match(0, 1);
  match(0, 1);
  match(1, 0);
  // The play has ended with the mistake before this one, so a further try must not open a second
  // screen.
  match(1, 0);
  expect(opened).toEqual([
    [ScreenName.GAME_OVER_SCREEN, expect.objectContaining({ title: strings.Out_of_life, inCorrect: 2 })],
  ]);
  // The result is saved after the screen has opened, so the level can't be read at once.
  await until(() => screen.counts !== undefined);
  expect((await getTerm(pairs[2]!.questionId))?.level).toBeGreaterThan(before!.level);
});

test("turns are full ones, and no word stands by itself", () => {
  const questions = new MatchQuestionIterator();
  const { wordPerTurn } = config.match;
  const terms = Array.from({ length: 2 * wordPerTurn + 1 }, (_, index) => createTerm(`${index}`));
  questions.addVocabularyToQueueAndShuffle(terms);
  // With five words per turn there are 11 terms. The first turn takes 5 and leaves 6; a second
  // full turn would leave a single term, so it takes 4, and 2 remain.
  expect([1, 2, 3].map(() => questions.next().length)).toEqual([wordPerTurn, wordPerTurn - 1, 2]);

  const [only, ...others] = terms;
  questions.addVocabularyToQueueAndShuffle([only!]);
  // A single term without others to choose from is not queued at all.
  expect(questions.getNumberOfQuestionLeft()).toBe(0);
  questions.setOthers(others);
  questions.addVocabularyToQueueAndShuffle([only!]);
  // The one term is filled up with four of the others to a full turn, and only these are marked as
  // extra.
  expect(questions.next().map(({ isExtra }) => isExtra)).toEqual([false, true, true, true, true]);
});
