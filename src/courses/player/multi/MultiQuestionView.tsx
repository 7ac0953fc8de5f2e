/*
 * Places the question box and its answer buttons in the two halves of the stage. The buttons get
 * no wish for pairs, so texts stay in a list.
 */
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { CourseGameQuestionBox } from "../views/CourseGameQuestionBox";
import type { CourseMultiDelegate } from "./CourseMultiDelegate";
import { MultiAnswerCourseButtons } from "./MultiAnswerCourseButtons";

export const MultiQuestionView = (props: QuestionViewProps<CourseMultiDelegate>) => (
  <QuestionHalves
    layout={props.layout}
    question={<CourseGameQuestionBox {...props} />}
    answer={<MultiAnswerCourseButtons {...props} />}
  />
);
