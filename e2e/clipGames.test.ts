import { ClipGamesPage } from "./pages/ClipGamesPage";
import { expect, test } from "./test";

test("a learner cuts a clip and builds its lines", async ({ page, signIn }) => {
  const games = new ClipGamesPage(page);
  await signIn();
  await games.open("an-umbrella-for-two");
  await games.cutClip(3, 4, "Late again");

  await games.play("quiz");
  await games.buildLine("Yes. It comes at half past five.");
  await expect(games.answeredLine).toContainText("It comes at half past five.");
  await games.goOn();
  await games.buildLine("But it's twenty to six now.");
  await games.goOn();
  await expect(games.congratulation).toContainText("+40 xp");
  await games.leave();
  await expect(games.game("quiz")).toContainText("40 points");
});
