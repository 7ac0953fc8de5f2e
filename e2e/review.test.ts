/*
 * Plays reviews from the Practice tab and watches the number of due words there, which shows
 * whether answers were kept.
 */
import { expectAccessible } from "./expectAccessible";
import { PracticePage } from "./pages/PracticePage";
import { ReviewPage } from "./pages/ReviewPage";
import { expect, test } from "./test";

test("a learner leaves in the middle of a review, loses no answer, and finishes the next one", async ({
  page,
  signIn,
}) => {
  const practice = new PracticePage(page);
  const review = new ReviewPage(page);
  await signIn();
  await practice.open();
  await expect(practice.wordBook).toContainText("11 due");
  await review.start();
  await review.grade(1, "Superb");
  await review.grade(2, "Good");
  await review.leave();
  // Two graded cards take the count from 11 to 9, though the review was left unfinished.
  await expect(practice.wordBook).toContainText("9 due");

  // The reload empties the page's memory, so the count has to come from what was stored.
  await page.reload();
  await practice.open();
  await expect(practice.wordBook).toContainText("9 due");
  await review.start();
  for (let card = 1; card <= 10; card++) await review.grade(card, "Good");
  await expect(review.result).toContainText("10 words reviewed");
  await expectAccessible(page);
});

test("closing a game leads straight back to Practice, also when it was opened before", async ({
  page,
  signIn,
}) => {
  const practice = new PracticePage(page);
  const review = new ReviewPage(page);
  await signIn();
  await practice.open();
  for (const _time of ["first", "second"]) {
    await review.start();
    // The game must be on the screen before it is left, or the round would prove nothing.
    await expect(page.getByTestId("SHOW_ANSWER_BTN")).toBeVisible();
    await review.leave();
    await expect(practice.wordBook).toBeVisible();
  }
});
