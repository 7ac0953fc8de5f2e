/*
 * With the screen wider than high, these journeys check that what a learner needs stays within
 * view. They measure how much of an element lies in the viewport, since being visible would also
 * hold for one that has to be scrolled to.
 */
import { expectAccessible } from "./expectAccessible";
import { CoursePage } from "./pages/CoursePage";
import { PracticePage } from "./pages/PracticePage";
import { ProfilePage } from "./pages/ProfilePage";
import { VideoPage } from "./pages/VideoPage";
import { WelcomePage } from "./pages/WelcomePage";
import { expect, test } from "./test";

test.use({ viewport: { width: 844, height: 390 } });

test("on a lying phone a learner chooses from a menu, and a guest reads the warning before logging out", async ({
  page,
  signIn,
}) => {
  const profile = new ProfilePage(page);
  await signIn();
  await new PracticePage(page).open();
  await expect(page.getByTestId("PLAY_BTN")).toBeInViewport({ ratio: 1 });
  const limit = page.getByTestId("DAILY_LIMIT_BTN");
  await limit.click();
  const choice = page.getByTestId("SELECTION_LIST").getByRole("radio").nth(3);
  await expect(choice).toBeInViewport({ ratio: 0.9 });
  await expectAccessible(page);
  // The number is taken from the option's text before the click: an option with 20 in it makes the
  // name end in ": 20". With no digits the value would be undefined and the check on the name
  // would fail.
  const [chosen] = (await choice.innerText()).match(/\d+/) ?? [];
  await choice.click();
  await expect(limit).toHaveAccessibleName(new RegExp(`: ${chosen}$`));

  await profile.open();
  await profile.logOut();
  await new WelcomePage(page).startAsGuest();
  await new PracticePage(page).open();
  await expect(page.getByRole("button", { name: "Find words to learn" })).toBeInViewport({ ratio: 1 });
  await profile.open();
  await profile.press("LOG_OUT_BTN");
  const dialog = page.getByRole("alertdialog");
  await expect(dialog.getByText("You are using a guest account")).toBeInViewport({ ratio: 1 });
  // The list of buttons is taken at once, without waiting, so the dialog's text is awaited first.
  for (const button of await dialog.getByRole("button").all()) {
    await expect(button).toBeInViewport({ ratio: 0.99 });
  }
  await expectAccessible(page);
});

test("on a lying phone, the bar with points makes room for the path of a course, and comes back at its top", async ({
  page,
  signIn,
}) => {
  const courses = new CoursePage(page);
  await signIn();
  await courses.openCourse("On the road");
  const points = page.getByTestId("COURSE_ALL_SCREEN_TOP_BAR");
  const path = page.getByTestId("UNIT_LIST");
  // The wheel acts on what lies under the mouse, so the mouse goes to the path first.
  await path.hover();
  await page.mouse.wheel(0, 300);
  await expect(points).toBeHidden();
  // The height is asked for repeatedly until the path has grown to more than 270 of the 390
  // pixels.
  await expect.poll(async () => (await path.boundingBox())!.height).toBeGreaterThan(270);
  await expectAccessible(page);
  // Scrolling back by twice the distance makes certain that the top is reached.
  await page.mouse.wheel(0, -600);
  await expect(points).toBeInViewport({ ratio: 0.99 });
});

test("on the smallest lying phone, the line being said stands beside the video", async ({ page, signIn }) => {
  // This replaces the file's size before the app is loaded.
  await page.setViewportSize({ width: 568, height: 320 });
  const video = new VideoPage(page);
  await signIn();
  await video.open("an-umbrella-for-two");
  await expect(video.line.getByText("raining")).toBeInViewport({ ratio: 0.9 });
});
