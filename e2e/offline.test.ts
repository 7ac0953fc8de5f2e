import { OfflinePage } from "./pages/OfflinePage";
import { VideoPage } from "./pages/VideoPage";
import { expect, test } from "./test";

// The catalogue is asked, in vain, before what is on the device is shown.
test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED/] });

test("a learner saves a video and watches it without a connection", async ({ page, signIn, context }) => {
  const offline = new OfflinePage(page);
  await signIn();
  await offline.saveVideo("an-umbrella-for-two");

  await offline.openVideos();
  // The web build loads a screen's code when it is first opened; on a phone all of it is there.
  await context.route(
    ({ pathname }) => !pathname.startsWith("/_expo/"),
    (route) => route.abort("internetdisconnected"),
  );
  await offline.watch("an-umbrella-for-two");
  await expect(page.locator("video")).toHaveAttribute("src", /^blob:/);
  const { line } = new VideoPage(page);
  await expect(line).toContainText("it's raining!");
  await expect(line).toContainText("trời mưa rồi!");
});
