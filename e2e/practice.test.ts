import { PracticePage } from "./pages/PracticePage";
import { expect, test } from "./test";

test("a learner finds their words, takes up a second language and gives it up again", async ({
  page,
  signIn,
}) => {
  const practice = new PracticePage(page);
  await signIn();
  await practice.open();
  await expect(practice.wordBook).toContainText("words to review");
  await expect(practice.wordBooks).toContainText("In the kitchen");

  await practice.addLanguage("French");
  await expect(practice.wordBook).toContainText("No words to practise yet");

  await practice.deleteLanguage("French");
  await practice.goBack();
  await expect(practice.wordBook).toContainText("words to review");
});
