/*
 * Checks how typed answers are judged and what a reset leaves behind. The first test puts the same
 * text to isBeginningOf and isCurrentAnswerCorrect, as the two may disagree; the second watches a
 * reset from an autorun.
 */
import { autorun } from "mobx";
import { isBeginningOf } from "@/exercises/writing/isBeginningOf";
import { ObservableFillInTheBlankGameState } from "./ObservableFillInTheBlankGameState";
import { ObservableFillInTheBlankQuestion } from "./ObservableFillInTheBlankQuestion";

function ask(term: string) {
  const currentQuestion = new ObservableFillInTheBlankQuestion("1", term, null, "", "", "", "");
  const state = new ObservableFillInTheBlankGameState({ started: true, currentQuestion });
  return Object.assign(state, { remainingTime: 9000, currentHint: "a hint" });
}

// Case, outer spaces and a hyphen don't keep an answer from being whole, yet "Ice-cream!" is no
// beginning, and blanks alone are a beginning but not the whole.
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
  expect([isBeginningOf(state.getAnswer, answer), state.isCurrentAnswerCorrect]).toEqual([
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
  // An autorun runs once at the start and again after each action that changes what it read. Two
  // entries therefore prove that reset is a single action: otherwise half-cleared states would be
  // recorded too.
  const stop = autorun(() =>
    seen.push([state.getAnswer, state.currentAnswer, state.numFalseHitEnter.size, state.remainingTime]),
  );
  state.reset(5000);
  stop();
  expect(seen).toEqual([
    ["ice", "i", 1, 9000],
    ["", "", 0, 5000],
  ]);
  expect(state).toMatchObject({ timerCommandList, currentHint: "a hint" });
});
