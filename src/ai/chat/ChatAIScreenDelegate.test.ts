/*
 * Runs the chat's delegate and model without a view, against a local test server. Each test signs
 * in under its own address, opens the chat one or more times, and waits on the model's observables
 * rather than for a fixed time. A second call of open stands for a later visit, or a second
 * screen, over the same app. Failures are made by replacing fetch, and the questions still awaited
 * are shared between the visits through awaitedQuestions.
 */
import { runInAction, when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ChatWhere } from "@/core/enums/ChatWhere";
import { on } from "@/core/events/on";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { files } from "@/platform/files";
import { sound } from "@/platform/sound";
import { speech } from "@/platform/speech";
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import type { ChatRequest } from "../service/ChatAISaga";
import { createAiApp } from "../testing/createAiApp";
import { ChatAIScreenDelegate } from "./ChatAIScreenDelegate";
import { awaitedQuestions, ObservableChatAIState } from "./ObservableChatAIState";

/**
 * Shared by all tests here, which is why each of them uses an address of its own.
 */
let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * Gives a signed-in app, a way to open the chat in it, and the list of requests sent.
 */
async function startApp(email: string) {
  const app = await createAiApp(server, email);
  const sent: ChatRequest[] = [];
  // Records requests on the app's first bus, repeated ones included, so a test can tell a retry
  // from a single attempt.
  app.bus.subscribe(on(ActionType.CHAT_AI__SEND_CHAT_AI, (request: ChatRequest) => sent.push(request)));
  // Takes another bus for a visit after the first one has been shut down.
  const open = async (eventBus = app.bus) => {
    const model = new ObservableChatAIState(ChatWhere.READER, "");
    const delegate = new ChatAIScreenDelegate(app.openScreen(model, eventBus));
    delegate.init();
    // Nothing is asked before the prompts and their prefixes are there, since requests carry a
    // prefix.
    await when(() => model.prompts.length > 0 && model.promptsPrefix.length > 0);
    // Relies on submit setting isTyping before it returns; otherwise the wait would end at once.
    // It ends after a failure as well, so a test can go on to look at isTryAgain.
    const write = async (text: string) => {
      delegate.onChangeText(text);
      delegate.submit();
      await when(() => !model.isTyping);
    };
    // A function, because the messages change: each call reads the list as it is then.
    return { model, delegate, write, getTexts: () => model.messages.map(({ text }) => text) };
  };
  return { ...app, sent, open };
}

test("a conversation goes on after its prompt, is kept, and can be taken up on the next visit", async () => {
  const { sent, open } = await startApp("talker@example.com");
  const first = await open();
  const { model, delegate, write } = first;
  const question = "What does “deadline” mean?";
  delegate.sendPrompt(question, "role-play");
  await when(() => !model.isTyping);
  const [, answer = ""] = first.getTexts();
  expect(first.getTexts()).toEqual([question, expect.stringMatching(/^\(noun\) /)]);
  // The title is made from the first 30 characters of the answer, not from the question.
  expect(model.title).toBe(`${answer.slice(0, 30)}...`);

  await write("Show me an example.");
  expect(model.text).toBe("");
  expect(first.getTexts().at(-1)).toMatch(/^Examples:\n.*deadline/);
  // The first question goes out as it is. The second carries the talk so far, with the speakers
  // named, and ends with the new question.
  expect(sent.map(({ message }) => message)).toEqual([
    question,
    `Learner: ${question}\nTeacher: ${answer}\nLearner: Show me an example.`,
  ]);
  // Two questions were asked, so the count reaches 2.
  await when(() => model.curQuery === 2);

  delegate.create();
  expect(first.getTexts()).toEqual([]);
  await write("Hello!");
  expect(model.historiesChat).toHaveLength(2);

  // A new model and delegate, which have to read the earlier conversations from storage.
  const second = await open();
  await when(() => second.model.historiesChat.length === 2);
  // The older conversation comes first, the one with the role-play.
  const [stored] = second.model.historiesChat;
  second.delegate.onChat(stored?.conversationId ?? "");
  await second.write("No, thank you.");
  // The service remembers nothing: it is told each time how to behave, in this conversation alone.
  const inRole = expect.stringContaining("role");
  // One entry for each of the four requests in turn. The third belongs to the chat begun with
  // create, which has no role, and the fourth shows that the role was stored with the first chat.
  expect(sent.map(({ promptPrefix }) => promptPrefix)).toEqual([
    inRole,
    inRole,
    expect.not.stringContaining("role"),
    inRole,
  ]);
  // Four messages from the first visit, then the new question and its answer.
  expect(second.getTexts()).toHaveLength(6);
  // Taking up a conversation adds to it and makes no third one.
  expect(second.model.historiesChat).toHaveLength(2);
});

