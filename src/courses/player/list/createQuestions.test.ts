/*
 * Checks how the raw questions of a lesson become playable ones, and how a lesson is resumed,
 * given its words and searched for texts to translate. Most tests pass partial questions through
 * one helper, which runs the real createQuestions with five shared words, and then look at the
 * models, prompts or steps that come out. The language of the app is state shared by the whole
 * module, so a test that changes it has to put it back.
 */
import { config } from "@/core/config/config";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { setLanguage } from "@/core/strings/currentLanguage";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { parseContextsToPlayVideo } from "../AnswerDelegate";
import type { CourseFlashCard } from "../cards/createCards";
import { formatLesson } from "../LessonFetcher";
import type { MultiModel } from "../multi/createCourseMultiModel";
import type { Talk } from "../speaking/createTalk";
import { createQuestions } from "./createQuestions";
import { getTextsToTranslate } from "./getTextsToTranslate";
import { resumeLesson } from "./resumeLesson";

/**
 * The ids run from 1 to 5, so 98 and 99 in the tests below stand for words that the lesson lacks.
 * "cup of tea" holds two other words, which matters for the order of phrases.
 */
const contexts = ["tea", "milk", "cup", "cup of tea", "spoon"].map((wordP, index) => ({
  id: index + 1,
  wordP,
  def: `what ${wordP} is`,
  trans: [{ lang: { value: "vi" }, def: `vi ${wordP}` }],
  context: `Here is ${wordP}.`,
}));
const material = {
  contexts,
  answers: contexts.map(({ wordP }) => wordP),
  nativeLanguage: "vi",
  firstCard: 0,
};

/**
 * A question gets its position as id and is a multiple choice unless it says otherwise. What can't
 * be played is left out, so the result may be shorter than the list and its positions may shift.
 */
const build = (questions: Partial<CourseQuestion>[], changes: Partial<typeof material> = {}) =>
  createQuestions(
    questions.map((question, id) => ({ id, game: "multichoice", ...question })),
    { ...material, ...changes },
  );

test.each<[string, Partial<CourseQuestion>, boolean]>([
  ["a kind that is not known yet", { game: "hologram" }, false],
  ["a choice without a right answer", { answers: [{ text: "a" }, { text: "b" }] }, false],
  ["a poll, which has none", { answers: [{ text: "a" }, { text: "b" }], isPoll: true }, true],
  ["a word from the question's context", { game: "wordconstruction", contextId: 1 }, true],
  ["a word of one letter", { game: "wordconstruction", wordP: "I" }, false],
  [
    "a word of the greatest length",
    { game: "wordconstruction", wordP: "m".repeat(config.wordConstructor.MAX_LENGTH_CHAR) },
    true,
  ],
  [
    "a longer word",
    { game: "wordconstruction", wordP: "m".repeat(config.wordConstructor.MAX_LENGTH_CHAR + 1) },
    false,
  ],
  ["pairs of words that are gone", { game: "matching", contextIds: [98, 99] }, false],
  ["a long sentence to put in order", { game: "rearrange", context: "tea and milk ".repeat(20) }, true],
  ["an empty page", { game: "contentpage", text: "" }, false],
])("%s: can be played? %#", (_, question, isPlayed) => {
  expect(build([question])).toHaveLength(isPlayed ? 1 : 0);
});

test("wrong choices are words of the lesson that mean something else", () => {
  // One meaning of "chai" is that of "tea" but for a capital, so it would be a second right
  // answer. Without it, the five answers leave "tea" and three others: the four choices expected.
  const chai = {
    ...contexts[0]!,
    id: 9,
    wordP: "chai",
    trans: [{ lang: { value: "vi" }, def: "Vi tea, trà" }],
  };
  const changes = {
    contexts: [chai, ...contexts.slice(0, 4)],
    answers: ["chai", ...material.answers.slice(0, 4)],
  };
  const { choices } = build([{ wordP: "tea" }], changes)[0]!.model as MultiModel;
  expect(choices).toHaveLength(4);
  expect(choices.filter(({ isCorrect }) => isCorrect).map(({ text }) => text)).toEqual(["tea"]);
  expect(new Set(choices.map(({ text }) => text)).size).toBe(4);
});

test("the marks of a text are neither shown as text nor to be said", () => {
  const context = "I <u>always</u> pack &amp; go.";
  const models = build([
    { game: "rearrange", context },
    { game: "speaking", context },
    { game: "flashcard", cards: [{ wordP: "<b>pack</b>" }] },
    { game: "multichoice", answers: [{ text: "<i>a</i>", isCorrect: true }, { text: "b" }] },
    { game: "speakFreeStyle", chatbot: [{ question: "Do you <b>pack</b>?" }] },
  ]).map(({ model }) => model);
  // Objects may hold more than is listed here, but the arrays must match in length. The full stop
  // stays with "go." when the sentence is taken apart.
  expect(models).toMatchObject([
    ["I", "always", "pack", "&", "go."],
    { vocabularyTerm: "I always pack & go." },
    [{ wordP: "pack" }],
    { choices: [{ text: "a" }, { text: "b" }] },
    { turns: [{ textBot: "Do you pack?" }] },
  ]);
});

