/*
 * Plays one sentence through the delegate on a real game state, with "go" in it twice, to show
 * that pieces are matched by their text but tracked by their index.
 */
import { ObservableRearrangeGameState } from "./ObservableRearrangeGameState";
import { RearrangeDelegate } from "./RearrangeDelegate";

test("the checking tap takes only the next piece, whichever of two that read the same, and a hint finds it", () => {
  const gameState = new ObservableRearrangeGameState({
    currentQuestion: {
      questionId: "go",
      vocabularyTerm: "go",
      transcript: "go on go",
      meaning: "",
      audio_f: "",
      audio_m: "",
      correctAnswers: ["go", "on", "go"],
      randomAnswers: ["on", "go", "go"],
    },
  });
  const delegate = new RearrangeDelegate(gameState);
  const [onComplete, onWrong] = [jest.fn(), jest.fn()];
  const tap = (index: number) => delegate.onPressQuestionCheckFalse(index, onComplete, onWrong);
  // Piece 0 is "on" where "go" is due, so it counts as wrong. Piece 2 is taken, and its second tap
  // is ignored because it has left the stock.
  for (const index of [0, 2, 2]) tap(index);
  expect([gameState.currentAnswerOrder.slice(), onWrong.mock.calls.length, delegate.hinted]).toEqual([
    [2],
    1,
    -1,
  ]);

  delegate.showHintForce();
  expect(delegate.hinted).toBe(0);
  tap(0);
  // Piece 2 is already placed, so the last "go" can only be piece 1.
  expect(delegate.hinted).toBe(1);
  tap(1);
  expect(onComplete).toHaveBeenCalledTimes(1);
});
