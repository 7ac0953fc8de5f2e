import { TypeChatBotQuestion } from "@/core/enums/TypeChatBotQuestion";
import { shuffle } from "@/core/utils/shuffle";
import type { CourseQuestion } from "../../records/CourseQuestion";
import type { LessonMaterial } from "../list/LessonMaterial";
import { createMultiModel } from "../multi/createMultiModel";
import type { ChatTurn } from "./ChatTurn";
import { createTurns } from "./createTurns";
import type { ReplyTurn } from "./ReplyTurn";

/** Three replies leave room for the conversation on a small phone. */
const WRONG = 2;

export function createReplyTurns(
  question: CourseQuestion,
  material: LessonMaterial,
): readonly ReplyTurn[] | undefined {
  const made = createTurns(question, material);
  const turns = made.flatMap(({ item, turn }, index) => {
    const { type, answers } = item;
    const isWord = type === TypeChatBotQuestion.image || type === TypeChatBotQuestion.audio;
    const wrong = isWord
      ? material.answers
      : pickSentences(
          turn,
          made.map((other) => other.turn),
          material,
        );
    const asked = { id: index, game: question.game, wordP: turn.text, answerType: type, answers };
    const replies = createMultiModel(asked, { ...material, answers: wrong });
    return replies ? [{ ...turn, replies }] : [];
  });
  return turns.length > 0 ? turns : undefined;
}

/** What is said elsewhere in the conversation misleads best, then what the lesson's words were shown with. */
function pickSentences(
  { text }: ChatTurn,
  turns: readonly ChatTurn[],
  { contexts, answers }: LessonMaterial,
): string[] {
  const said = shuffle(turns.map((turn) => turn.text));
  const shown = shuffle(contexts.map(({ context = "" }) => context));
  const others = [...said, ...shown, ...shuffle(answers)].filter((other) => other && other !== text);
  return [...new Set(others)].slice(0, WRONG);
}