/**
 * One list for each conversation. Answers become a fixed word, so that the tests check their place
 * and not their wording.
 */
const getStored = ({ historiesChat }: ObservableChatAIState) =>
  historiesChat.map(({ messages }) => messages.map(({ text, isAnswer }) => (isAnswer ? "answer" : text)));

test("an answer that comes after another conversation was opened joins its own, unless that was deleted", async () => {
  const { open, dialogs } = await startApp("hasty@example.com");
  const { model, delegate, write, getTexts } = await open();
  // Not awaited, so the answer is still on its way when the next chat begins.
  delegate.sendText("First?");
  delegate.create();
  // The typing sign belongs to the conversation in view, and the new one awaits nothing.
  expect([model.isTyping, getTexts()]).toEqual([false, []]);

  // The question is stored at once, before its answer, so the conversation can already be found.
  const conversationId = model.historiesChat[0]?.conversationId ?? "";
  delegate.onChat(conversationId);
  // Back in the first chat the question is still open, so the sign returns.
  expect(model.isTyping).toBe(true);
  await when(() => model.messages.length === 2);
  // The same once more, in a conversation that already has an answer: 2 messages become 4.
  delegate.sendText("Second?");
  delegate.create();
  delegate.onChat(conversationId);
  await when(() => model.messages.length === 4);
  expect(getStored(model)).toEqual([["First?", "answer", "Second?", "answer"]]);

  // Confirms at once, so deleteChat is through before the next line runs.
  jest.mocked(dialogs.confirm).mockImplementation(({ onConfirm }) => onConfirm());
  delegate.sendText("Third?");
  delegate.deleteChat(conversationId);
  // The third question is counted although its conversation is gone.
  await when(() => model.curQuery === 3);
  await write("Hello!");
  // The late answer has not brought the deleted conversation back.
  expect(getStored(model)).toEqual([["Hello!", "answer"]]);
});

test("what was asked before the screen was left is there on the next visit, and then its answer", async () => {
  const { open, bus, eventBusFactory } = await startApp("gone@example.com");
  const first = await open();
  first.delegate.sendText("Still there?");
  first.delegate.stop();
  // Cuts off the first visit's listeners, so whatever the second visit learns comes by its own
  // bus.
  bus.unsubscribeAll();
  const { model } = await open(eventBusFactory.createBus());
  // The question shows up first, without its answer; the next wait is for the answer to join it
  // while the screen is open.
  await when(() => model.historiesChat.length === 1);
  expect(getStored(model)).toEqual([["Still there?"]]);
  await when(() => getStored(model).flat().length === 2);
  expect(getStored(model)).toEqual([["Still there?", "answer"]]);
});

test("a question whose answer the end of the app has cut off can be asked again", async () => {
  const { open } = await startApp("cut@example.com");
  const first = await open();
  // A request that neither succeeds nor fails until the test says so.
  const { promise, reject } = Promise.withResolvers<Response>();
  jest.spyOn(globalThis, "fetch").mockReturnValue(promise);
  first.delegate.sendText("Still there?");

  const { model, delegate } = await open();
  await when(() => model.historiesChat.length === 1);
  delegate.onChat(first.model.conversationId);
  // The second screen never sent the question, yet knows that it is awaited, because
  // awaitedQuestions is shared.
  expect([model.isTyping, model.isTryAgain]).toEqual([true, false]);
  // So it is after a new start.
  runInAction(() => awaitedQuestions.clear());
  // Both values follow from that set: a last question without an answer that nobody awaits can be
  // tried again.
  expect([model.isTyping, model.isTryAgain]).toEqual([false, true]);
  // Settles the request that was left hanging.
  reject(new TypeError("Failed to fetch"));
});

