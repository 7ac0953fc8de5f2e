/*
 * One journey goes from a translated sentence to a word's card, and from there to the dictionary.
 * The layers open on top of one another, and the sentence has to be translated before one of its
 * words can be tapped.
 */
import { expectAccessible } from "./expectAccessible";
import { LookupPage } from "./pages/LookupPage";
import { expect, test } from "./test";

test("a learner translates a sentence, taps a word of it, saves it and finds its family", async ({
  page,
  signIn,
}) => {
  const lookup = new LookupPage(page);
  await signIn();

  await lookup.translate("I want some water.");
  await expect(page.getByTestId("TRANSLATED_PASSAGE")).toContainText("uống nước");
  await expectAccessible(page);

  await lookup.tap("water");
  await expect(lookup.meaning).toHaveText("nước");
  await lookup.press("ADD_WORD_BTN");
  await expect(lookup.card.getByTestId("ADD_WORD_BTN")).toContainText("Added");

  await lookup.press("OPEN_DICTIONARY_BTN");
  await lookup.press("DICTIONARY_TAB_family");
  await expect(page.getByTestId("WORD_FAMILY_TREE")).toContainText("watery");
  await expectAccessible(page);
  // Each Escape closes one layer: first the dictionary, then the card beneath it.
  await page.keyboard.press("Escape");
  await expect(page.getByTestId("WORD_FAMILY_TREE")).toBeHidden();
  await page.keyboard.press("Escape");
  await expect(lookup.card).toBeHidden();
});
