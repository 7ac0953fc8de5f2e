import { GameAnswerType } from "@/core/enums/GameAnswerType";
import { compareText } from "@/core/text/compareText";
import { foldCase } from "@/core/text/foldCase";
import type { Drawing } from "@/core/theme/PictureSource";
import { shuffle } from "@/core/utils/shuffle";
import { isMeaningOf } from "@/state/terms/meanings";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { getAnswerType } from "../kinds/getAnswerType";
import { getTranslation } from "../list/getTranslation";
import { getWord } from "../list/getWord";
import type { LessonMaterial } from "../list/LessonMaterial";
import { ModeCourseGame } from "../ModeCourseGame";
import { toPlainText } from "../rich/toPlainText";

/** One of the answers to choose from. */
export interface CourseChoice {
  text: string;
  /** The address of a picture. */
  image?: string;
  /** A picture that the app brings along. */
  drawing?: Drawing;
  /** The address of a recording. */
  audio?: string;
  /** Shown once it was chosen. */
  explain?: string;
  isCorrect: boolean;
}

export interface MultiModel {
  /** Votes are counted under it. */
  questionId: string;
  choices: readonly CourseChoice[];
  answerType: GameAnswerType;
  /** There is no right answer: each choice is a vote. */
  isPoll: boolean;
}

const WRONG = 3;

/** Takes the question's own answers, or adds words of the lesson to the one that is asked for. */
export function createCourseMultiModel(
  question: CourseQuestion,
  material: LessonMaterial,
): MultiModel | undefined {
  const { questionType, isPoll } = question;
  const answerType = getAnswerType(
    ModeCourseGame.MULTIPLE_CHOICE,
    questionType,
    question.answerType as string,
  );
  const answers = Array.isArray(question.answers)
    ? (question.answers as CourseChoice[])
    : pickWords(getWord(question, material), answerType, material);
  const choices = answers.map((choice) => ({ ...choice, text: toPlainText(choice.text ?? "") }));
  const isAnswerable = isPoll === true || choices.some(({ isCorrect }) => isCorrect);
  if (choices.length < 2 || !isAnswerable) return undefined;
  const questionId = String(question.questionId ?? question.id);
  return { questionId, choices, answerType, isPoll: isPoll === true };
}

function pickWords(
  word: string,
  answerType: GameAnswerType,
  { answers, contexts, nativeLanguage }: LessonMaterial,
): CourseChoice[] {
  if (!word) return [];
  const find = (text: string) => contexts.find(({ wordP }) => compareText(wordP, text));
  const findImage = (text: string) => find(text)?.image;
  const getMeaning = (text: string) => getTranslation(find(text)?.trans, nativeLanguage);
  // Among pictures, a text would be the answer.
  const asksPicture =
    [GameAnswerType.MULTIPLE_IMAGE, GameAnswerType.MULTIPLE_IMAGE_AUDIO].includes(answerType) &&
    Boolean(findImage(word));
  const others = new Map(answers.map((answer) => [foldCase(answer), answer]));
  others.delete(foldCase(word));
  const wrong = shuffle(
    [...others.values()].filter(
      (answer) => (!asksPicture || findImage(answer)) && !isMeaningOf(getMeaning(answer), [getMeaning(word)]),
    ),
  );
  return [word, ...wrong.slice(0, WRONG)].map((text, index) => ({
    text,
    image: asksPicture ? findImage(text) : undefined,
    isCorrect: index === 0,
  }));
}
