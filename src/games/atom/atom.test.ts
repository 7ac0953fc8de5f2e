/*
 * Plays the letter game through its delegates, with the clock, the fetching of terms and the
 * navigator faked, and checks the rules of play as well as the arithmetic beneath them. openGame
 * builds a board with its delegate and hands back helpers that lay the letters in a known order,
 * find one by its character and move the clock. A typical test lays the letters, makes a move and
 * waits out the flights before it looks at the board. The last two tests go straight to the shell
 * lookup and the question iterator.
 */
import { runInAction } from "mobx";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { ScreenName } from "@/core/enums/ScreenName";
import { createFake } from "@/core/testing/createFake";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { type TermBatch, TermBatchDelegate } from "../framework/fetching/TermBatchDelegate";
import { AtomShellDelegate } from "./board/AtomBoardDelegate";
import { flightTime } from "./board/AtomParticleDelegate";
import { AtomShellType, ObservableAtomPlayScreen } from "./board/ObservableAtomPlayScreen";
import { AtomPlayScreenDelegate } from "./play/AtomPlayScreenDelegate";
import { AtomQuestionIterator } from "./play/AtomQuestionIterator";

// Flights of letters end through setTimeout, so the tests must own the clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The text doubles as the id of the term and of its definition, so two terms with the same text
 * would share their ids.
 */
const createTerm = (text: string, meaning: string) =>
  ({
    vocabularyId: text,
    vocabularyText: text,
    definitions: [{ definitionId: text, meaning, definitionStatus: DefinitionStatus.ACTIVE }],
  }) as unknown as SavedTerm;

function openGame(firstVocabularyBatch: readonly SavedTerm[], noMoreVocabulary = true) {
  const board = new ObservableAtomPlayScreen();
  // The origin is made from this layout, so the layout gets its size before letters are placed
  // around the origin.
  board.screenLayout.update(400, 800);
  const opened: ScreenName[] = [];
  // A fetch stays pending and leaves its resolver here, so a test can count the requests and
  // answer them when it chooses.
  const fetches: ((batch: TermBatch) => void)[] = [];
  jest
    .spyOn(TermBatchDelegate.prototype, "fetch")
    .mockImplementation(() => new Promise((resolve) => fetches.push(resolve)));
  const delegate = new AtomPlayScreenDelegate(
    createFakeScreen({
      passedProps: { firstVocabularyBatch, noMoreVocabulary, startGame: () => {} },
      observableScreen: board,
      navigatorDelegate: createFakeNavigator({ showLightBox: (name) => void opened.push(name) }),
    }),
    {
      learningTimerDelegate: createFake(LearningTimerDelegate),
      speaker: createFake(GameSpeaker, { readsAloud: () => false }),
    },
  );
  delegate.initializeShellsAndParticles();
  // The helper lay depends on this reaction: its change of width moves the origin, and the letters
  // then fly to their new indices.
  delegate.autoMoveParticlesOnOriginPositionChange();
  const wait = (time: number) => jest.advanceTimersByTimeAsync(time);
  /** Puts all letters on the outer shell before they have arrived: these first, and answers the last one. */
  const lay = async (order: string) => {
    const rest = [...board.particles];
    // Letters are taken out of rest one by one, so a doubled character finds its next particle.
    // The order may name only letters of the pool: for others findIndex gives -1, and splice would
    // take the last letter.
    const first = [...order].flatMap((letter) =>
      rest.splice(
        rest.findIndex(({ character }) => character === letter),
        1,
      ),
    );
    // Written straight into the particles, so no move is counted. The indices run from 0 without
    // gaps, as the spacing on the ring expects.
    runInAction(() =>
      [...first, ...rest].forEach((particle, index) => {
        Object.assign(particle, { shellType: AtomShellType.OUTER, index });
      }),
    );
    // As after a turn of the phone: everything finds its new place.
    board.screenLayout.update(board.screenLayout.width + 2, 800);
    // The flight begun by the deal ends here, and its check gives no award. The order laid should
    // therefore not be the finished word yet.
    await wait(flightTime);
    return [...first, ...rest].at(-1)!;
  };
  const find = (character: string) => board.particles.find((particle) => particle.character === character)!;
  return { board, delegate, opened, fetches, wait, lay, find };
}

const cat = createTerm("cat", "con mèo");
const dove = createTerm("dove", "bồ câu");

