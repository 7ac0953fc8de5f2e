/*
 * Renders the question box with prompts from the real createPrompt and a player that has just the
 * members needed here. The tests check which parts each question type shows, when the practised
 * word is hidden, and how translation, lookup and the text of a recording behave. They all go
 * through show, which fills in a default question and player. Passing the same aids to two calls
 * of show stands for moving on to the next question.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { ServiceRegistry, type Services } from "@/core/store/ServiceRegistry";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { LessonClipDelegate } from "../clips/LessonClipDelegate";
import { createPrompt } from "../list/createPrompt";
import type { QuestionPlayer } from "../QuestionPlayer";
import { CourseGameQuestionBox } from "./CourseGameQuestionBox";
import { ObservableQuestionAids } from "./ObservableQuestionAids";

// Registered before anything renders. The root store holds just an empty setStore, so code under
// test that needs more from it has to get it here.
ServiceRegistry.registerAll({ rootStore: { setStore: {} } } as unknown as Services);

const contexts = [
  { id: 1, wordP: "pack", pronun: "pæk", image: "http://a/pack.png", context: "I pack, then go." },
];
const material = { contexts, answers: [], nativeLanguage: "vi", firstCard: 0, cardCount: 0 };
const translations: Record<string, string> = { pack: "gói", "Which one?": "Cái nào?" };

async function show(fields: Partial<CourseQuestion>, changes: Partial<QuestionPlayer> = {}) {
  // The given fields come last and win. A video is present by default, so a type that shows none
  // leaves it out because of its type, not for want of a clip.
  const question = { id: 1, game: "multichoice", contextId: 1, video: { videoId: "v" }, ...fields };
  const player: Partial<QuestionPlayer> = {
    aids: new ObservableQuestionAids(),
    clips: new LessonClipDelegate({ fetchVideoById: async () => undefined }, async () => undefined),
    params: { courseId: 1 },
    // Texts outside the table give an empty string, which the box takes as no translation.
    getTransTextCache: (text) => translations[text] ?? "",
    ...changes,
  };
  await render(
    <CourseGameQuestionBox
      layout={{ width: 390, height: 844 } as Layout}
      prompt={createPrompt(question, material)}
      player={player as QuestionPlayer}
    />,
  );
}

/**
 * Names the parts found, in the order of the keys and not of the screen. The expected strings
 * below must keep that order, so "sound" comes before "pronun".
 */
const getShown = () =>
  Object.entries({
    text: screen.queryByText("Which one?"),
    image: screen.queryByTestId("QUESTION_IMAGE"),
    video: screen.queryByTestId("VIDEO_BOX"),
    sound: screen.queryByTestId("LISTEN_BTN"),
    pronun: screen.queryByText("[pæk]"),
    meaning: screen.queryByText("gói"),
  }).flatMap(([name, found]) => (found ? name : []));

test.each([
  ["text", "text"],
  ["hologram", "text"],
  ["image", "text image"],
  ["textimage", "text image"],
  ["imagetranslate", "text image meaning"],
  ["audio", "sound"],
  ["audiotext", "text sound"],
  ["text/image/audio", "text image sound"],
  ["pronunciation", "text sound pronun"],
  ["video", "text video"],
  ["videofull", "text video"],
  ["video/quest", "text video"],
  ["audiovideo", "text video sound"],
])("a question of the type %s shows: %s", async (questionType, parts) => {
  // The question carries tags, while getShown looks for the plain "Which one?", so markup left in
  // the text would fail the test.
  await show({ questionType, question: "Which <u>one</u>?" });
  expect(getShown().join(" ")).toBe(parts);
});

// None of these rows has a question text, which brings up the sentence instead. In the last one
// wordIndex counts from 0 (A, pack, is, packed), so 3 hides "packed" although "pack" itself comes
// earlier.
test.each<[string, Partial<CourseQuestion>, string]>([
  ["is left out where it is the answer", {}, "I _____, then go."],
  ["is left out where it is to be written", { game: "fillintheblank" }, "I _____, then go."],
  ["stays where its picture is to be found", { answerType: "image" }, "I pack, then go."],
  [
    "stays where its meaning is to be found",
    { answers: [{ text: "fill", isCorrect: true }] },
    "I pack, then go.",
  ],
  [
    "is found by its place in another form",
    { context: "A pack is packed.", wordIndex: 3 },
    "A pack is _____.",
  ],
])("without a text the sentence is shown, and its word %s", async (_, fields, sentence) => {
  await show(fields);
  // The sentence is drawn in pieces and is whole only in the label of the group around them.
  expect(screen.getByLabelText(sentence)).toBeTruthy();
});

test("the translation stays on for the next question", async () => {
  const aids = new ObservableQuestionAids();
  await show({ question: "Which one?" }, { aids });
  await fireEvent.press(screen.getByTestId("TRANSLATE_BTN"));
  // Nothing is pressed this time: the switch is carried over by aids alone. The translation comes
  // from questionLang, as the cache has none for "Next".
  await show({ question: "Next", questionLang: [{ lang: { value: "vi" }, translate: "Tiếp" }] }, { aids });
  expect(screen.getByText("Tiếp")).toBeTruthy();
});

test.each<[string, Partial<CourseQuestion>]>([
  ["a question", { question: "I pack, then go." }],
  ["the sentence around a word", {}],
])("the translation of %s goes with a word that is looked up", async (_, fields) => {
  const showGlobalTrans = jest.fn();
  const translate = "Tôi xếp đồ rồi đi.";
  // Without a question text, as in the second row, the box has to fall back on the prompt's own
  // translation for the lookup.
  await show({ ...fields, questionLang: [{ lang: { value: "vi" }, translate }] }, { showGlobalTrans });
  await fireEvent.press(screen.getByText(/^then/), { nativeEvent: { pageX: 0, pageY: 0 } });
  expect(showGlobalTrans.mock.lastCall?.[0]).toMatchObject({ content: "then", translation: translate });
});

test("what is heard can be read in a lesson, but not in a test", async () => {
  const aids = new ObservableQuestionAids();
  await show({ questionType: "audio" }, { aids });
  await fireEvent.press(screen.getByTestId("TEXT_AUDIO_BTN"));
  expect(screen.getByText("pack")).toBeTruthy();
  // The text is still switched on in aids from the lesson above, so isShortCut is what hides it.
  await show({ questionType: "audio" }, { aids, params: { courseId: 1, isShortCut: true } });
  expect(screen.queryByText("pack")).toBeNull();
});
