import { GameAnswerType } from "@/core/enums/GameAnswerType";
import type { CourseQuestion, VideoFields } from "../../records/CourseQuestion";
import { createClip } from "../clips/createClip";
import { flashCardMap } from "../kinds/flashCardMap";
import { findContext } from "../list/findContext";
import { getRecording } from "../list/getRecording";
import { getTranslation } from "../list/getTranslation";
import type { LessonMaterial } from "../list/LessonMaterial";
import { toPlainText } from "../rich/toPlainText";
import type { CourseFlashCard } from "./CourseFlashCard";

/** What it lacks comes from the word that `contextId` names. */
interface CardRecord extends VideoFields {
  type?: string;
  contextId?: number | string;
  /** The parts to show; all of them when it is empty. */
  fields?: readonly string[];
  wordP?: string;
  audio?: string;
  image?: string;
  describe?: string;
  translate?: string;
  /** The description is translated, not the word. */
  transAdv?: unknown;
}

const WITHOUT_PICTURE = [GameAnswerType.FLASH_CARD_TEXT_DEF, GameAnswerType.FLASH_CARD_AUDIO_TEXT];

/** The cards of a question, beginning with the one that the lesson was opened at. */
export function createCards(
  { cards }: CourseQuestion,
  material: LessonMaterial,
): readonly CourseFlashCard[] | undefined {
  const made = (Array.isArray(cards) ? (cards as CardRecord[]) : []).map((card) =>
    createCard(card, material),
  );
  const first = material.firstCard > 0 ? made[material.firstCard - material.cardCount] : undefined;
  const ordered = first ? [first, ...made.filter((card) => card !== first)] : made;
  const usable = ordered.filter((card) => card !== undefined);
  return usable.length > 0 ? usable : undefined;
}

function createCard(
  card: CardRecord,
  { contexts, nativeLanguage }: LessonMaterial,
): CourseFlashCard | undefined {
  const { type = "", contextId, fields = [], describe = "", transAdv } = card;
  const context = findContext(contexts, contextId);
  const wordP = toPlainText(card.wordP || context?.wordP || "");
  const clip = createClip(card);
  if (!wordP && !clip && !describe) return undefined;
  const answerType = flashCardMap[type];
  const show = (field: string, text = "") => (fields.length === 0 || fields.includes(field) ? text : "");
  const hasPicture = !answerType || !WITHOUT_PICTURE.includes(answerType) || fields.includes("image");
  const translate = card.translate || (transAdv ? "" : getTranslation(context?.trans, nativeLanguage));
  return {
    answerType,
    wordP,
    audio: getRecording(card.audio || context?.audio),
    pronun: show("pronun", context?.pronun),
    def: show("def", context?.def),
    describe,
    translate: show("trans", translate),
    untranslated: translate ? "" : show("trans", transAdv ? describe : wordP),
    context: show("context", context?.context),
    image: hasPicture ? card.image || context?.image || "" : "",
    clip,
  };
}
