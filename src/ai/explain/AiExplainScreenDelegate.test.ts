/*
 * Checks the delegates of the explain and idiom screens against a local test server, and the
 * splitting of an answer into explanation and example. Most tests build a model, open a screen on
 * it, call the delegate as the view would, and wait with MobX until the model shows the result.
 * Recorded prompt names prove that nothing is asked for twice. Where language or timing matters,
 * the translators are replaced by mocks.
 */
import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { on } from "@/core/events/on";
import { getExplainAndExamInText } from "@/state/ai/getExplainAndExamInText";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { AiIdiomScreenDelegate } from "../idiom/AiIdiomScreenDelegate";
import { ObservableAiIdiomScreen } from "../idiom/ObservableAiIdiomScreen";
import { createAiApp } from "../testing/createAiApp";
import { AiExplainScreenDelegate } from "./AiExplainScreenDelegate";
import { ObservableAiExplainScreen } from "./ObservableAiExplainScreen";

/**
 * One server serves the whole file, while each test that needs an app starts one of its own
 * through startApp.
 */
let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * Besides the app it returns a list that goes on filling during the test: the prompt name of each
 * AI request seen on the bus, in the order of asking.
 */
async function startApp(email: string) {
  const app = await createAiApp(server, email);
  const asked: string[] = [];
  app.bus.subscribe(
    on(
      [ActionType.AI__GET_AI, ActionType.AI__GET_AI_MORE],
      ({ params }: { params: { promptName: string } }) => asked.push(params.promptName),
    ),
  );
  return { ...app, asked };
}

test("a word is explained, made simpler and translated, each asked for once", async () => {
  const { openScreen, asked } = await startApp("reader@example.com");
  const model = new ObservableAiExplainScreen("arduous", "It was an arduous journey.");
  const delegate = new AiExplainScreenDelegate(openScreen(model));
  const { aiExplainState, aiTransState } = model;
  delegate.init();
  // True without waiting, because the delegate sets the flag before its first await.
  expect(aiExplainState.isLoading).toBe(true);
  // Two separate chains have to finish: the translation, which follows the explanation, and the
  // search for the book.
  await when(() => model.translation !== "" && model.activeBook.categories.length > 0);
  expect(aiExplainState.text).toMatch(/^\(adjective\) /);
  expect(aiExplainState.exam).not.toBe("");

  delegate.onMakeItSimple();
  await when(() => !aiExplainState.isLoading && model.translation !== "");
  // Going back and forth costs no new prompt: the second call finds the simpler version stored and
  // returns early.
  delegate.onShowOrigin();
  delegate.onMakeItSimple();
  delegate.onChangeTab();
  await when(() => aiTransState.textMakeItSimple !== "");
  // From AI to google and back to AI. Each tab has kept its translation, so neither turn asks
  // again.
  delegate.onChangeTab();
  delegate.onChangeTab();
  expect(asked).toEqual(["ai_explain_short_term", "ai_explain_make_it_simple", "ai_explain_translate"]);

  // Back at the explanation, which only the other translator has translated.
  delegate.onShowOrigin();
  await when(() => aiTransState.transAI !== "");
  expect(await delegate.addWord(model.translation)).toBe(true);
  expect(delegate.checkAdded(model.translation)).toBe(true);
});

test("an answer that only repeats the text is none", async () => {
  const { openScreen } = await startApp("doubter@example.com");
  const model = new ObservableAiExplainScreen("resilient", "");
  model.to = "de";
  const delegate = new AiExplainScreenDelegate(openScreen(model));
  const { aiExplainState, aiTransState } = model;
  delegate.init();
  await when(() => aiExplainState.text !== "");
  delegate.onChangeTab();
  await when(() => !aiTransState.isLoading);
  // An empty answer without an error leaves the translation blank and is no failure. The simpler
  // version below is stricter: there an empty message counts as an error.
  expect([model.translation, aiTransState.isError]).toEqual(["", false]);
  delegate.onMakeItSimple();
  await when(() => !aiExplainState.isMakeItSimpleLoading);
  expect([aiExplainState.isError, aiExplainState.text]).toEqual([true, ""]);
});

