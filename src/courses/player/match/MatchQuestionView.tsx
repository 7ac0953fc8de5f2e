/*
 * Lays out the answers of a matching question by handing the delegate's game state and board to
 * the shared matching buttons.
 */
import { MatchAnswerButtons } from "@/exercises/match/MatchAnswerButtons";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import type { CourseMatchDelegate } from "./CourseMatchDelegate";

export const MatchQuestionView = ({ delegate }: QuestionViewProps<CourseMatchDelegate>) => (
  <MatchAnswerButtons gameState={delegate.gameState} board={delegate.board} />
);
