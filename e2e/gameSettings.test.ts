/*
 * Changes the settings of the games and checks them in practice: a hidden game leaves the list, a
 * review has the five cards asked for, and a grade can be corrected afterwards.
 */
import { expectAccessible } from "./expectAccessible";
import { GameSettingsPage } from "./pages/GameSettingsPage";
import { PracticePage } from "./pages/PracticePage";
import { ReviewPage } from "./pages/ReviewPage";
import { expect, test } from "./test";

test("a learner hides a game, asks for short reviews, and corrects a grade afterwards", async ({
  page,
  signIn,
}) => {
  const practice = new PracticePage(page);
  const settings = new GameSettingsPage(page);
  const review = new ReviewPage(page);
  await signIn();
  await practice.open();
  await settings.open();
  await settings.hideGame("MATCH_BTN");
  // An empty list would lack "Matching" as well, so a game that stays is looked for first.
  await expect(settings.games).toContainText("Multiple choice");
  await expectAccessible(page);
  await expect(settings.games).not.toContainText("Matching");

  await settings.openFlashcards();
  await settings.chooseLessonSize(5);
  await review.press("START_BTN");
  for (let card = 1; card <= 5; card++) await review.grade(card, "Good", 5);
  await review.press("VIEW_ALL_FEEDBACK_BTN");
  const first = settings.grades.first();
  await expect(first).toHaveText("Good");
  await first.click();
  await review.press("SELECT_FEEDBACK_BTN_BY_FEEDBACK_Poor");
  await review.press("SAVE_BTN");
  await review.press("COMPARE_GRADES_BTN");
  // Looked up anew after the comparison was opened, where the first grade must be the corrected
  // one.
  await expect(settings.grades.first()).toHaveText("Poor");
  await expectAccessible(page);
});
