import type { Route } from "@playwright/test";
import { AiPage } from "./pages/AiPage";
import { LookupPage } from "./pages/LookupPage";
import { expect, test } from "./test";

test("a learner chats with the AI, has a word of its answer explained, and finds the chat again", async ({
  page,
  signIn,
}) => {
  const ai = new AiPage(page);
  const lookup = new LookupPage(page);
  await signIn();

  await ai.openChat();
  await ai.write("I am lost. Show me the way to the station.");
  await expect(ai.messages.last()).toContainText("turn left at the bank");
  await ai.press("TRANSLATE_MESSAGE_BTN");
  await expect(ai.messages.last()).toContainText("Không có vấn đề");

  await lookup.tap("clock");
  await expect(lookup.meaning).toBeVisible();
  await lookup.press("AI_EXPLAIN_BTN");
  await expect(ai.explanation).toContainText("“clock” (noun)");
  await ai.goBack();

  await ai.press("NEW_CHAT_BTN");
  await expect(ai.messages).toHaveCount(0);
  await ai.press("CHAT_HISTORY_BTN");
  await ai.history.click();
  await expect(ai.messages).toHaveCount(2);
});

test("an answer that comes after the chat was left is found in the history, with its question", async ({
  page,
  signIn,
}) => {
  const ai = new AiPage(page);
  await signIn();
  await ai.openChat();
  const held = new Promise<Route>((resolve) => void page.route("**/v1/chat/completions", resolve));
  await ai.write("I am lost. Show me the way to the station.");
  const question = await held;
  await ai.goBack();
  await expect(ai.messages).toHaveCount(0);
  await question.continue();

  await ai.press("CHAT_BTN");
  await ai.press("CHAT_HISTORY_BTN");
  await ai.history.click();
  await expect(ai.messages).toContainText(["I am lost.", "turn left at the bank"]);
});