test("a word is built when its letters follow each other clockwise, and brings points and moves", async () => {
  const { board, delegate, wait, lay, find } = openGame([cat, dove]);
  const pool = board.particles.map(({ character }) => character);
  expect(pool).toEqual(expect.arrayContaining(["c", "a", "t"]));
  expect(pool).toHaveLength(6);
  await lay("act");

  // Nothing changes between the same neighbours: that is no move.
  delegate.transferParticleToSameShell(find("c"), find("c").position);
  expect(board.gameStats).toMatchObject({ remainingMoves: 10, score: 0 });

  // The ring begins a, c, t. Taking a and touching c puts a behind c, which gives c, a, t: one
  // move and two arcs.
  delegate.pickParticle(find("a"));
  delegate.pickParticle(find("c"));
  expect(board.arcs).toHaveLength(2);
  expect(board.gameStats.remainingMoves).toBe(9);
  expect(find("a").enabled).toBe(false);
  // The word is seen, and flies back.
  await wait(2 * flightTime);
  // Ten moves less one, plus six for the letters handed out, make 15.
  expect(board.gameStats).toMatchObject({ remainingMoves: 15, score: 6, correctCount: 1 });
  expect(board.question).toMatchObject({ answer: "dove", textWithUnderscores: "____", hint: "bồ câu" });

  // The word may begin anywhere on the circle.
  const last = await lay("ovde");
  // The ring closes, so a d behind its last letter stands right before o, and the circle reads d,
  // o, v, e across the seam.
  delegate.pickParticle(find("d"));
  delegate.pickParticle(last);
  await wait(2 * flightTime);
  expect(board.gameState.showResult).toBe(true);
});

test("no word lies ready before the first move", async () => {
  for (let deal = 0; deal < 40; deal++) {
    const { board, wait } = openGame([createTerm("go", "đi")]);
    // Three flights are what a ready word would need to reach the result: the letters spread, the
    // word is seen, and it flies back.
    await wait(3 * flightTime);
    expect(board.gameState.showResult).toBe(false);
  }
});

test("the game is over when the moves run out before the word is built", async () => {
  const { board, delegate, opened, lay, find } = openGame([cat, dove]);
  await lay("tac");
  runInAction(() => {
    board.gameStats.remainingMoves = 1;
  });
  const [shell] = board.shells;
  // After lay the inner shell is empty, so the point given does not matter. The last move is spent
  // and checked at once, without a flight to wait for.
  delegate.transferParticleToAnotherShell(find("a"), shell!, { x: 0, y: 0 });
  expect(find("a").shellType).toBe(AtomShellType.INNER);
  expect(opened).toEqual([ScreenName.ATOM_GAME_OVER_SCREEN]);
});

test("a game that runs out of words waits for the next ones", async () => {
  // The term of twenty letters is not asked: the game already waits for more words after cat.
  const { board, delegate, fetches, wait, lay, find } = openGame(
    [cat, createTerm("a".repeat(20), "quá dài")],
    false,
  );
  await lay("act");
  delegate.pickParticle(find("a"));
  delegate.pickParticle(find("c"));
  await wait(2 * flightTime);
  expect(board.gameState).toMatchObject({ waitingForFetching: true, showResult: false });
  // Not asked for again while the answer is on its way.
  expect(fetches).toHaveLength(1);
  fetches[0]?.({ vocabularyList: [dove], noMore: true, total: 2 });
  // No time passes, but pending promise callbacks get their turn and bring up the new word.
  await wait(0);
  expect(board.question.answer).toBe("dove");
  expect(board.gameState.waitingForFetching).toBe(false);
});

test("a letter belongs to a shell within half its size, the inner edge included", () => {
  const { board } = openGame([cat]);
  const delegate = new AtomShellDelegate(board);
  const { x, y } = board.origin.position;
  // Taking 22, half a letter, off both coordinates puts the centre of the letter exactly this far
  // to the right of the origin.
  const find = (distance: number) =>
    delegate.getShellByPosition({ x: x - 22 + distance, y: y - 22 })?.shellType;
  // The values fit radii of 85 and 140: 85 - 22 = 63 still counts, while 85 + 22 = 107 no longer
  // does. Likewise 118 counts and 162 does not.
  expect([62, 63, 106, 107, 117, 118, 161, 162].map(find)).toEqual([
    undefined,
    AtomShellType.INNER,
    AtomShellType.INNER,
    undefined,
    undefined,
    AtomShellType.OUTER,
    AtomShellType.OUTER,
    undefined,
  ]);
});

test("a phrase asks for its longest word, and does not give it away elsewhere", () => {
  const term = {
    ...createTerm("take a break", "nghỉ\n[example:snake_case: take a break, then take a break again]"),
  };
  const [text, answer, hint, pool] = new AtomQuestionIterator([term]).next();
  // The word break has five letters against four in take. Its first place in the example becomes
  // the gap, its second is hidden by escaped underscores, and the hint loses the example.
  expect([text, answer, hint]).toEqual([
    "snake\\_case: take a _____, then take a \\_\\_\\_\\_\\_ again",
    "break",
    "nghỉ",
  ]);
  // The pool comes in the order of the answer here; the shuffling is left to layOutQuestion.
  expect(pool.join("")).toBe("break");
});
