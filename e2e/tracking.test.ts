/*
 * Follows the coins and daily goals of the sample learner, as whom `signIn` enters by default. The
 * first test adds up the balance over a reward and the daily check-in, the second plays a whole
 * game to reach the goal, and the third goes from an open goal to the screen that serves it. The
 * expected figures depend on what the sample account holds.
 */
import { expectAccessible } from "./expectAccessible";
import { GamePage } from "./pages/GamePage";
import { MaterialPage } from "./pages/MaterialPage";
import { PracticePage } from "./pages/PracticePage";
import { TrackingPage } from "./pages/TrackingPage";
import { expect, test } from "./test";

test("a learner is rewarded for all new levels, and takes the coins of the day", async ({ page, signIn }) => {
  const tracking = new TrackingPage(page);
  await signIn();
  await tracking.open();
  await expect(tracking.gift).toContainText("+40");
  await expectAccessible(page);
  await tracking.takeGift();

  await tracking.openCheckIn();
  // The balance equals the gift of 40 just taken. The check-in adds 5, which gives the 45 expected
  // at the end.
  await expect(tracking.balance).toHaveText("40");
  await expectAccessible(page);
  await tracking.checkInButton.click();
  await expect(tracking.coinGuide).toContainText("+ 5");
  await expectAccessible(page);
  await tracking.press("CLOSE_BTN");
  await expect(tracking.checkInButton).toHaveText("See you tomorrow!");
  await expect(tracking.balance).toHaveText("45");
});

test("a learner plays until the daily goal is reached, and takes its coins", async ({ page, signIn }) => {
  const [game, tracking] = [new GamePage(page), new TrackingPage(page)];
  await tracking.learnOnAnotherPhone(1200);
  await signIn();
  await new PracticePage(page).open();
  await game.openMultipleChoice("At work");
  await game.start();
  // Waiting for the counter keeps answers and questions in step: the third answer is given only
  // once `3 / 10` is visible.
  for (let question = 1; question <= 10; question++) {
    await expect(page.getByText(`${question} / 10`)).toBeVisible();
    await game.answer(true);
  }
  await expect(game.result).toBeVisible();
  await game.press("QUIT_BTN");

  await expect(page.getByText("Goal reached. Well done, Linh!")).toBeVisible();
  await expect(tracking.streakPage).toContainText("7 days in a row");
  await expect(tracking.streakPage).toContainText("+10 coins");
  await expectAccessible(page);
  await tracking.press("CONTINUE_BTN");
  await expect(tracking.streakPage).toBeHidden();
  await expect(tracking.gift).toBeHidden();
});

test("what is missing for the goal is one touch away, also for who was reading", async ({ page, signIn }) => {
  const [material, tracking] = [new MaterialPage(page), new TrackingPage(page)];
  // Icons of websites get an empty reply, so that none is loaded from outside and no failed load
  // ends up among the browser errors that fail a test.
  await page.route(/^https:.*favicon/, (route) => route.fulfill({ status: 204 }));
  await signIn();
  await material.open();
  // Leaves the reading tab open, so that the goal for videos has to switch to the highlights
  // instead of showing the tab used last.
  await material.press("READ_TAB");
  await tracking.open();
  await tracking.takeGift();
  await tracking.press("GOAL_numVideos");
  await expect(page.getByTestId("HIGHLIGHT_LIST")).toBeVisible();
  await tracking.open();
  await tracking.press("GOAL_numGames");
  await expect(page.getByTestId("LEARN_SCREEN")).toBeVisible();
});
