import { getLanguage } from "@/core/strings/currentLanguage";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { getTranslation } from "../list/getTranslation";
import { toPlainText } from "../rich/toPlainText";
import { isAudioType } from "./isAudioType";

/** One exchange of a conversation: the bot says something, and the learner answers. */
export interface ObservableSpeakFreeStyleChatBotQuestion {
  textBot: string;
  /** The recording of what the bot says; empty when it has none. */
  audioBot: string;
  imageBot: string;
  /** The expected answer, or a sample of one. */
  text: string;
  audioAnswer: string;
  instruction: string;
  /** The instruction in the language of the app; empty when the content lacks it. */
  instructionLang: string;
  hint: string;
}

/** As the service has it. */
type ChatItem = Record<string, unknown>;

const asText = (value: unknown): string => (typeof value === "string" ? value : "");
/** A bubble shows no marks, and nothing reads them aloud. */
const asWords = (value: unknown): string => toPlainText(asText(value));

/** The turns of a question in which the bot has something to say, each with its record. */
export function createChatTurns({
  chatbot,
}: CourseQuestion): { item: ChatItem; turn: ObservableSpeakFreeStyleChatBotQuestion }[] {
  const items = Array.isArray(chatbot) ? (chatbot as ChatItem[]) : [];
  return items.flatMap((item) => {
    const audio = asText(item.audio);
    const turn = {
      textBot: asWords(item.question),
      audioBot: asText(item.audioQuest) || (isAudioType(audio) ? audio : ""),
      imageBot: asText(item.image),
      text: asWords(item.answer),
      audioAnswer: asText(item.audioAnswer),
      instruction: asWords(item.instruction),
      // The service spells it so.
      instructionLang: getTranslation(item.instrucstionLang, getLanguage()),
      hint: asWords(item.hint),
    };
    return turn.textBot || turn.audioBot || turn.imageBot ? [{ item, turn }] : [];
  });
}
