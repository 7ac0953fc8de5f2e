/*
 * Shows the result of a game as counts of right and wrong attempts and a grade, and passes the
 * layout and the two actions on unchanged to the shared view.
 */
import { observer } from "mobx-react-lite";
import { strings } from "@/core/strings/strings";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { ObservableGradedResult } from "../framework/models/ObservableGradedResult";
import { AttemptResultView } from "../framework/views/AttemptResultView";

interface Props {
  layout: Layout;
  result: ObservableGradedResult;
  takeAnotherQuiz(): void;
  quit(): void;
}

/** Every word was right. */
export const ReflexResult = observer(function ReflexResult({ result, ...props }: Props) {
  // The total is the sum of both counts, so 3 right and 0 wrong give 3 of 3. Without a grade the
  // row reads N/A.
  const { correctAttempts, incorrectAttempts, grade } = result;
  return (
    <AttemptResultView
      {...props}
      title={strings.ReflexGameName}
      correct={correctAttempts}
      total={correctAttempts + incorrectAttempts}
      rows={[
        [strings.Correct_attempt, correctAttempts],
        [strings.Incorrect_attempt, incorrectAttempts],
        [strings.Grade, grade ?? "N/A"],
      ]}
    />
  );
});
