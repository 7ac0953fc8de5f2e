/*
 * Follows videos into playlists and out of them, through page objects that share one browser page.
 * The journeys begin signed in on the Material tab, and each makes its playlist "Animals" itself.
 * The middle one also starts the app anew, to show that the lists and the place in the video do
 * not live in the page's memory.
 */
import { expectAccessible } from "./expectAccessible";
import { MaterialPage } from "./pages/MaterialPage";
import { PlayListPage } from "./pages/PlayListPage";
import { VideoPage } from "./pages/VideoPage";
import { expect, test } from "./test";

test("a learner finds a video outside the catalogue, and keeps it in a new playlist", async ({
  page,
  signIn,
}) => {
  const playLists = new PlayListPage(page);
  await signIn();
  await new MaterialPage(page).open();

  await playLists.search("whales");
  await playLists.open("Why whales sing");
  await playLists.saveToNewList("Animals");
  await expect(playLists.videos).toContainText("Why whales sing");
  await expectAccessible(page);
});

test("a kept video, a playlist and the place in a video are still there after a restart", async ({
  page,
  signIn,
}) => {
  const playLists = new PlayListPage(page);
  const material = new MaterialPage(page);
  const video = new VideoPage(page);
  await signIn();
  await material.open();
  await material.press("VIDEO_why-whales-sing");
  await playLists.toggle("Your list", true);
  await playLists.saveToNewList("Animals");
  await playLists.goBack();
  await video.press("WATCH_BTN");
  await expect(video.playButton).toHaveAccessibleName("Pause");
  // Listening starts before the jump, so that a quick answer is not missed. The pattern wants a
  // start time of two digits or more: "[startTime: 12" fits, "[startTime: 5" does not.
  const saved = page.waitForResponse((response) =>
    /\[startTime: [1-9]\d/.test(response.request().postData() ?? ""),
  );
  await video.press("FORWARD_BTN");
  await video.playButton.click();
  // The answer must have arrived in full, or the restart could cut the saving short.
  await (await saved).finished();
  // Read while the video stands still, so that the line cannot change before it is compared after
  // the restart.
  const line = await video.line.textContent();

  await page.goto("/");
  await material.press("MANAGE_BTN");
  await expect(material.watched.getByRole("img", { name: "Watching" })).toBeVisible();
  await material.press("MY_LIST_BTN");
  await expect(playLists.kept).toContainText("Why whales sing");
  await expectAccessible(page);
  await playLists.press("PLAY_LISTS_BTN");
  await playLists.rename("Animals", "The sea");
  await playLists.lists.getByText("The sea").click();
  await playLists.videos.getByText("Why whales sing").click();
  await video.press("WATCH_BTN");
  await expect(video.line).toHaveText(line ?? "");
});

test("a video that is taken out of the open playlist is no longer listed", async ({ page, signIn }) => {
  const playLists = new PlayListPage(page);
  await signIn();
  await new MaterialPage(page).open();
  await playLists.press("VIDEO_why-whales-sing");
  await playLists.saveToNewList("Animals");
  await playLists.videos.getByText("Why whales sing").click();
  // The video's page lies on top of the open playlist, so going back shows the same list again,
  // now without its only video.
  await playLists.toggle("Animals", false);
  await playLists.goBack();
  await expect(playLists.videos).toContainText("There are no videos here yet.");
});
