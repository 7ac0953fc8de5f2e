/*
 * Cuts a clip out of a video and plays two games with its two lines, building them from words and
 * then speaking them. The points of a finished game must appear both in the congratulation and,
 * after leaving, beside the game in the list.
 */
import { expectAccessible } from "./expectAccessible";
import { ClipGamesPage } from "./pages/ClipGamesPage";
import { Microphone } from "./pages/Microphone";
import { expect, test } from "./test";

test("a learner cuts a clip, builds its lines and says them after the speaker", async ({ page, signIn }) => {
  const microphone = new Microphone(page);
  const games = new ClipGamesPage(page);
  await microphone.plugIn();
  await signIn();
  await games.open("an-umbrella-for-two");
  await games.cutClip(6, 7, "On Green Street");

  await games.play("quiz");
  await games.buildLine("Yes, on Green Street. My name is Sam.");
  await expect(games.answeredLine).toContainText("My name is Sam.");
  await games.goOn();
  await games.buildLine("I'm Anna. I live on Green Street, too!");
  await games.goOn();
  await expect(games.congratulation).toContainText("+40 XP");
  await expectAccessible(page);
  await games.leave();
  await expect(games.game("quiz")).toContainText("40 points");
  await expectAccessible(page);

  await games.play("shadow");
  const score = page.getByTestId("SPEAK_SCORE");
  // One wrong word of eight, "Tom" for "Sam", must keep the score below 100%. The second try has
  // neither the commas nor the capitals of the line and still has to reach it, so these don't
  // count.
  await microphone.say("yes on green street my name is Tom");
  await expect(score).not.toHaveText("100%");
  await expectAccessible(page);
  await games.press("TRY_AGAIN_BTN");
  await microphone.say("yes on green street my name is Sam");
  await expect(score).toHaveText("100%");
  await games.press("NEXT_BTN");
  await microphone.say("I'm Anna I live on green street too");
  await games.press("NEXT_BTN");
  await expect(games.congratulation).toContainText("+60 XP");
  await expectAccessible(page);
  await games.leave();
  await expect(games.game("shadow")).toContainText("60 points");
});