test("what the AI explains is English, whatever language the word is in", async () => {
  const { openScreen } = await startApp("zh@example.com");
  const model = new ObservableAiExplainScreen("你好", "");
  model.from = "zh";
  const delegate = new AiExplainScreenDelegate(openScreen(model));
  const message = "What people say when they meet.";
  const { chatAIDelegate, translateFullDelegate, speaker } = delegate.tools;
  jest.spyOn(chatAIDelegate, "fetchTextAI").mockResolvedValue({ message, disableTrans: false });
  const translating = jest.spyOn(translateFullDelegate, "translate").mockResolvedValue({ text: "Lời chào" });
  delegate.init();
  await when(() => model.translation !== "");
  // The source language is that of the explanation, not the "zh" of the word.
  expect(translating).toHaveBeenCalledWith(message, "en", "vi");

  // The mock keeps the test silent; the third argument of each call is the language to speak in.
  const speaking = jest.spyOn(speaker, "speakText").mockImplementation(() => {});
  delegate.speakText("text", "你好");
  delegate.speakText("explanation", message);
  expect(speaking.mock.calls.map(([, , language]) => language)).toEqual(["zh", "en"]);
});

test("both translators turn to the chosen language, and what was asked before the choice is dropped", async () => {
  const { openScreen, navigator } = await startApp("polyglot@example.com");
  const model = new ObservableAiExplainScreen("plan", "");
  const delegate = new AiExplainScreenDelegate(openScreen(model));
  // New requests go to the front, so the loop below answers the newest first: French, then
  // Vietnamese. The outdated answer thus comes last, when it could do the most harm.
  const translated: (() => void)[] = [];
  jest
    .spyOn(delegate.tools.translateFullDelegate, "translate")
    .mockImplementation(
      (_text, _from, to) => new Promise((resolve) => translated.unshift(() => resolve({ text: to }))),
    );
  const asking = jest.spyOn(delegate.tools.chatAIDelegate, "fetchTextAIMore");
  delegate.init();
  await when(() => model.aiTransState.isLoading);

  delegate.selectLang(false);
  const menu = navigator.showSelectionMenu.mock.lastCall?.[0];
  expect(menu?.selectedIds).toEqual(["vi"]);
  // The first translation is still under way here. The choice has to clear its loading flag, or
  // the French one would not be asked for.
  menu?.items.get("fr")?.onPress();
  for (const answer of translated) answer();
  await when(() => model.translation !== "");
  expect(model.translation).toBe("fr");
  delegate.onChangeTab();
  // The AI is told the name of the language, whereas the other translator gets its code.
  expect(asking.mock.lastCall?.[0].input).toMatchObject({ Language: "French" });
  await when(() => !model.aiTransState.isLoading);
});

test("the phrases of a text are found, and every tab keeps its text and translation", async () => {
  const { openScreen, asked } = await startApp("listener@example.com");
  const model = new ObservableAiIdiomScreen("If it rains, we will give up.", "", "");
  const delegate = new AiIdiomScreenDelegate(openScreen(model));
  const { aiIdiomState, aiAiIdiomTransState: state } = model;
  delegate.init();
  await when(() => !aiIdiomState.isIdiomLoading && !state.answer.isLoading);
  expect(aiIdiomState.idiom).toEqual(["give up"]);

  delegate.onTranslateCurTab();
  // The translation still finds its tab when the learner has gone on to the other one.
  delegate.onChangeTab("Adv_Grammar");
  // A tab that has just been opened shows its own text, even though a translation was wished for
  // on the one before.
  expect(state.isTrans).toBe(false);
  await when(() => state.answers.Meaning.translation !== "" && state.answer.text !== "");
  expect(state.answers.Adv_Grammar.translation).toBe("");
  delegate.onChangeTab("Meaning");
  delegate.onTranslateCurTab();
  expect(state.shownText).toBe(state.answers.Meaning.translation);
  // Returning to the first tab and wishing for its translation again adds no fourth prompt.
  expect(asked).toEqual(["ai_detect_phrase", "ai_paraphrase", "ai_advanced_grammar"]);
});

// The rows show that a heading counts at the start of a line, with or without bold marks, and that
// all lines after it belong to the example. In the last row the word stands inside a sentence, so
// the message stays whole.
test.each([
  ["To move fast.\nExample: I run.", "To move fast.", "I run."],
  ["To move fast.\n\n**Example:** I run.\nYou run.", "To move fast.", "I run.\nYou run."],
  ["An example: this one.", "An example: this one.", ""],
])("%j is split into explanation and example", (message, explain, exam) => {
  expect(getExplainAndExamInText(message)).toEqual({ explain, exam });
});
