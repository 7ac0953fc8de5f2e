import { TrackingPage } from "./pages/TrackingPage";
import { expect, test } from "./test";

test("a learner is rewarded for a new level, and takes the coins of the day", async ({ page, signIn }) => {
  const tracking = new TrackingPage(page);
  await signIn();
  await tracking.open();
  await expect(tracking.gift).toContainText("+20");
  await tracking.takeGift();

  await tracking.openCheckIn();
  await expect(tracking.balance).toHaveText("20");
  await tracking.checkInButton.click();
  await expect(tracking.checkInButton).toHaveText("See you tomorrow!");
  await expect(tracking.balance).toHaveText("25");
});
