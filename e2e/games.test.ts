/*
 * Three journeys take a signed-in learner through the practice games. Each signs in, opens the
 * practice page and then drives the games through one GamePage. Within a journey the games follow
 * one another in the same session, so each is left before the next is chosen. The expected
 * counters, lives and percentages follow from the exact answers given before them.
 */
import { expectAccessible } from "./expectAccessible";
import { GamePage } from "./pages/GamePage";
import { PracticePage } from "./pages/PracticePage";
import { expect, test } from "./test";

test("a learner tries the games one after another, with pauses, mistakes and a word they can't write", async ({
  page,
  signIn,
}) => {
  const game = new GamePage(page);
  await signIn();
  await new PracticePage(page).open();
  await game.openFromList("MULTI_BTN");
  await game.start();
  await expect(page.getByText("1 / 10")).toBeVisible();
  // A wrong answer costs a life, and the right one after it moves the counter on by one, to 2 /
  // 10.
  await game.answer(false);
  await expect(page.getByLabel("2 lives left")).toBeVisible();
  await game.answer(true);
  await expect(page.getByText("2 / 10")).toBeVisible();
  await game.press("PAUSE_BTN");
  await expect(game.paused).toBeVisible();
  await expectAccessible(page);
  await game.press("CONTINUE_BTN");
  await expect(game.paused).toBeHidden();
  await game.quit();

  await game.press("WRITING_BTN");
  await game.start();
  // Two failed attempts come before the skip. Skipping shows the right answer and still moves the
  // counter on to 2 / 10.
  for (const attempt of ["wrong", "still wrong"]) {
    await page.getByTestId("ANSWER_INPUT").fill(attempt);
    await page.getByTestId("ANSWER_INPUT").press("Enter");
  }
  await game.press("skip-btn");
  await expect(page.getByTestId("RIGHT_ANSWER")).toBeVisible();
  await expect(page.getByText("2 / 10")).toBeVisible();
  await game.quit();

  await game.press("MATCH_BTN");
  await game.start();
  await game.matchAll();
  // One call of matchAll takes the counter to 6 rather than 2, so a board counts for several
  // questions.
  await expect(page.getByText("6 / 10")).toBeVisible();
  await game.quit();

  await game.press("REFLEX_BTN");
  await game.press("START_BTN");
  await game.answer(true);
  await game.answer(false);
  // One right answer and then one wrong one end this game, which leaves a score of 1.
  await expect(page.getByTestId("REFLEX_GAME_OVER_CONTAINER")).toContainText("1");
});

test("a learner takes a quiz of five questions, and has a look at the atom game", async ({
  page,
  signIn,
}) => {
  const game = new GamePage(page);
  await signIn();
  await new PracticePage(page).open();
  await game.openFromList("QUIZ_BTN");
  await game.press("SETTINGS_BTN");
  await game.press("MULTIPLE_CHOICE_QUIZ_SIZE_BTN");
  await game.press("SELECT_MULTIPLE_CHOICE_QUIZ_SIZE_BTN_5");
  await game.goBack();
  await game.press("MULTIPLE_CHOICE_BTN");
  // This mistake is made on top of the five right answers below, so 5 of 6 answers are right:
  // 83.3, shown as 83%.
  await game.answer(false);
  for (let question = 1; question <= 5; question++) {
    await expect(page.getByText(`${question} / 5`)).toBeVisible();
    await game.answer(true);
  }
  await expect(game.result).toContainText("83%");
  await game.press("QUIT_BTN");
  await game.goBack();

  await game.press("ATOM_BTN");
  await game.press("PLAY_BTN");
  await expect(page.getByTestId("REMAINING_MOVES")).toHaveText("10");
  await game.press("PAUSE_BTN");
  await game.press("QUIT_BTN");
  await expect(page.getByTestId("ATOM_SCREEN")).toBeVisible();
});

test("a learner plays a game to its result, and finds the new levels stored", async ({ page, signIn }) => {
  const game = new GamePage(page);
  await signIn();
  await new PracticePage(page).open();
  await game.openMultipleChoice("At work");
  await game.start();
  for (let question = 1; question <= 10; question++) {
    // Waiting for the counter keeps an answer from landing on the question before.
    await expect(page.getByText(`${question} / 10`)).toBeVisible();
    await game.answer(true);
  }
  await expect(game.result).toContainText("10 of 10 right at the first try");
  await game.press("VIEW_ALL_FEEDBACK_BTN");
  await expect(page.getByTestId("FEEDBACK_SUMMARY")).toBeVisible();
  await expectAccessible(page);
  const level = page.getByTestId(/^NEXT_LEVEL_BY_VOCABULARY_TEXT_/).first();
  // Dropping all but the digits leaves the level as a number. The detail screen shows ten times
  // that as a percentage: level 3 gives 30%.
  const reached = Number((await level.innerText()).replace(/\D/g, ""));
  await page.getByTestId("REVIEW_FEEDBACK_SCREEN").getByRole("button").first().click();
  await expect(page.getByTestId("TERM_DETAIL_SCREEN")).toContainText(`${10 * reached}%`);
  await expectAccessible(page);
});
