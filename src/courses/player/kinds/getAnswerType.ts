/*
 * Finds the form of an answer by looking up the service's names in two tables. The names must
 * match exactly, capitals included.
 */
import { GameAnswerType } from "@/core/enums/GameAnswerType";
import { ModeCourseGame } from "../ModeCourseGame";

/** What the two sides of a matching question are. */
const pairs: Readonly<Record<string, GameAnswerType | undefined>> = {
  audiotext: GameAnswerType.MATCHING_AUDIO_TEXT,
  audioword: GameAnswerType.MATCHING_AUDIO_WORD,
  audiotrans: GameAnswerType.MATCHING_AUDIO_TRANS,
  audiodef: GameAnswerType.MATCHING_AUDIO_DEF,
  audiocontext: GameAnswerType.MATCHING_AUDIO_CONTEXT,
  wordimage: GameAnswerType.MATCHING_WORD_IMAGE,
  textimage: GameAnswerType.MATCHING_TEXT_IMAGE,
  audiopronunciation: GameAnswerType.MATCHING_PRONUNCIATION_CONTEXT,
  audioimage: GameAnswerType.MATCHING_AUDIO_IMAGE,
  textdef: GameAnswerType.MATCHING_TEXT_DEF,
  contexttext: GameAnswerType.MATCHING_CONTEXT_TEXT,
  worddef: GameAnswerType.MATCHING_WORD_DEF,
  wordtrans: GameAnswerType.MATCHING_WORD_TRANS,
};

const answers: Readonly<Record<string, GameAnswerType | undefined>> = {
  audio: GameAnswerType.MULTIPLE_AUDIO,
  image: GameAnswerType.MULTIPLE_IMAGE,
  text: GameAnswerType.MULTIPLE_TEXT,
  "text/image/audio": GameAnswerType.MULTIPLE_IMAGE_AUDIO,
};

/** The form in which a question is answered. */
export function getAnswerType(
  mode: ModeCourseGame | undefined,
  questionType = "",
  answerType = "",
): GameAnswerType {
  // Only matching questions read the pairs, since a name such as "audiotext" can also stand on a
  // question of another mode.
  const pair = mode === ModeCourseGame.MATCHING ? pairs[questionType] : undefined;
  // A pair goes before the answer type. Matching with "audiotext" and "image" gives
  // MATCHING_AUDIO_TEXT, multiple choice with the same two gives MULTIPLE_IMAGE, and two unknown
  // names give FILL_IN_THE_BLANK.
  return pair ?? answers[answerType] ?? GameAnswerType.FILL_IN_THE_BLANK;
}
