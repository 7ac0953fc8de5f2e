/*
 * Takes one word through adding, opening, a look at its history and renaming. Each step needs the
 * one before: the word must be in the book to be opened, and it stays open for the later steps.
 */
import { expectAccessible } from "./expectAccessible";
import { PracticePage } from "./pages/PracticePage";
import { TermPage } from "./pages/TermPage";
import { expect, test } from "./test";

test("a word is added with a meaning from the dictionary, read and put right", async ({ page, signIn }) => {
  const terms = new TermPage(page);
  await signIn();
  await new PracticePage(page).open();
  await terms.openBook("How we feel");

  await terms.addFromDictionary("drizzle");
  await terms.open("drizzle");
  // The test types in no meaning, so this one must come from the dictionary.
  await expect(terms.detail).toContainText("mưa phùn");
  await expectAccessible(page);

  await terms.press("HISTORY_BTN");
  await expect(page.getByRole("rowheader", { name: "Writing" })).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press("Escape");

  await terms.rename("a light drizzle");
  await expect(terms.detail.getByRole("heading")).toHaveText("a light drizzle");
});
