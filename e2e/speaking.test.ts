/*
 * Says two things into one speaking game: an utterance that doesn't fit scores 0%, and after a
 * retry the right words score 100%. The right words are read from the page, so the test holds
 * whichever word the game asks for. The last checks show that the game went on to the second
 * question with three lives left.
 */
import { expectAccessible } from "./expectAccessible";
import { GamePage } from "./pages/GamePage";
import { Microphone } from "./pages/Microphone";
import { PracticePage } from "./pages/PracticePage";
import { expect, test } from "./test";

test("a learner says a word, once badly and once well, and the better try counts", async ({
  page,
  signIn,
}) => {
  const microphone = new Microphone(page);
  const game = new GamePage(page);
  await microphone.plugIn();
  await signIn();
  await new PracticePage(page).open();
  await game.openFromList("SPEAK_BTN");
  await game.start();

  const score = page.getByTestId("SPEAK_SCORE");
  await microphone.say("xyz");
  await expect(score).toHaveText("0%");
  await expectAccessible(page);
  await game.press("TRY_AGAIN_BTN");
  await microphone.say((await page.getByTestId("SPOKEN_WORDS").getAttribute("aria-label"))!);
  await expect(score).toHaveText("100%");
  await game.press("NEXT_BTN");
  await expect(page.getByText("2 / 10")).toBeVisible();
  await expect(page.getByLabel("3 lives left")).toBeVisible();
});
