/*
 * Tests the observable models of several games without any view. Scores, answers and grades are
 * compared as plain values. For the restart and the screen size, an autorun records what an
 * observer sees, so that the number of entries shows whether a change came in one step.
 */
import { autorun, observable } from "mobx";
import { config } from "@/core/config/config";
import { set } from "@/core/config/remoteSettings";
import { ObservableScreenLayout } from "@/ui-framework/models/ObservableScreenLayout";
import { ObservableOrigin } from "../../atom/models/ObservableOrigin";
import { ObservableFillInTheBlankGameState } from "../../fill/ObservableFillInTheBlankGameState";
import { ObservableFillInTheBlankQuestion } from "../../fill/ObservableFillInTheBlankQuestion";
import { ObservableMatchGameStats } from "../../match/ObservableMatchGameStats";
import { ObservableGradedResult } from "./ObservableGradedResult";

test("the highest score follows the number of questions, and stays without credit through a restart", () => {
  const stats = new ObservableMatchGameStats(0, false, 0, 0, 0);
  expect(stats.totalScore).toBe(config.match.scorePerWordFirst);
  // The setting must be in place before the total is read: without credit, 4 questions at 3 points
  // each make 12.
  set("challengePointInGame", 3);
  stats.isPlayNotPoint = true;
  stats.reset(0, 0, 0, 4);
  expect(stats.totalScore).toBe(12);
});

/**
 * A state with 9000 ms left and one question, whose id is 1; the tests vary just the term.
 */
const ask = (term: string) =>
  new ObservableFillInTheBlankGameState(
    true,
    true,
    false,
    9000,
    false,
    false,
    "",
    "a hint",
    new ObservableFillInTheBlankQuestion("1", term, null, "", "", "", ""),
  );

// Case and outer spaces don't matter to either check. Punctuation is forgiven in the whole answer
// but not in a beginning, so "Ice-cream!" is whole without being a beginning. Blank input counts
// as a beginning.
test.each([
  ["ICE", true, false],
  ["  ", true, false],
  ["cream", false, false],
  [" ice cream ", true, true],
  ["Ice-cream!", false, true],
  ["ice creams", false, false],
])("of ice cream, %j is the beginning: %s, and the whole: %s", (answer, isBeginning, isWhole) => {
  const state = ask("ice cream");
  state.currentAnswer = answer;
  expect([state.isCurrentAnswerPartiallyCorrect, state.isCurrentAnswerCorrect]).toEqual([
    isBeginning,
    isWhole,
  ]);
});

test("a restart forgets the question and what was wrong in one step, and keeps the countdown's commands", () => {
  const state = ask("ice");
  const { timerCommandList } = state;
  state.currentAnswer = "i";
  state.numFalseHitEnter.set("1", 2);
  const seen: unknown[] = [];
  // The autorun runs at once, which gives the first entry. A reset that changed the fields outside
  // one action would add more than one entry after it.
  const stop = autorun(() =>
    seen.push([state.getAnswer, state.currentAnswer, state.numFalseHitEnter.size, state.remainingTime]),
  );
  state.reset(false, 5000, false, false);
  stop();
  expect(seen).toEqual([
    ["ice", "i", 1, 9000],
    ["", "", 0, 5000],
  ]);
  expect(state).toMatchObject({ timerCommandList, currentHint: "a hint" });
});

test("a grade is that of the first range that holds the percentage", () => {
  const scale = { A: [90, 100], B: [50, 90] } as const;
  const grade = (...attempts: [number, number]) => new ObservableGradedResult(scale, ...attempts).grade;
  // 9 of 10 is 90%, which fits both ranges, so the order of the scale decides. 10% fits neither,
  // and without attempts there is no percentage.
  expect([grade(9, 1), grade(89, 11), grade(1, 9), grade(0, 0)]).toEqual(["A", "B", undefined, undefined]);
});

test("the nucleus follows the size of the screen", () => {
  const layout = new ObservableScreenLayout(0, 0);
  const origin = new ObservableOrigin(layout, 100, 200, 50);
  const seen = observable.array<unknown>();
  const stop = autorun(() => seen.push(origin.position));
  // Width and height change together: an entry between the two expected ones would mean that
  // observers saw a half-updated layout. Half of the width, 400, gives x = 200.
  layout.update(400, 800);
  stop();
  expect(seen).toEqual([
    { x: 0, y: 0 },
    { x: 200, y: 575 },
  ]);
});
