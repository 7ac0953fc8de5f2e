/*
 * Two offers that the app makes by itself are awaited and taken up: the explanation of a button
 * and a chat. Each appears only after the learner has come far enough, so the steps before it
 * matter.
 */
import { MaterialPage } from "./pages/MaterialPage";
import { PracticePage } from "./pages/PracticePage";
import { WordLibraryPage } from "./pages/WordLibraryPage";
import { expect, test } from "./test";

test("the first ready-made word book explains its add button, which works from there", async ({
  page,
  signIn,
}) => {
  const library = new WordLibraryPage(page);
  await signIn();
  await new PracticePage(page).open();
  await library.open();
  await library.search("animals");
  await library.showTopics();
  await library.openSet("Animals around us");
  await library.answerTutorial("add");
  await expect(library.set.getByTestId("BTN_PLAY_GAME")).toBeVisible();
});

test("who goes far down the reading feed is offered a chat", async ({ page, signIn }) => {
  // The sample feed is long enough only on a small phone.
  await page.setViewportSize({ width: 320, height: 568 });
  // Requests for site icons get an empty answer here and do not leave the machine.
  await page.route(/^https:.*favicon/, (route) => route.fulfill({ status: 204 }));
  const material = new MaterialPage(page);
  await signIn();
  await material.open();
  await material.press("READ_TAB");
  await page.getByTestId("EXPLORE_SCREEN").hover();
  // The feed may grow while it is scrolled, so each try turns the wheel again and gives the button
  // 1.5 seconds to appear.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(page.getByTestId("CHAT_WITH_US_BTN")).toBeVisible({ timeout: 1500 });
  }).toPass();
  await material.press("CHAT_WITH_US_BTN");
  await expect(page.getByTestId("BROWSER_SCREEN")).toBeVisible();
});
