/*
 * Two journeys are made with the keyboard, following where the focus goes. The first leads from
 * the tabs through a favourite topic and a video's controls to a word that is saved. The second
 * slows the browser's animations to a standstill, to look at two pages while one moves over the
 * other. Both rely on the focus left by one step as the starting point of the next.
 */
import { expectAccessible } from "./expectAccessible";
import { Keyboard } from "./pages/Keyboard";
import { VideoPage } from "./pages/VideoPage";
import { expect, test } from "./test";

test("keys alone lead from the tabs to a saved word of a video", async ({ page, signIn }) => {
  // Every key is a step of its own.
  test.slow();
  const keys = new Keyboard(page);
  const video = new VideoPage(page);
  // Several screens can hold the same test id at once. Keeping only the visible one spares the
  // locator a strict mode error for matching more than one element.
  const shown = (testId: string) => page.getByTestId(testId).filter({ visible: true });
  await signIn();

  await keys.choose(shown("MANAGE_BTN"), "Space");
  const topic = shown("FAVORITE_TOPIC_SCREEN").getByRole("checkbox", { name: "Nature" });
  await keys.choose(topic, "Space");
  await expect(topic).toBeChecked();
  await expectAccessible(page);
  await keys.choose(shown("BACK_BTN"));
  const card = shown("CATEGORY_11").getByRole("button", { name: "Why whales sing" });
  await keys.choose(card);
  await keys.choose(shown("WATCH_BTN"));
  await expect(video.playButton).toHaveAccessibleName("Pause");
  await keys.choose(video.playButton);

  // The seek bar comes before the play button in the tab order, so the way to it is backwards.
  await keys.goTo(shown("SEEK_BAR"), "Shift+Tab");
  await keys.press("ArrowRight", "ArrowRight");
  // Anything from 0:20 to 0:59 passes, which leaves room for the time that the video has played by
  // itself.
  await expect(shown("PLAYED_TIME")).toHaveText(/0:[2-5]\d/);
  await expectAccessible(page);

  await keys.choose(shown("VIDEO_SETTINGS_BTN"));
  await expect(shown("VIDEO_SETTINGS")).toBeFocused();
  // One step back and one forward must end on the close button, so the focus has not been lost to
  // the page behind.
  await keys.press("Shift+Tab", "Tab");
  await expect(shown("VIDEO_SETTINGS_CLOSE")).toBeFocused();
  await expectAccessible(page);
  await keys.press("Escape");
  await expect(shown("VIDEO_SETTINGS_BTN")).toBeFocused();

  await keys.goTo(shown("LINE_TIME_3"));
  await keys.press("Tab");
  // A locator is looked up anew at each use, so this means whichever word has the focus at that
  // moment. The last line of the test thereby also proves that the focus came back to the same
  // word.
  const word = page.locator("[data-word]:focus");
  await keys.press("ArrowRight", "ArrowRight");
  // The text is read before Enter, since the card then takes the focus and the locator matches no
  // word.
  const text = await word.innerText();
  await keys.press("Enter");
  await expect(video.card).toBeFocused();
  await expect(video.card).toHaveAccessibleName(text);
  await keys.choose(video.card.getByRole("button", { name: "Add word" }));
  await expect(video.card).toContainText("Added");
  await expectAccessible(page);
  await keys.press("Escape");
  await expect(video.card).toBeHidden();
  await expect(word).toHaveText(text);
});

test.describe("with pages that move", () => {
  test.use({ movesPages: true });

  test("a page comes in over the last one and takes the focus, then leaves and gives it back", async ({
    page,
    signIn,
  }) => {
    const keys = new Keyboard(page);
    const opener = page.getByTestId("SETTINGS_BTN");
    const lighterVideos = page.getByRole("switch", { name: "Lighter videos" });
    await signIn();
    await keys.choose(page.getByTestId("MORE_BTN"));
    const browser = await page.context().newCDPSession(page);
    const setPace = (playbackRate: number) => browser.send("Animation.setPlaybackRate", { playbackRate });

    // At a rate of 0 the animation stands still, so the opener and the new page can both be seen.
    // At 1 it runs on and the opener goes.
    await setPace(0);
    await keys.choose(opener);
    await expect(lighterVideos).toBeVisible();
    await expect(opener).toBeVisible();
    await setPace(1);
    await expect(opener).toBeHidden();

    await keys.press("Tab");
    await expect(page.getByTestId("BACK_BTN")).toBeFocused();
    await keys.choose(lighterVideos, "Space");
    await expect(page.getByRole("alertdialog")).toBeVisible();
    await keys.press("Escape");
    await expect(lighterVideos).toBeFocused();
    await expectAccessible(page);

    await setPace(0);
    await keys.choose(page.getByTestId("BACK_BTN"));
    // The focus is back on the opener while the leaving page is still in sight.
    await expect(opener).toBeFocused();
    await expect(page.getByText("Lighter videos")).toBeVisible();
    await setPace(1);
    await expect(page.getByText("Lighter videos")).toBeHidden();
  });
});