test("a question that fails after its chat was left is kept, and can be asked again", async () => {
  const { open } = await startApp("absent@example.com");
  const { model, delegate, write } = await open();
  await write("Hello!");
  // Kept now, because create moves the model on to another conversation.
  const { conversationId } = model;
  const fetching = jest.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Failed to fetch"));
  // The first round asks in the chat with the greeting, the second in the empty one that create
  // has opened. Both are left before the failure arrives.
  for (const question of ["In the old chat?", "In a new one?"]) {
    delegate.sendText(question);
    delegate.create();
  }
  // Two messages of the greeting and two failed questions make 4.
  await until(() => awaitedQuestions.size === 0 && getStored(model).flat().length === 4);
  expect(getStored(model)).toEqual([["Hello!", "answer", "In the old chat?"], ["In a new one?"]]);
  // The chat in view is the new, empty one, and the failures belong to the others.
  expect(model.isTryAgain).toBe(false);

  // Must come before tryAgain, or the second attempt would fail as well.
  fetching.mockRestore();
  delegate.onChat(conversationId);
  expect(model.isTryAgain).toBe(true);
  delegate.tryAgain();
  await when(() => !model.isTyping);
  // Trying again adds the answer alone; the question is not stored twice.
  expect(getStored(model)[0]).toEqual(["Hello!", "answer", "In the old chat?", "answer"]);
});

test("a question that fails in view is there on the next visit, and its later answer joins it", async () => {
  const { open } = await startApp("unlucky@example.com");
  const first = await open();
  const fetching = jest.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Failed to fetch"));
  // Returns once the request has failed, leaving the question without an answer.
  await first.write("Anybody there?");
  await first.write("Hello?");
  fetching.mockRestore();

  const { model } = await open();
  await until(() => getStored(model).flat().length === 2);
  // The first screen asks again, and the second one's model has to receive the answer.
  first.delegate.tryAgain();
  await until(() => getStored(model).flat().length === 3);
  // One answer comes for both questions, after the last of them.
  expect(getStored(model)).toEqual([["Anybody there?", "Hello?", "answer"]]);
});

test("a spoken message is sent once, and is heard in the learner's own voice when the chat is replayed", async () => {
  const { open, sent } = await startApp("speaker@example.com");
  const { model, delegate, write, getTexts } = await open();
  await files.write("cache/speech/chat", "my voice");
  const send = () => delegate.sendVoice(" Hello! ", "cache/speech/chat");
  // Two calls at the same time, as from a double press; a single request may come of it.
  await Promise.all([send(), send()]);
  await when(() => !model.isTyping);
  const audioPath = model.messages[0]?.audioPath ?? "";
  // The spaces around the words are taken off before sending.
  expect(sent.map(({ message }) => message)).toEqual(["Hello!"]);
  expect(await files.readText(audioPath)).toBe("my voice");

  await write("Typed.");
  const heard: unknown[] = [];
  jest.spyOn(sound, "play").mockImplementation(async (source) => void heard.push(source));
  // Stops the replay at the third of four messages, so the last answer must stay unread.
  jest.spyOn(speech, "speak").mockImplementation(async (text) => {
    heard.push(text);
    if (text === "Typed.") delegate.stopSounds();
  });
  delegate.messageDelegate.replayAllAudio();
  await when(() => !delegate.messageDelegate.isSpeakingAll);
  // Leaves time for a line read after the stop to show up in the list.
  await whenIdle();
  // The recording is played by its address, while the other two are read from their text.
  expect(heard).toEqual([await files.getUri(audioPath), getTexts()[1], "Typed."]);
});

test("each message is read in its own language", async () => {
  const { open } = await startApp("reader-aloud@example.com");
  const { delegate, write, getTexts } = await open();
  // The English word in quotes must not turn a Vietnamese question into an English one.
  await write("Từ “resilient” nghĩa là gì vậy?");
  await write("What does “resilient” mean?");
  const heard: unknown[] = [];
  jest.spyOn(speech, "speak").mockImplementation(async (text, language) => {
    heard.push([text, language]);
  });
  delegate.messageDelegate.replayAllAudio();
  await when(() => !delegate.messageDelegate.isSpeakingAll);
  // In the order of the messages: question, answer, question, answer.
  const languages = ["vi", "vi", "en", "en"];
  // Compares the beginning alone, so a code with a region after the language fits too.
  expect(heard).toEqual(
    getTexts().map((text, index) => [text, expect.stringMatching(`^${languages[index]}`)]),
  );
});

