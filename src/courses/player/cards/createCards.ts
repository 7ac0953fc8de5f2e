import { GameAnswerType } from "@/core/enums/GameAnswerType";
import type { CourseQuestion, VideoFields } from "../../records/CourseQuestion";
import { createClip, type LessonClip } from "../clips/createClip";
import { findContext } from "../list/findContext";
import { getRecording } from "../list/getRecording";
import { getTranslation } from "../list/getTranslation";
import type { LessonMaterial } from "../list/LessonMaterial";
import { toPlainText } from "../rich/toPlainText";

/** What a flash card shows, by its name on the service. */
export const flashCardMap: Readonly<Record<string, GameAnswerType | undefined>> = {
  video_details: GameAnswerType.FLASH_CARD_VIDEO_DETAIL,
  video_player: GameAnswerType.FLASH_CARD_VIDEO_PLAYER,
  video_fast_play: GameAnswerType.FLASH_CARD_VIDEO_FAST_PLAY,
  text_def: GameAnswerType.FLASH_CARD_TEXT_DEF,
  image_def: GameAnswerType.FLASH_CARD_IMAGE_DEF,
  image_text: GameAnswerType.FLASH_CARD_IMAGE_TEXT,
  audio_text: GameAnswerType.FLASH_CARD_AUDIO_TEXT,
  text_means: GameAnswerType.FLASH_CARD_AUDIO_TEXT,
  audio_image: GameAnswerType.FLASH_CARD_AUDIO_IMAGE,
};

/** A card to go through. What is empty is not shown; its texts may hold HTML. */
export interface CourseFlashCard {
  answerType: GameAnswerType | undefined;
  wordP: string;
  /** The recording of the word. */
  audio: string;
  pronun: string;
  def: string;
  /** What the card itself has to say. */
  describe: string;
  /** In the learner's language, as the course gives it. */
  translate: string;
  /** What is to be translated, where the card asks for a translation and the course has none. */
  untranslated: string;
  /** A sentence that shows the word. */
  context: string;
  /** The path or address of a picture. */
  image: string;
  clip?: LessonClip;
}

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
