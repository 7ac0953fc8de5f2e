/*
 * Turns the content of one lesson into the list of questions that the app plays. The words come in
 * as contexts with their ids already set; each feeds the cards, the matching pairs and one
 * question of its own, whose game depends on the lesson's place in the course. Pages, quizzes,
 * polls and chats follow from the optional parts of the content. All questions go through one
 * inner function, which fills in defaults, instructions and translations. Only the questions made
 * for single words carry a contextId, and getShortCut relies on that to pick them out.
 */
import { toPlainText } from "@/courses/player/rich/toPlainText";
import { lazy } from "../dictionary/lazy";
import type { LessonContent } from "./content/CourseContent";
import { getCourseTexts } from "./courseTexts";
import { getRecordingPath } from "./getRecordingPath";
import { type ChatTurn, type Context, type Question, type Translation, translations } from "./Question";

/** What to do, in English, Vietnamese and Chinese. */
export const instructions = {
  flashcard: ["Get to know the words.", "Hãy làm quen với các từ.", "先认识一下这些单词。"],
  matching: ["Match the pairs.", "Hãy ghép các cặp.", "把对应的内容配对。"],
  multichoice: ["Choose the right answer.", "Chọn câu trả lời đúng.", "选择正确答案。"],
  fillintheblank: ["Fill in the missing word.", "Điền từ còn thiếu.", "填入缺少的单词。"],
  wordconstruction: ["Build the word.", "Hãy ghép thành từ.", "拼出这个单词。"],
  rearrange: ["Put the words in order.", "Sắp xếp các từ theo đúng thứ tự.", "把单词排成正确的顺序。"],
  speaking: ["Say the sentence.", "Hãy đọc câu này.", "说出这个句子。"],
  chatbot: ["Answer in the chat.", "Hãy trả lời trong cuộc trò chuyện.", "在聊天中回答。"],
  speakFreeStyle: ["Answer in your own words.", "Hãy trả lời bằng lời của bạn.", "用自己的话回答。"],
  contentpage: ["Read and remember.", "Đọc và ghi nhớ.", "阅读并记住。"],
  poll: ["What do you think?", "Bạn nghĩ sao?", "你怎么看？"],
} as const;

/**
 * The order matters: a word's game is found by its index here, so moving an entry changes the
 * questions of existing lessons.
 */
const wordGames = ["multichoice", "fillintheblank", "wordconstruction", "rearrange", "speaking"] as const;
type WordGame = (typeof wordGames)[number];

interface Lesson {
  id: number;
  /** The place in the course: neighbours ask their words in different ways. */
  position: number;
  content: LessonContent;
  contexts: Context[];
  origin: string;
}

/**
 * If two texts share the same English, the later one wins.
 */
const textsByEnglish = lazy(() => new Map(getCourseTexts().map((text) => [text.en, text])));

/**
 * The lookup uses plain text, so markup in a question doesn't hide its translation. A text that
 * isn't known gives an empty list.
 */
function translate(text = ""): Translation[] {
  const known = textsByEnglish().get(toPlainText(text));
  return known ? translations(known.vi, known.zh) : [];
}

/** All questions of a lesson: first the words, then one question for each, then what the lesson adds. */
export function createQuestions({ id, position, content, contexts, origin }: Lesson): Question[] {
  // The given fields are spread last and replace the defaults. A question with a gap, or none at
  // all, can't be looked up itself, so the full sentence in context is translated instead. A poll
  // keeps its own instruction but is sent as multichoice.
  const create = (key: string, game: keyof typeof instructions, fields: Partial<Question>): Question => {
    const [instruction, vi, zh] = instructions[game];
    return {
      id: `${id}-${key}`,
      game: game === "poll" ? "multichoice" : game,
      questionType: "text",
      answerType: "text",
      name: "",
      question: "",
      questionLang: translate(
        fields.question?.includes("__") || !fields.question ? fields.context : fields.question,
      ),
      instruction,
      instructionLang: translations(vi, zh),
      audio: "",
      wordP: "",
      context: "",
      ...fields,
    };
  };

  const cards: object[] = contexts.map((context) => ({
    type: context.image ? "image_def" : "text_def",
    contextId: context.id,
    fields: ["wordP", "pronun", "def", "context", "trans"],
  }));
  if (content.videoId)
    cards.push({ type: content.videoCard ?? "video_player", videoId: content.videoId, fields: [] });
  const contextIds = contexts.map((context) => context.id);
  // Lessons at odd positions match words with translations, those at even positions with
  // definitions.
  const questions = [
    create("cards", "flashcard", { cards }),
    create("pairs", "matching", { contextIds, questionType: position % 2 ? "wordtrans" : "worddef" }),
    ...contexts.map((context, index) => createWordQuestion(create, context, position + index, origin)),
  ];

  // These questions get no contextId, so they stay out of the short cuts even though they name a
  // word.
  for (const [index, { word, ...fields }] of (content.shown ?? []).entries()) {
    // A word that isn't among the lesson's contexts leaves picture and pronunciation undefined and
    // the sentence empty.
    const { image, pronun, context = "" } = contexts.find(({ wordP }) => wordP === word) ?? {};
    const sentence = fields.questionType === "text" ? context : "";
    questions.push(
      create(`shown-${index}`, "multichoice", { wordP: word, image, pronun, context: sentence, ...fields }),
    );
  }

  const { page, quiz, poll, chat, talk } = content;
  // Put in front, so that the page is read before the cards.
  if (page) questions.unshift(create("page", "contentpage", { path: `${origin}/course/page/${id}` }));
  if (quiz) questions.push(create("quiz", "multichoice", { question: quiz.question, answers: quiz.answers }));
  if (poll) {
    // A poll has no right answer, so each one is marked as not correct.
    const answers = poll.answers.map((text) => ({ text, isCorrect: false }));
    questions.push(
      create("poll", "poll", { question: poll.question, answers, isPoll: true, questionId: `${id}-poll` }),
    );
  }
  if (chat) questions.push(create("chat", "chatbot", { chatbot: chat.map(toChatItem) }));
  if (talk) questions.push(create("talk", "speakFreeStyle", { chatbot: talk.map(toChatItem) }));
  return questions;
}

function createWordQuestion(
  create: (key: string, game: WordGame, fields: Partial<Question>) => Question,
  { id, wordP, def, context }: Context,
  position: number,
  origin: string,
): Question {
  // The lesson's position shifts the cycle of five: in the lesson at position 3, the word at index
  // 4 gives 7 % 5 = 2, which is wordconstruction. In the next lesson the same index gives
  // rearrange.
  const game = wordGames[position % wordGames.length] ?? "multichoice";
  const audio = `${origin}/media/${getRecordingPath(context)}`;
  const fields: Record<WordGame, Partial<Question>> = {
    multichoice: { question: def },
    fillintheblank: { question: context.replace(new RegExp(`\\b${wordP}\\b`), "__") },
    wordconstruction: { question: def },
    rearrange: { audio },
    speaking: { questionType: "audiospeaking", name: context, audio },
  };
  return create(String(id), game, { wordP, context, contextId: id, ...fields[game] });
}

/**
 * The two translations move into a list of their own. The fixed fields come after the turn's, so
 * they would replace fields of the same name.
 */
const toChatItem = ({ vi, zh, ...turn }: ChatTurn) => ({
  ...turn,
  // This key is spelled so wherever it is read.
  instrucstionLang: translations(vi, zh),
  audio: "",
  image: "",
  audioQuest: "",
  audioAnswer: "",
  type: "text",
});
