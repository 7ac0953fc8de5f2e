/*
 * Shows a word question in two halves: the question box in one, the letter board and the skip
 * button in the other. Taps go to the delegate, and the observer redraws when observable state
 * read here changes.
 */
import { observer } from "mobx-react-lite";
import { LetterBoard } from "@/exercises/letters/LetterBoard";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { CourseGameQuestionBox } from "../views/CourseGameQuestionBox";
import type { CourseWordDelegate } from "./CourseWordDelegate";

export const WordQuestionView = observer(function WordQuestionView(
  props: QuestionViewProps<CourseWordDelegate>,
) {
  // `skipQuestionCommon` is passed on only while `getNumFalseToShowSkip` is true; otherwise `skip`
  // is undefined.
  const { delegate, layout } = props;
  return (
    <QuestionHalves
      layout={layout}
      question={<CourseGameQuestionBox {...props} />}
      answer={
        <>
          <LetterBoard gameState={delegate.gameState} letters={delegate.letters} onSubmit={delegate.submit} />
          <SkipBtn skip={delegate.getNumFalseToShowSkip() ? delegate.skipQuestionCommon : undefined} />
        </>
      }
    />
  );
});