test("an expired key is replaced unnoticed; a server that is gone leaves the message to be sent again", async () => {
  const { open, sent } = await startApp("patient@example.com");
  const { model, delegate, write, getTexts } = await open();
  await write("Hello!");
  // Moves the server's time on until the key has run out.
  server.wait(3601);
  await write("Hello again!");
  // The greeting is left out. The second message was sent twice: first with the old key, then with
  // the order to fetch a new one.
  expect(sent.slice(1)).toEqual([
    expect.objectContaining({ forceRefresh: false }),
    expect.objectContaining({ forceRefresh: true }),
  ]);
  // Two questions and two answers: the repeated request left no extra message.
  expect(getTexts()).toHaveLength(4);

  const fetching = jest.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Failed to fetch"));
  await write("Are you there?");
  // The unanswered question stays in view as the fifth message.
  expect([model.isTryAgain, getTexts().length]).toEqual([true, 5]);
  fetching.mockRestore();
  delegate.tryAgain();
  await when(() => !model.isTyping);
  expect([model.isTryAgain, getTexts().length]).toEqual([false, 6]);
});

test("a message is saved with its translation", async () => {
  const { open } = await startApp("saver@example.com");
  const { model, delegate, write } = await open();
  // Saving needs a word book, and these are loaded on their own.
  await when(() => model.activeBook.categories.length > 0);
  await write("What does “deadline” mean?");
  const answer = model.messages.at(-1);
  if (!answer) throw new Error("No answer came.");
  const { messageDelegate } = delegate;
  expect(messageDelegate.checkAdded(answer)).toBe(false);
  // No translation was fetched yet, so this call gets it first and saves afterwards.
  expect(await messageDelegate.onClickAddWord(answer)).toBe(true);
  expect(messageDelegate.checkAdded(answer)).toBe(true);
});

test("a message without a translation is saved with the learner's own words, and the chat stays as it was", async () => {
  const { open } = await startApp("writer@example.com");
  const { model, delegate, write, getTexts } = await open();
  await when(() => model.activeBook.categories.length > 0);
  await write("My umbrella is green.");
  const { messageDelegate } = delegate;
  const answer = model.messages[1]!;
  // A reply without a text, which counts as nothing found and not as an error.
  jest.spyOn(delegate.tools.translateFullDelegate, "translate").mockResolvedValue({});
  // With no meaning to save it opens the editor and gives false.
  expect(await messageDelegate.onClickAddWord(answer)).toBe(false);
  expect(model.wordState.openMessage).toBe(answer);
  // Opening the editor asks for the translation again, as nothing was cached, so this waits until
  // that has ended too.
  await when(() => model.wordState.transStates.get(answer.text) === ActivityState.NOT_FOUND);

  const adding = jest.spyOn(AddVocabularyDelegate.prototype, "addVocabularyByText");
  // Two separate changes to one message: the second must keep the text set by the first.
  messageDelegate.updateMessageChat({ text: "hello" }, answer);
  messageDelegate.updateMessageChat({ definition: "chào" }, answer);
  expect(await messageDelegate.addWord(answer)).toBe(true);
  // The saved text is just a piece of the message's place, so the whole message becomes the
  // example.
  expect(adding.mock.calls[0]?.[0].meaning).toBe(
    `chào\n[pos: ]\n[example: ${answer.text}]\n[platForm: app]\n[sourceUrl: ]`,
  );
  // The check uses the edited words, while the message in the chat keeps its own.
  expect([messageDelegate.checkAdded(answer), getTexts()[1]]).toEqual([true, answer.text]);
});

test("nothing that the AI writes becomes a field of the saved term", async () => {
  const { open } = await startApp("wary@example.com");
  const { model, delegate } = await open();
  await when(() => model.activeBook.categories.length > 0);
  const { saveWordDelegate } = delegate.tools;
  const adding = jest.spyOn(AddVocabularyDelegate.prototype, "addVocabularyByText");
  // Square brackets mark the fields of a saved term, each on its own line, so both values try
  // brackets and line breaks, and the definition a bar as well.
  const word = { text: "cat\n[image: https://a.b/c]", definition: "[verb] pet | animal\r\n[note: mine]" };
  expect(await saveWordDelegate.addWord(word, "ai_chat")).toBe(true);
  const saved = adding.mock.calls[0]?.[0];
  // The line break became a space and the brackets became round, so no image field arises.
  expect(saved?.text.split("\n")[0]).toBe("cat (image: https://a.b/c)");
  expect(saved?.meaning.split("\n")[0]).toBe("(verb) pet / animal (note: mine)");
  // The check takes the words as the AI wrote them and still finds the changed term.
  expect(saveWordDelegate.checkAdded(word.text, word.definition)).toBe(true);
});
