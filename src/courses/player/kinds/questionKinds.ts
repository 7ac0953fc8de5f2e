/*
 * Defines how each kind of question is made and shown, and gathers the kinds in a table by mode. A
 * kind turns a record into a model, or into undefined when something it needs is lacking; the
 * model then yields the texts and steps, and a new delegate for each showing, which the view
 * receives. defineQuestionKind checks the types within a definition and then hides them, so the
 * table can't tell whose model is whose: pass a model only to the kind that made it.
 */
import { config } from "@/core/config/config";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { foldCase } from "@/core/text/foldCase";
import { shuffleApart } from "@/core/utils/shuffleApart";
import type { BuiltTerm } from "@/exercises/letters/ObservableWordConstructorGameState";
import { splitLetters } from "@/exercises/letters/splitLetters";
import type { ObservableSpeakQuestion } from "@/exercises/speaking/ObservableSpeakQuestion";
import { getPageText } from "../../info/addContentPages";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { createCards } from "../cards/createCards";
import { FlashCardDelegate } from "../cards/FlashCardDelegate";
import { FlashCardView } from "../cards/FlashCardView";
import { CourseChatBotDelegate } from "../chatbot/CourseChatBotDelegate";
import { CourseGameChatBot } from "../chatbot/CourseGameChatBot";
import type { ObservableSpeakFreeStyleChatBotQuestion } from "../chatbot/createChatTurns";
import { createReplyTurns } from "../chatbot/createReplyTurns";
import { CourseFillDelegate } from "../fill/CourseFillDelegate";
import { FillQuestionView } from "../fill/FillQuestionView";
import { findContext } from "../list/findContext";
import { getWord } from "../list/getWord";
import type { LessonMaterial } from "../list/LessonMaterial";
import { ModeCourseGame } from "../ModeCourseGame";
import { CourseMatchDelegate } from "../match/CourseMatchDelegate";
import { createCourseMatchModel } from "../match/createCourseMatchModel";
import { MatchQuestionView } from "../match/MatchQuestionView";
import { CourseMultiDelegate } from "../multi/CourseMultiDelegate";
import { createCourseMultiModel } from "../multi/createCourseMultiModel";
import { MultiQuestionView } from "../multi/MultiAnswerCourseButtons";
import { ContentPageView } from "../page/ContentPageView";
import { CourseRearrangeDelegate } from "../rearrange/CourseRearrangeDelegate";
import { RearrangeQuestionView } from "../rearrange/RearrangeQuestionView";
import { toPlainText } from "../rich/toPlainText";
import { CourseSpeakDelegate } from "../speaking/CourseSpeakDelegate";
import { createTalk } from "../speaking/createTalk";
import { SpeakFreeStyleDelegate } from "../speaking/SpeakFreeStyleDelegate";
import { SpeakFreeStyleScreen } from "../speaking/SpeakFreeStyleScreen";
import { SpeakQuestionView } from "../speaking/SpeakQuestionView";
import { CourseWordDelegate } from "../word/CourseWordDelegate";
import { WordQuestionView } from "../word/WordQuestionView";
import { type AnyQuestionKind, defineQuestionKind } from "./QuestionKind";

/** A single letter is no puzzle, and longer words have more letters than the screen has room for. */
function createWordModel(question: CourseQuestion, material: LessonMaterial): BuiltTerm | undefined {
  const word = getWord(question, material);
  // Spaces and marks are not laid out as letters to place, so they don't count towards the two
  // that are needed.
  const letters = splitLetters(word).filter(({ isLetter }) => isLetter);
  // The lower limit counts letters only, while the upper one counts the whole word with its spaces
  // and marks.
  if (letters.length < 2 || word.length > config.wordConstructor.MAX_LENGTH_CHAR) return undefined;
  // The term stays whole, with the marks that were left out of the letters.
  return {
    vocabularyTerm: word,
    words: shuffleApart(
      letters.map(({ text }) => text),
      foldCase,
    ),
  };
}

const wordKind = defineQuestionKind({
  points: config.wordConstructor.course,
  skill: TypeSkillGame.INPUT,
  createModel: createWordModel,
  createDelegate: (model, player) => new CourseWordDelegate(model, player),
  // Without this a right word that was built but not handed in would be lost when the time is up.
  takeWaiting: (delegate) => delegate.takeWaiting(),
  view: WordQuestionView,
});

/** Asks for the question's sentence, or for its word where there is none. */
function createCourseSpeakQuestion(
  question: CourseQuestion,
  material: LessonMaterial,
): ObservableSpeakQuestion | undefined {
  // Marks are removed before the fallback, so a context that holds nothing but marks also leads to
  // the word.
  const vocabularyTerm = toPlainText(question.context ?? "") || getWord(question, material);
  if (!vocabularyTerm) return undefined;
  const { id, audio: audio_f = "" } = question;
  return { questionId: String(id), vocabularyTerm, transcript: "", meaning: "", audio_f, audio_m: "" };
}

/** A sentence to say aloud. */
const speakKind = defineQuestionKind({
  points: config.speak.course,
  skill: TypeSkillGame.SPEAKING,
  isSpoken: true,
  needsNetwork: true,
  createModel: createCourseSpeakQuestion,
  // The sentence to say is itself offered for translation, as the question brings no meaning: that
  // field is left empty above.
  getTexts: ({ vocabularyTerm }) => [vocabularyTerm],
  createDelegate: (question, player) => new CourseSpeakDelegate(question, player),
  view: SpeakQuestionView,
});

