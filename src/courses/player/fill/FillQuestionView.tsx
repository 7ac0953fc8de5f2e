/*
 * Lays out a question beside a field for its typed answer. Each change of the text and each
 * handing in go to the delegate, which reports to the player; the player's checking state in turn
 * locks the field.
 */
import { observer } from "mobx-react-lite";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { RightAnswer } from "@/exercises/stage/RightAnswer";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import { TermAnswerInput } from "@/exercises/writing/TermAnswerInput";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { CourseGameQuestionBox } from "../views/CourseGameQuestionBox";
import type { CourseFillDelegate } from "./CourseFillDelegate";

export const FillQuestionView = observer(function FillQuestionView(
  props: QuestionViewProps<CourseFillDelegate>,
) {
  // The skip button gets its action only while the delegate allows it, which is after enough wrong
  // answers and not during a check. The right answer appears once the learner has skipped.
  const { delegate, player, layout } = props;
  return (
    <QuestionHalves
      layout={layout}
      question={<CourseGameQuestionBox {...props} />}
      answer={
        <>
          <TermAnswerInput
            testID="ANSWER_INPUT"
            textCorrect={delegate.word}
            langCode={player.languageCode}
            isLocked={player.isChecking}
            onType={delegate.type}
            onSubmit={delegate.setAnswerWriting}
          />
          {delegate.isSkipped ? <RightAnswer text={delegate.word} /> : null}
          <SkipBtn skip={delegate.getNumFalseToShowSkip() ? delegate.skipQuestionCommon : undefined} />
        </>
      }
    />
  );
});
