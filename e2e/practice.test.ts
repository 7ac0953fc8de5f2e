import { PracticePage } from "./pages/PracticePage";
import { SignInPage } from "./pages/SignInPage";
import { expect, test } from "./test";

test("a learner finds their words, takes up a second language and gives it up again", async ({ page }) => {
  const signIn = new SignInPage(page);
  const practice = new PracticePage(page);
  await signIn.open();
  await signIn.signIn("linh@example.com", "learn-more");
  await practice.open();
  await expect(practice.wordBook).toContainText("words to review");
  await expect(practice.wordBooks).toContainText("In the kitchen");

  await practice.addLanguage("French");
  await expect(practice.wordBook).toContainText("Save words from");

  await practice.deleteLanguage("French");
  await practice.leaveLanguages();
  await expect(practice.wordBook).toContainText("words to review");
});
