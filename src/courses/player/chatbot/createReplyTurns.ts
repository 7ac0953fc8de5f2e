/*
 * Makes the turns of a conversation that is answered by choosing. createChatTurns reads the turns,
 * the type of each decides where its wrong replies come from, and createCourseMultiModel builds
 * the choices. A turn for which no choices can be built is dropped, and the rest keep their order.
 */
import { shuffle } from "@/core/utils/shuffle";
import type { CourseQuestion } from "../../records/CourseQuestion";
import type { LessonMaterial } from "../list/LessonMaterial";
import { createCourseMultiModel, type MultiModel } from "../multi/createCourseMultiModel";
import { createChatTurns, type ObservableSpeakFreeStyleChatBotQuestion } from "./createChatTurns";

/** A turn that is answered by choosing a reply. */
export interface ObservableCourseGameChatBotQuestion extends ObservableSpeakFreeStyleChatBotQuestion {
  randomAnswer: MultiModel;
}

enum TypeChatBotQuestion {
  audio = "audio",
  image = "image",
  text = "text",
}

/** Three replies leave room for the conversation on a small phone. */
const WRONG = 2;

export function createReplyTurns(
  question: CourseQuestion,
  material: LessonMaterial,
): readonly ObservableCourseGameChatBotQuestion[] | undefined {
  const made = createChatTurns(question);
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
    // The index counts the turns before any is dropped here, so the ids stay distinct but may have
    // gaps.
    const asked = { id: index, game: question.game, wordP: turn.text, answerType: type, answers };
    const randomAnswer = createCourseMultiModel(asked, { ...material, answers: wrong });
    return randomAnswer ? [{ ...turn, randomAnswer }] : [];
  });
  return turns.length > 0 ? turns : undefined;
}

/** What is said elsewhere in the conversation misleads best, then what the lesson's words were shown with. */
function pickSentences(
  { text }: ObservableSpeakFreeStyleChatBotQuestion,
  turns: readonly ObservableSpeakFreeStyleChatBotQuestion[],
  { contexts, answers }: LessonMaterial,
): string[] {
  const said = shuffle(turns.map((turn) => turn.text));
  const shown = shuffle(contexts.map(({ context = "" }) => context));
  // The Set keeps the first of equal texts, so the order of the three sources decides. With the
  // answer "Yes" and "Hi", "Yes", "Hi" said, only "Hi" is left, and a context fills the second
  // place.
  const others = [...said, ...shown, ...shuffle(answers)].filter((other) => other && other !== text);
  return [...new Set(others)].slice(0, WRONG);
}
