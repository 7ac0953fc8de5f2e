/*
 * Chats with the AI by typing and by voice, and checks that chats are found again in the history.
 * Two tests step in between the app and the completions endpoint: one holds a request back until
 * the chat has been left, the other answers by itself with long numbered texts. The voice test
 * replaces the microphone before signing in, so that spoken sentences can be given as text.
 */
import type { Route } from "@playwright/test";
import { expectAccessible } from "./expectAccessible";
import { AiPage } from "./pages/AiPage";
import { LookupPage } from "./pages/LookupPage";
import { Microphone } from "./pages/Microphone";
import { expect, test } from "./test";

test("a learner chats with the AI, has a word of its answer explained, and finds the chat again", async ({
  page,
  signIn,
}) => {
  const ai = new AiPage(page);
  const lookup = new LookupPage(page);
  await signIn();

  await ai.openChat();
  await ai.write("What does “clock” mean?");
  await expect(ai.messages.last()).toContainText("(noun)");
  await expectAccessible(page);
  await ai.press("TRANSLATE_MESSAGE_BTN");
  await expect(ai.messages.last()).toContainText("đồng hồ");

  await lookup.tap("clock");
  await expect(lookup.meaning).toBeVisible();
  await expectAccessible(page);
  await lookup.press("AI_EXPLAIN_BTN");
  await expect(ai.explanation).toContainText("(noun)");
  await expectAccessible(page);
  await ai.goBack();

  await ai.press("NEW_CHAT_BTN");
  await expect(ai.messages).toHaveCount(0);
  await ai.press("CHAT_HISTORY_BTN");
  await ai.history.click();
  // One question and one answer: neither the translation nor the explanation of a word has added a
  // message to the chat.
  await expect(ai.messages).toHaveCount(2);
});

test("an answer that comes after the chat was left is found in the history, with its question", async ({
  page,
  signIn,
}) => {
  const ai = new AiPage(page);
  await signIn();
  await ai.openChat();
  // The route's handler is the promise's own `resolve`, so the request is neither answered nor
  // passed on until `continue` is called below. It must be in place before the question is
  // written. A second request would hang, because the promise takes just the first.
  const held = new Promise<Route>((resolve) => void page.route("**/v1/chat/completions", resolve));
  await ai.write("What does “clock” mean?");
  const question = await held;
  await ai.goBack();
  await expect(ai.messages).toHaveCount(0);
  await question.continue();

  await ai.press("CHAT_BTN");
  await ai.press("CHAT_HISTORY_BTN");
  await ai.history.click();
  // The texts must be found in this order, the question before its answer.
  await expect(ai.messages).toContainText(["What does", "(noun)"]);
});

test("a long chat shows its newest answer, also when it is opened again", async ({ page, signIn }) => {
  const ai = new AiPage(page);
  await signIn();
  await ai.openChat();
  await page.route("**/v1/chat/completions", (route) => {
    // The quote in the pattern ties the number to the end of a JSON string: `Question 3"` gives 3,
    // while a question with more text behind it is passed over.
    const [, last] = /Question (\d+)"/.exec(route.request().postData() ?? "") ?? [];
    // Twenty lines come before the number, so "Answer 3" stands at the very end of a long message.
    const content = `${"She goes home.\n".repeat(20)}Answer ${last}`;
    // An event stream with the whole answer in a single piece, followed by the mark that ends it.
    const body = `data: ${JSON.stringify({ choices: [{ delta: { content } }] })}\n\ndata: [DONE]\n\n`;
    return route.fulfill({ contentType: "text/event-stream", body });
  });
  const last = 8;
  for (let question = 1; question <= last; question++) {
    await ai.write(`Question ${question}`);
    await expect(ai.messages.last()).toContainText(`Answer ${question}`);
    await expect(ai.messages.last()).toBeInViewport();
  }
  await ai.press("NEW_CHAT_BTN");
  await ai.press("CHAT_HISTORY_BTN");
  await ai.history.click();
  await expect(ai.messages.last()).toContainText(`Answer ${last}`);
  await expect(ai.messages.last()).toBeInViewport();
});

test("a learner mends what was understood, sends it, and finds the saved chat among the recordings", async ({
  page,
  signIn,
}) => {
  const ai = new AiPage(page);
  const microphone = new Microphone(page);
  await microphone.plugIn();
  await signIn();
  await ai.openChat();
  await ai.press("CHAT_VOICE_BTN");
  // Allows for the seconds that pass before the look: 5:00 fits as well as 4:59.
  await expect(page.getByRole("timer")).toHaveText(/^[45]:\d\d$/);
  await microphone.speak("I am lost.");
  // Going back instead of sending leaves the spoken words in the input of the chat. They are
  // cleared below, so that the second recording starts from an empty one.
  await page.goBack();
  await expect(page.getByTestId("CHAT_INPUT")).toHaveValue("I am lost.");
  await page.getByTestId("CHAT_INPUT").fill("");

  await ai.press("CHAT_VOICE_BTN");
  await microphone.speak("I am last");
  const understood = page.getByTestId("SPOKEN_TEXT_INPUT");
  await understood.fill("");
  await understood.fill("What does “lost” mean?");
  await ai.press("SEND_VOICE_BTN");
  await expect(ai.messages).toContainText(["What does", "Example:"]);

  await ai.press("SAVE_BTN");
  await page.getByTestId("NEW_CREATE_INPUT").fill("Lost");
  await ai.press("SAVE_AUDIO_BOOK_BTN");
  await page.getByText("Check it out").click();
  await expect(page.getByTestId("LIBRARY_ENTRY_LIST")).toContainText("Lost");
  await expectAccessible(page);
});
