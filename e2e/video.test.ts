import { VideoPage } from "./pages/VideoPage";
import { expect, test } from "./test";

test("a learner watches line by line in two languages, and looks up a word", async ({ page, signIn }) => {
  const video = new VideoPage(page);
  await signIn();
  await video.open("an-umbrella-for-two");

  await expect(video.line).toContainText("it's raining!");
  await expect(video.line).toContainText("trời mưa rồi!");
  await video.lookUp("umbrella");
  await expect(video.card).toContainText("canopy");
  await expect(video.playButton).toHaveAccessibleName("Play");
  await video.closeCard();

  await video.pauseAfterEachLine();
  await video.playLine(3);
  await expect(video.line).toContainText("It comes at half past five.");
  await expect(video.playButton).toHaveAccessibleName("Pause");
  // Behind the line, the video waits for the learner.
  await expect(video.playButton).toHaveAccessibleName("Play");
  await expect(video.line).toContainText("It comes at half past five.");
});
