/*
 * Walks one signed-in learner through the word library: a search by meaning, a word book found
 * among the topics, one word added singly and then all, and last the word bank, where the result
 * must show.
 */
import { expectAccessible } from "./expectAccessible";
import { PracticePage } from "./pages/PracticePage";
import { WordBankPage } from "./pages/WordBankPage";
import { WordLibraryPage } from "./pages/WordLibraryPage";
import { expect, test } from "./test";

test("a learner finds a word by its meaning, and takes a whole word book", async ({ page, signIn }) => {
  const library = new WordLibraryPage(page);
  await signIn();
  await new PracticePage(page).open();
  await library.open();

  await library.search("con vit");
  await expect(library.words).toContainText("duck");
  await expectAccessible(page);
  await library.search("animals");
  await library.showTopics();
  await library.openSet("Animals around us");
  await library.answerTutorial("close");
  await library.addWord("duck");
  await expectAccessible(page);
  await library.addAll();
  await expect(library.set).toContainText("All added");

  // The way there stands for a few seconds only.
  await library.view();
  // "butterfly" was never picked singly, so it stands for the words that `addAll` took.
  await expect(new WordBankPage(page).words).toContainText("butterfly");
});
