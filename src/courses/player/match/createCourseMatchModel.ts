/*
 * Turns a matching question of a course into pairs of items. The answer type is looked up in a
 * table that names what stands on the source side and on the target side, and each context the
 * question refers to is then built into one item per side. Pairs with an empty side are dropped,
 * and a question with fewer than two pairs left has no model.
 */
import { GameAnswerType } from "@/core/enums/GameAnswerType";
import type { MatchItem, MatchPair } from "@/exercises/match/ObservableMatchGameState";
import type { CourseContext } from "../../records/CourseContext";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { getAnswerType } from "../kinds/getAnswerType";
import { findContext } from "../list/findContext";
import { getRecording } from "../list/getRecording";
import { getTranslation } from "../list/getTranslation";
import type { LessonMaterial } from "../list/LessonMaterial";
import { ModeCourseGame } from "../ModeCourseGame";
import { toPlainText } from "../rich/toPlainText";

type Side = "word" | "sound" | "def" | "trans" | "context" | "image" | "pronun";

/**
 * The source side comes first, then the target side. The record is partial, so an answer type
 * without an entry has to be given a fallback where the table is read.
 */
const sides: Partial<Record<GameAnswerType, readonly [source: Side, target: Side]>> = {
  [GameAnswerType.MATCHING_AUDIO_TEXT]: ["sound", "word"],
  [GameAnswerType.MATCHING_AUDIO_WORD]: ["sound", "word"],
  [GameAnswerType.MATCHING_AUDIO_TRANS]: ["sound", "trans"],
  [GameAnswerType.MATCHING_AUDIO_DEF]: ["sound", "def"],
  [GameAnswerType.MATCHING_AUDIO_CONTEXT]: ["sound", "context"],
  [GameAnswerType.MATCHING_AUDIO_IMAGE]: ["sound", "image"],
  [GameAnswerType.MATCHING_PRONUNCIATION_CONTEXT]: ["sound", "pronun"],
  [GameAnswerType.MATCHING_WORD_IMAGE]: ["word", "image"],
  [GameAnswerType.MATCHING_TEXT_IMAGE]: ["word", "image"],
  [GameAnswerType.MATCHING_TEXT_DEF]: ["word", "def"],
  [GameAnswerType.MATCHING_CONTEXT_TEXT]: ["context", "word"],
  [GameAnswerType.MATCHING_WORD_DEF]: ["word", "def"],
  [GameAnswerType.MATCHING_WORD_TRANS]: ["word", "trans"],
};

function createItem(side: Side, context: CourseContext, nativeLanguage: string): MatchItem {
  const { trans, image, pronun } = context;
  // A missing text becomes "" through the default value before it is made plain, so the cases
  // below can treat all three as strings.
  const [wordP, def, sentence] = [context.wordP, context.def, context.context].map((text = "") =>
    toPlainText(text),
  ) as [string, string, string];
  switch (side) {
    case "word":
      return { text: wordP };
    case "sound":
      return { text: wordP, isHeard: true };
    case "def":
      return { text: def };
    case "trans":
      // Without a translation for the learner's language, the definition takes its place.
      return { text: toPlainText(getTranslation(trans, nativeLanguage)) || def };
    case "context":
      // The word is blanked out, since it would give the pair away: "She runs fast" with the word
      // "runs" becomes "She ___ fast".
      return { text: sentence.replaceAll(wordP, "___") };
    case "image":
      return { image };
    case "pronun":
      return { text: pronun };
  }
}

/** Pairs the words of the question with what its type says. */
export function createCourseMatchModel(
  question: CourseQuestion,
  { contexts, nativeLanguage }: LessonMaterial,
): readonly MatchPair[] | undefined {
  const ids = Array.isArray(question.contextIds) ? question.contextIds : [];
  const answerType = getAnswerType(
    ModeCourseGame.MATCHING,
    question.questionType,
    question.answerType as string,
  );
  // An answer type that the table lacks is played as word against definition.
  const [source, target] = sides[answerType] ?? ["word", "def"];
  // An id without a context yields an empty array, which flatMap removes, so the later steps see
  // only contexts that were found.
  const pairs = ids
    .flatMap((id) => findContext(contexts, id) ?? [])
    .map((context) => {
      const partner = createItem(target, context, nativeLanguage);
      return {
        questionId: String(context.id),
        vocabularyTerm: toPlainText(context.wordP),
        transcript: "",
        audio_f: getRecording(context.audio),
        audio_m: "",
        source: createItem(source, context, nativeLanguage),
        target: partner,
        meanings: target === "trans" ? [partner.text ?? ""] : undefined,
      };
    })
    .filter((pair) => [pair.source, pair.target].every(({ text, image }) => text || image));
  // One pair alone would leave nothing to choose between.
  return pairs.length > 1 ? pairs : undefined;
}
