/*
 * Types answers into the field, hands them in, and checks what the callbacks are told and which
 * note appears. Each row gives the typed text, the verdict and the note, with an undefined verdict
 * for a synonym.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { TermAnswerInput } from "./TermAnswerInput";

test.each([
  ["To look after!", true, undefined],
  ["look after", true, undefined],
  ["to look", false, "Good start. What comes next?"],
  ["look afer", false, "Almost! Something is missing."],
  ["to look before", false, "Not quite. Try again!"],
  // Neither right nor a mistake.
  ["Take care of", undefined, "“Take care of” means the same. This word begins with “to”."],
])("'%s' is judged: %s, %s", async (typed, isCorrect, note) => {
  const onSubmit = jest.fn();
  const onType = jest.fn();
  await render(
    <TermAnswerInput
      testID="INPUT"
      textCorrect="to look after"
      langCode="en"
      synonyms={["take care of"]}
      onType={onType}
      onSubmit={onSubmit}
    />,
  );
  await fireEvent.changeText(screen.getByTestId("INPUT"), typed);
  // While typing there are just two outcomes, so a synonym is reported as not correct.
  expect(onType).toHaveBeenLastCalledWith(typed, isCorrect === true);
  await fireEvent(screen.getByTestId("INPUT"), "submitEditing");
  // A synonym must not reach `onSubmit`; other answers reach it exactly once.
  expect(onSubmit.mock.calls).toEqual(isCorrect === undefined ? [] : [[isCorrect, typed]]);
  if (note) expect(screen.getByText(note)).toBeOnTheScreen();
  // A new text withdraws the verdict, and its note with it.
  await fireEvent.changeText(screen.getByTestId("INPUT"), "next try");
  if (note) expect(screen.queryByText(note)).toBeNull();
});