test("a lesson that is opened at a card begins its group with it, and each card is a step", () => {
  const cards = (...ids: number[]) => ({ game: "flashcard", cards: ids.map((contextId) => ({ contextId })) });
  // Positions count from 0 over the cards as listed, also those without a word. The first group
  // takes 0 to 2, so 5 is the third card of the second group: id 5, "spoon". Id 99 has no word and
  // yields no card.
  const groups = build([cards(1, 2, 3), cards(4, 99, 5)], { firstCard: 5 });
  const words = groups.map(({ model }) => (model as CourseFlashCard[]).map(({ wordP }) => wordP));
  expect(words).toEqual([
    ["tea", "milk", "cup"],
    ["spoon", "cup of tea"],
  ]);
  // Steps count the cards made, not those listed: the second group lists three and has two.
  expect(groups.map(({ steps }) => steps)).toEqual([3, 2]);
});

test("a lesson goes on after the questions passed, whatever was added or left out since", () => {
  const spoken = { game: "speaking", wordP: "tea" };
  const questions = build([{ wordP: "tea" }, { wordP: "milk" }, spoken, spoken]);
  const canAsk = ({ mode }: { mode: string }) => mode !== "SPEAK";
  const resume = (ids: (string | number)[], currentIndex: number) =>
    resumeLesson(questions, { lessonProgress: ids.map((id) => ({ id })), currentIndex, point: 120 }, canAsk);
  // Only the first two entries count as passed, so 0 is asked again though it is in the list, and
  // 77 matches no question. Question 2 is kept although speaking is refused now, while question 3,
  // not yet passed, is dropped.
  const resumed = resume(["2", 77, 0], 2);
  expect(resumed).toMatchObject({ indexQuestion: 1, indexProgress: 1, score: 120 });
  // What was said stays, with its points.
  expect(resumed.questions.map(({ id }) => id)).toEqual(["2", "0", "1"]);
  // With all four passed nothing is left to ask, so the lesson starts over without its points and
  // without the speaking questions.
  const anew = resume([0, 1, 2, 3], 3);
  expect(anew).toMatchObject({ indexQuestion: 0, score: 0 });
  expect(anew.questions.map(({ id }) => id)).toEqual(["0", "1"]);
});

test("a lesson takes its words from those that the course shares, and names phrases before their words", () => {
  const lesson = formatLesson({ questions: [], context: "1, 4,99,3" }, [
    ...contexts,
    { id: 99, wordP: "tea ", hidden: true },
  ]);
  // The order is that of the lesson's list, not of the course, and the blank before the 4 does no
  // harm.
  expect(lesson.contexts.map(({ id }) => id)).toEqual([1, 4, 99, 3]);
  // The hidden "tea" is skipped. "tea" and "cup" are equally long and keep the order of the
  // lesson, as the sort is stable.
  expect(parseContextsToPlayVideo(lesson.contexts).map(({ wordP }) => wordP)).toEqual([
    "cup of tea",
    "tea",
    "cup",
  ]);
});

test("a card is heard with its recording, unless that is one that not every phone plays", () => {
  const cards = ["tea.m4a", "tea.ogg"].map((audio) => ({ wordP: "tea", audio }));
  const made = build([{ game: "flashcard", cards }])[0]!.model as CourseFlashCard[];
  // An empty recording means that the text is read out instead.
  expect(made.map(({ audio }) => audio)).toEqual(["tea.m4a", ""]);
});

test("what to do is said in the language of the app, what a text means in the learner's own", () => {
  const translations = { vi: "Chọn.", zh: "选择。" };
  const toList = Object.entries(translations).map(([value, translate]) => ({ lang: { value }, translate }));
  const fields = { question: "Why?", questionLang: toList, instruction: "Choose.", instructionLang: toList };
  // The talk finds its translations under this very spelling of the key; with another one the last
  // text would stay empty.
  const chatbot = [{ question: "Hi", instruction: "Choose.", instrucstionLang: toList }];
  const getTexts = () => {
    const [choice, talk] = build([
      { ...fields, wordP: "tea" },
      { game: "speakFreeStyle", chatbot },
    ]);
    const { instruction, translation } = choice!.prompt;
    return [instruction, translation, (talk!.model as Talk).turns[0]?.instructionLang];
  };
  // The lists have no English entry, so the instruction falls back to the question's own text,
  // while the turn's translation stays empty.
  expect(getTexts()).toEqual(["Choose.", "Chọn.", ""]);
  // The texts are built anew after the change, since a prompt keeps the language that it was made
  // in. The meaning stays Vietnamese, as it follows the material and not the app.
  setLanguage(DisplayLanguage.ZH);
  expect(getTexts()).toEqual(["选择。", "Chọn.", "选择。"]);
  setLanguage(DisplayLanguage.EN);
});

test("what is asked for in the learner's language, and the course lacks, is to be translated", () => {
  const cards = [
    { contextId: 1, fields: ["trans"] },
    { contextId: 2, fields: ["trans"], transAdv: true, describe: "Cows give it." },
    { wordP: "sugar", fields: ["trans"] },
    { wordP: "salt", fields: ["def"] },
  ];
  const questions = build([
    { game: "flashcard", cards },
    { questionType: "imagetranslate", wordP: "jug" },
  ]);
  // Word 1 has its Vietnamese meaning and "salt" asks for none, so neither appears. "jug" comes
  // from its prompt, whose type shows the meaning. The filter drops the empty texts and
  // instructions of these bare questions.
  expect(getTextsToTranslate(questions).filter(Boolean)).toEqual(["Cows give it.", "sugar", "jug"]);
});
