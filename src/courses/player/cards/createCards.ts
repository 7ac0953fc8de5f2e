import { GameAnswerType } from "@/core/enums/GameAnswerType";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { flashCardMap } from "../kinds/flashCardMap";
import { findContext } from "../list/findContext";
import { getTranslation } from "../list/getTranslation";
import type { LessonMaterial } from "../list/LessonMaterial";
import type { CourseFlashCard } from "./CourseFlashCard";

interface CardRecord {
  type?: string;
  contextId?: number | string;
  /** The parts to show; all of them when it is empty. */
  fields?: readonly string[];
  videoId?: string;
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
  const { type = "", contextId, fields = [], videoId = "" } = card;
  const context = findContext(contexts, contextId);
  if (!context && !videoId) return undefined;
  const answerType = flashCardMap[type];
  const show = (field: string, text = "") => (fields.length === 0 || fields.includes(field) ? text : "");
  const hasPicture = !answerType || !WITHOUT_PICTURE.includes(answerType) || fields.includes("image");
  return {
    answerType,
    wordP: context?.wordP ?? "",
    pronun: show("pronun", context?.pronun),
    def: show("def", context?.def),
    translate: show("trans", getTranslation(context?.trans, nativeLanguage)),
    context: show("context", context?.context),
    image: hasPicture ? (context?.image ?? "") : "",
    videoId,
  };
}