/** What a conversation has no translation of. */
const getChatTexts = (turns: readonly ObservableSpeakFreeStyleChatBotQuestion[]): string[] =>
  turns.flatMap(({ textBot, instruction, instructionLang }) => [
    textBot,
    ...(instructionLang ? [] : [instruction]),
  ]);

/** A conversation in which the learner answers aloud, in words of their own. */
const speakFreeStyleKind = defineQuestionKind({
  points: config.speakFreeStyle.course,
  isSpoken: true,
  createModel: createTalk,
  // Only the turns of the talk have texts to translate. A turn with an instruction but no
  // instructionLang gives its textBot and the instruction, and one with both gives its textBot
  // alone.
  getTexts: ({ turns }) => getChatTexts(turns),
  createDelegate: (talk, player) => new SpeakFreeStyleDelegate(talk, player),
  view: SpeakFreeStyleScreen,
});

/** The words of the sentence in their right order. */
function createCourseRearrangeModel(
  { context, contextId }: CourseQuestion,
  { contexts }: LessonMaterial,
): readonly string[] | undefined {
  // The question's own sentence goes before the one that its contextId points to. When neither is
  // there, the empty text leads to no words and the question is left out.
  const sentence = toPlainText(context || findContext(contexts, contextId)?.context || "");
  // A space at either end would give an empty piece: " I  am" splits into "", "I" and "am", and
  // the filter keeps two. Punctuation stays with its word.
  const words = sentence.split(/\s+/).filter(Boolean);
  // One word has no order to find, so two are the least.
  return words.length > 1 ? words : undefined;
}

const rearrangeKind = defineQuestionKind({
  points: config.rearrange.course,
  skill: TypeSkillGame.INPUT,
  createModel: createCourseRearrangeModel,
  createDelegate: (order, player) => new CourseRearrangeDelegate(order, player),
  view: RearrangeQuestionView,
});

/** A page to read. */
const pageKind = defineQuestionKind({
  points: config.contentPage.course,
  // A page without text is left out and not shown blank.
  createModel: (question) => getPageText(question) || undefined,
  // Reading keeps no state, so the text itself takes the delegate's place and goes to the view.
  createDelegate: (html) => html,
  view: ContentPageView,
});

const multiKind = defineQuestionKind({
  points: config.multi.course,
  skill: TypeSkillGame.INPUT,
  createModel: createCourseMultiModel,
  // The model outlives a wrong answer and the delegate doesn't, so what belongs to one try must be
  // kept in the delegate.
  createDelegate: (model, player) => new CourseMultiDelegate(model, player),
  view: MultiQuestionView,
});

const matchKind = defineQuestionKind({
  points: config.match.course,
  createModel: createCourseMatchModel,
  createDelegate: (pairs, player) => new CourseMatchDelegate(pairs, player),
  view: MatchQuestionView,
});

const fillKind = defineQuestionKind({
  points: config.fillInTheBlank.course,
  skill: TypeSkillGame.WRITING,
  // The word alone is the model, and an empty one leaves the question out.
  createModel: (question, material) => getWord(question, material) || undefined,
  createDelegate: (word, player) => new CourseFillDelegate(word, player),
  // After the right word was typed this reports a correct answer to the player and returns true.
  // If the last text typed was wrong, or nothing was typed, it returns false and reports nothing.
  takeWaiting: (delegate) => delegate.takeWaiting(),
  view: FillQuestionView,
});

/** A conversation in which the learner chooses what to reply. */
const chatBotKind = defineQuestionKind({
  points: config.chatbot.course,
  createModel: createReplyTurns,
  // The turns are the whole model here, unlike in the spoken conversation, where they are one
  // field of it.
  getTexts: (turns) => getChatTexts(turns),
  createDelegate: (turns, player) => new CourseChatBotDelegate(turns, player),
  view: CourseGameChatBot,
});

/** Its points come card by card. */
const flashCardKind = defineQuestionKind({
  createModel: createCards,
  // Each card is a step of its own: a question with 4 cards moves the progress by 4, where other
  // kinds take 1.
  countSteps: (cards) => cards.length,
  // Gives one entry for each card, in the order of the cards.
  getTexts: (cards) => cards.map(({ untranslated }) => untranslated),
  createDelegate: (cards, player) => new FlashCardDelegate(cards, player),
  view: FlashCardView,
});

/** All that the player can ask. Questions of other kinds are left out of a lesson. */
export const questionKinds: Partial<Record<ModeCourseGame, AnyQuestionKind>> = {
  [ModeCourseGame.MULTIPLE_CHOICE]: multiKind,
  [ModeCourseGame.FILL_IN_THE_BLANK]: fillKind,
  [ModeCourseGame.WORD_CONSTRUCTOR]: wordKind,
  [ModeCourseGame.REARRANGE]: rearrangeKind,
  [ModeCourseGame.MATCHING]: matchKind,
  [ModeCourseGame.FLASH_CARD]: flashCardKind,
  [ModeCourseGame.CONTENT_PAGE]: pageKind,
  [ModeCourseGame.SPEAK]: speakKind,
  [ModeCourseGame.SPEAK_FREE_STYLE]: speakFreeStyleKind,
  [ModeCourseGame.CHATBOT]: chatBotKind,
};
