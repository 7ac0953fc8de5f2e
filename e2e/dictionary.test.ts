/*
 * Looks words up in the dictionary and saves, removes and restores their meanings. The words are
 * chosen for their source: "bread" has a translation and a picture, "noob" is read as slang, and
 * "qwzzx" has no entry, which lets the learner write meanings. The first test also compares what
 * the app uploads with what the screen shows.
 */
import { expectAccessible } from "./expectAccessible";
import { DictionaryPage } from "./pages/DictionaryPage";
import { LookupPage } from "./pages/LookupPage";
import { expect, test } from "./test";

test.beforeEach(async ({ page, signIn }) => {
  // The Read tab shows the icons of sites that the test cannot reach.
  await page.route(/^https:.*favicon/, (route) => route.fulfill({ status: 204 }));
  await signIn();
  await new DictionaryPage(page).open();
});

test("a meaning is saved with its word class and picture, removed, and brought back", async ({ page }) => {
  const dictionary = new DictionaryPage(page);
  // Gives back a promise that is already listening, so it has to be called before the click that
  // uploads and awaited after it. The text sets apart uploads that go to the same address.
  const waitForUpload = (text: string) =>
    page.waitForRequest(
      (request) => /upload-vocabulary/.test(request.url()) && !!request.postData()?.includes(text),
    );
  await dictionary.search("bread");
  await expect(page.getByTestId("WORD_HEADER").locator("img")).toBeVisible();
  await expectAccessible(page);

  const saved = waitForUpload("bánh mì");
  await dictionary.addButton("bánh mì").click();
  const upload = (await saved).postData();
  // Turned into JSON like the request body, where line breaks are written as `\n`. The quotes
  // around it make the note match as a whole, from the translation to the word class; the picture
  // is looked for separately.
  expect(upload).toContain(
    JSON.stringify(
      "bánh mì\n[platForm: app]\n[example: Buy some bread and butter.]\n[note: what a baker makes from flour and water]\n[pos: noun]",
    ),
  );
  expect(upload).toContain("[image: ");

  // The word goes with its last meaning.
  const removed = waitForUpload('"vocabularyStatus":"DELETED"');
  await dictionary.removeButton("bánh mì").click();
  await expect(dictionary.addButton("bánh mì")).toBeVisible();
  await removed;
  await dictionary.addButton("bánh mì").click();
  await expect(dictionary.removeButton("bánh mì")).toBeVisible();
});

test("words that no dictionary has are read as slang, or get the learner's own meanings", async ({
  page,
}) => {
  const dictionary = new DictionaryPage(page);
  await dictionary.search("noob");
  await expect(dictionary.addButton("somebody who is new to a game and plays like it")).toBeVisible();
  await expectAccessible(page);

  await dictionary.search("qwzzx");
  await expect(page.getByText("This word isn't in the dictionary.")).toBeVisible();
  await dictionary.writeMeaning("a noise");
  // The bracket is dropped and the bar becomes a slash, so this is shown as "our cat / dog".
  // Brackets enclose the fields of a saved note, as in `[pos: noun]`.
  await dictionary.writeMeaning("our [cat | dog");
  await dictionary.removeButton("our cat / dog").click();
  await expect(dictionary.removeButton("our cat / dog")).toBeHidden();
  await expect(dictionary.removeButton("a noise")).toBeVisible();
  // The action in the snack bar takes the removal back.
  await dictionary.press("SNACK_BAR_ACTION");
  await expect(dictionary.removeButton("our cat / dog")).toBeVisible();
});

test("a word of a definition is searched on the screen itself, with the choice of meanings kept", async ({
  page,
}) => {
  const dictionary = new DictionaryPage(page);
  await dictionary.search("river");
  // Turns the translations off. The search for "water" below must leave the switch as it is.
  await page.getByRole("switch").click();
  await expect(dictionary.meanings).not.toContainText("Translations");

  await new LookupPage(page).tap("water");
  await dictionary.press("OPEN_DICTIONARY_BTN");
  await expect(dictionary.input).toHaveValue("water");
  await expect(page.getByTestId("LOOKUP_CARD")).toBeHidden();
  await expect(page.getByRole("switch")).not.toBeChecked();

  await dictionary.press("CLEAR_BTN");
  await expect(dictionary.meanings).toBeHidden();
});
