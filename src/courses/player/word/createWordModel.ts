/*
 * Turns a course question into a puzzle of shuffled letters, or gives undefined for a word that
 * does not suit.
 */
import { config } from "@/core/config/config";
import { shuffle } from "@/core/utils/shuffle";
import { ObservableWordConstructorQuestion } from "@/exercises/letters/ObservableWordConstructorQuestion";
import { splitLetters } from "@/exercises/letters/splitLetters";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { getWord } from "../list/getWord";
import type { LessonMaterial } from "../list/LessonMaterial";

/** A single letter is no puzzle, and longer words have more letters than the screen has room for. */
export function createWordModel(
  question: CourseQuestion,
  material: LessonMaterial,
): ObservableWordConstructorQuestion | undefined {
  const word = getWord(question, material);
  const letters = splitLetters(word).filter(({ isLetter }) => isLetter);
  // The lower limit counts letters only, while the upper one measures the whole word with its
  // other signs. A word of exactly `MAX_LENGTH_CHAR` still passes.
  if (letters.length < 2 || word.length > config.wordConstructor.MAX_LENGTH_CHAR) return undefined;
  const words = shuffle(letters.map(({ text }) => text));
  return new ObservableWordConstructorQuestion(String(question.id), word, "", "", words, "", "", "");
}
