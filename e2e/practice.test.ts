/*
 * Checks the Practice tab when its words change with the language, and when the server fails to
 * deliver them. The second journey steers the download itself: first it is refused, then held
 * back, then let through.
 */
import { expectAccessible } from "./expectAccessible";
import { PracticePage } from "./pages/PracticePage";
import { WordBankPage } from "./pages/WordBankPage";
import { expect, test } from "./test";

test("a learner finds their words, takes up a second language and gives it up again", async ({
  page,
  signIn,
}) => {
  const practice = new PracticePage(page);
  await signIn();
  await practice.open();
  await expect(practice.wordBook).toContainText("words to practise");
  await expectAccessible(page);
  await expect(practice.wordBooks).toContainText("In the kitchen");

  await practice.addLanguage("French");
  await expect(practice.wordBook).toContainText("No words to practise yet");

  await practice.deleteLanguage("French");
  await practice.goBack();
  await expect(practice.wordBook).toContainText("words to practise");
});

test.describe("on a new device", () => {
  // The refused downloads leave errors behind, which would otherwise count against the journey.
  test.use({ expectedErrors: [/status of 503|^Downloading /] });

  test("a learner whose words do not arrive is told so, and sees them come in the end", async ({
    page,
    signIn,
  }) => {
    const practice = new PracticePage(page);
    const bank = new WordBankPage(page);
    const download = /download-vocabulary/;
    await page.route(download, (route) => route.fulfill({ status: 503 }));
    await signIn();
    await practice.open();
    await expect(practice.notFetched).toBeVisible();

    // The test keeps this promise open for as long as the server shall seem slow.
    const slowServer = Promise.withResolvers<void>();
    const asked = page.waitForRequest(download);
    // The route added last is asked first, so this one takes over from the 503.
    await page.route(download, (route) => slowServer.promise.then(() => route.continue()));
    // Nothing is pressed in between: the app has to ask again by itself.
    await asked;
    await bank.open();
    await expect(bank.books).toContainText("Syncing");
    await expect(bank.books).toContainText("Your words are on their way");
    // From here the held request goes on to the real server.
    slowServer.resolve();
    await expect(bank.books).toContainText("In the kitchen");
  });
});
