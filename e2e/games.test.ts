import { GamePage } from "./pages/GamePage";
import { PracticePage } from "./pages/PracticePage";
import { SignInPage } from "./pages/SignInPage";
import { expect, test } from "./test";

test("a learner plays multiple choice: a mistake takes a heart, a pause waits, and quitting leads back", async ({
  page,
}) => {
  const signIn = new SignInPage(page);
  const practice = new PracticePage(page);
  const game = new GamePage(page);
  await signIn.open();
  await signIn.signIn("linh@example.com", "learn-more");
  await practice.open();
  await game.openMultipleChoice("At work");
  await game.start();
  await expect(page.getByText("1 / 10")).toBeVisible();

  await game.answer(false);
  await expect(page.getByLabel("2 lives left")).toBeVisible();
  await game.answer(true);
  await expect(page.getByText("2 / 10")).toBeVisible();

  await game.press("PAUSE_BTN");
  await expect(game.paused).toBeVisible();
  await game.press("CONTINUE_BTN");
  await expect(game.paused).toBeHidden();
  await game.press("PAUSE_BTN");
  await game.press("QUIT_BTN");
  await expect(page.getByTestId("LEARN_LIST")).toContainText("Multiple choice");
});
