/*
 * Plays two short lessons in a row, the first ending in the consent form and the second in an ad
 * with a gift. The choice made in the form is checked in the request that fetches the ad.
 */
import { AdPage } from "./pages/AdPage";
import { PracticePage } from "./pages/PracticePage";
import { ReviewPage } from "./pages/ReviewPage";
import { expect, test } from "./test";

test("a learner is asked for consent after one lesson, and after the next sees an ad and gets a gift", async ({
  page,
  signIn,
}) => {
  const ads = new AdPage(page);
  const review = new ReviewPage(page);
  const practice = new PracticePage(page);
  const finishLesson = async (cards: number) => {
    for (let card = 1; card <= cards; card++) await review.grade(card, "Good", cards);
    await review.press("QUIT_BTN");
    await review.passGoalCheck();
  };
  // Comes before the sign-in, so the app starts with ads already due.
  await ads.makeDueAfterEveryLesson();
  await signIn();
  await practice.open();
  await review.start();
  await finishLesson(10);
  await expect(ads.consentForm).toBeVisible();
  await ads.press("NON_PERSONALIZED_ADS_BTN");
  await expect(review.result).toHaveCount(0);

  // Listens before the lesson starts, since the request may go out at once; awaiting it here would
  // block the very step that causes it.
  const asked = page.waitForRequest("**/outside/ads?*");
  await review.start();
  expect((await asked).url()).toContain("requestNonPersonalizedAdsOnly=true");
  await finishLesson(5);
  await expect(ads.ad).toContainText("A course in Tovi.");
  await ads.press("CLOSE_INTERSTITIAL_AD_BTN");
  await expect(ads.gift).toContainText("5");
  await ads.press("CLAIM_BTN");
  await expect(practice.wordBook).toBeVisible();
});
