import { LookupPage } from "./pages/LookupPage";
import { TextReaderPage } from "./pages/TextReaderPage";
import { expect, test } from "./test";

const TEXT = `A cold morning. We drink water by the river. ${"Nobody speaks. ".repeat(400)}Then a boat comes.`;

test("a learner reads a text of their own, looks a word up, finds another, and opens the text again", async ({
  page,
  signIn,
}) => {
  const reader = new TextReaderPage(page);
  const lookup = new LookupPage(page);
  await signIn();

  await reader.write(TEXT);
  await reader.tap("water");
  await expect(lookup.meaning).toHaveText("nước");
  await reader.press("NEXT_WORD");
  await expect(reader.marked).toHaveText("by");
  await lookup.press("CLOSE_LOOKUP_BTN");

  await reader.search("boat");
  await expect(reader.marked).toHaveText("boat");
  await reader.press("BACK_BTN");
  await reader.press("SAVE_TEXT_BTN");
  await reader.goBack();

  await reader.openSaved("A cold morning. We d");
  await expect(reader.position).toContainText("Page 1 of");
});
