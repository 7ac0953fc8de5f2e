/*
 * Moves fifteen words into a book made for them, then deletes one there and takes it back. The
 * order counts: the book must exist before words can go into it, and the search at the end needs
 * the restored word.
 */
import { expectAccessible } from "./expectAccessible";
import { PracticePage } from "./pages/PracticePage";
import { WordBankPage } from "./pages/WordBankPage";
import { expect, test } from "./test";

test("a learner files words under a new word book, and gets back one deleted by mistake", async ({
  page,
  signIn,
}) => {
  const bank = new WordBankPage(page);
  await signIn();
  await new PracticePage(page).open();
  await bank.open();

  await bank.addBook("Office");
  await expect(bank.books).toContainText("Office");
  await bank.moveWords("At work", "Office");
  await expect(bank.message).toContainText("Words moved: 15");
  await expectAccessible(page);

  await bank.openBook("Office");
  await bank.deleteWord("schedule");
  await expect(bank.words).not.toContainText("schedule");
  await bank.undo();
  await expect(bank.words).toContainText("schedule");
  // This is the beginning of a Vietnamese meaning and doesn't occur in "schedule", so the search
  // must look at meanings too and accept a part of one.
  await bank.find("lịch tr");
  await expect(bank.words).not.toContainText("deadline");
  await expect(bank.words).toContainText("schedule");
});
