/*
 * Covers the ways into and out of the app: starting as a guest, reloading, logging out, coming
 * back through the account history, and choosing a language before there is an account. The tests
 * mostly drive the welcome and profile pages, and reload where something must outlast a restart.
 * One test holds requests back to see what a start downloads, and another aborts them to act as a
 * server out of reach.
 */
import type { Response } from "@playwright/test";
import { expectAccessible } from "./expectAccessible";
import { CoursePage } from "./pages/CoursePage";
import { ProfilePage } from "./pages/ProfilePage";
import { WelcomePage } from "./pages/WelcomePage";
import { expect, test } from "./test";

test("a guest starts with two taps, and finds the tabs again after closing the app", async ({ page }) => {
  const [welcome, profile] = [new WelcomePage(page), new ProfilePage(page)];
  await welcome.open();
  await welcome.startAsGuest();
  // Course comes last because a start already shows it: clicked first, it would count as selected
  // even if the tabs didn't switch.
  for (const name of ["Material", "Practice", "Tracking", "Profile", "Course"]) {
    const tab = page.getByRole("tab", { name });
    await tab.click();
    // A new learner is asked for favourite topics first.
    if (name === "Material") await profile.goBack();
    await expect(tab).toHaveAttribute("aria-selected", "true");
  }

  await page.reload();
  await profile.open();
  await expect(profile.account).toContainText("Guest");
});

test("a start fetches the first tab while the databases open, and nothing that other screens need", async ({
  page,
  context,
  signIn,
}) => {
  await signIn();
  // Leaves the app, so that the listener below collects the responses of one fresh start by a
  // learner who is already signed in.
  await page.goto("about:blank");
  // Each request for a .wasm file waits for this promise, so the databases can't open before
  // `release` is called. Whatever arrives until then was fetched without waiting for them.
  const { promise: isReleased, resolve: release } = Promise.withResolvers<void>();
  await context.route("**/*.wasm", (route) => isReleased.then(() => route.continue()));
  const fetched: Response[] = [];
  page.on("response", (response) => fetched.push(response));
  const find = (name: RegExp) => fetched.filter((response) => name.test(response.url()));
  // Joins the texts of the scripts fetched so far, so a poll sees more with every call. The length
  // checked below counts characters, not bytes transferred.
  const getCode = async () => (await Promise.all(find(/\.js$/).map((response) => response.text()))).join();

  await page.goto("/");
  // This test ID marks the code of the first tab: it must turn up while the databases are still
  // held back.
  await expect.poll(getCode).toContain("SEARCH_COURSE_INPUT");
  await expect.poll(() => find(/Feather/).length).toBe(1);
  // The start must not grow with the features: what the other screens share is half as much again.
  expect((await getCode()).length).toBeLessThan(3_700_000);
  expect(find(/\.js$/).length).toBeLessThan(12);

  release();
  await expect(new CoursePage(page).list.getByTestId("COURSE_101").first()).toBeVisible();
  await new ProfilePage(page).open();
  // Checked after Course and Profile have both been shown, so neither of them may ask for the
  // phonetic tables or this font.
  expect(find(/phonetic.*\.csv|BeVietnamPro.*\.ttf/)).toEqual([]);
});

test.describe("without a server", () => {
  // Aborted requests are logged as errors in the console, and the `context` fixture would fail the
  // test for them at its end.
  test.use({ expectedErrors: [/Failed to load resource/] });

  test("a learner who is signed in gets in, and a new one is told what to do", async ({ page }) => {
    const [welcome, profile] = [new WelcomePage(page), new ProfilePage(page)];
    await welcome.open();
    await welcome.startAsGuest();
    await expect(profile.tab).toBeVisible();

    // The page itself still comes: on a phone it would be installed.
    await page.route(
      (url) => !/^\/($|_expo|assets|favicon)/.test(url.pathname),
      (route) => route.abort(),
    );
    // The route lets through the path `/` and those that begin with `_expo`, `assets` or
    // `favicon`. A call such as `/api/sign-up` is aborted, so the learner gets in with what the
    // device has kept.
    await page.reload();
    await profile.open();
    await expect(profile.account).toContainText("Guest");

    await profile.logOut();
    await welcome.startAsGuest();
    await expect(page.getByTestId("FAILED_DIALOG")).toContainText("Check your internet connection");
  });
});

test("after logging out nothing of the account is left, until its learner takes it back from the history", async ({
  page,
  context,
}) => {
  await context.grantPermissions(["notifications"]);
  const [welcome, profile] = [new WelcomePage(page), new ProfilePage(page)];
  // Waiting starts before the first tap, since a response that has already come would be missed.
  // The promise settles once, so it keeps the first guest's account even though another guest
  // starts below.
  const signUp = page.waitForResponse(/\/api\/sign-up$/).then((response) => response.json());
  await welcome.open();
  await welcome.startAsGuest();
  await profile.open();
  await profile.remindInTheEvening(7);
  await expect(profile.reminder).toContainText("07:00 pm");
  await profile.logOut();
  await expect(welcome.startButton).toBeVisible();
  await expectAccessible(page);

  await welcome.startAsGuest();
  await profile.open();
  // The second guest uses the same device and must not inherit the reminder of the first.
  await expect(profile.reminder).not.toContainText("07:00 pm");
  await profile.logOut();

  await welcome.openHistory();
  // The email from the first sign-up picks that guest out of the history, not the one who has just
  // logged out.
  await welcome.press(`ACCOUNT_BTN_${(await signUp).currentUser.email}`);
  await profile.open();
  await expect(profile.reminder).toContainText("07:00 pm");
});

test("the language chosen before there is an account goes with the learner, and can be changed", async ({
  page,
}) => {
  const [welcome, profile] = [new WelcomePage(page), new ProfilePage(page)];
  await welcome.open();
  await welcome.chooseLanguage("vi");
  await expect(welcome.startButton).toHaveText("Bắt đầu");

  await welcome.startAsGuest();
  await profile.open();
  await expect(profile.language).toContainText("Ngôn ngữ");
  await profile.chooseLanguage("中文");
  await expect(profile.language).toContainText("语言");
  // This tab was drawn before the change.
  await profile.press("COURSE_BTN");
  await expect(page.getByTestId("COURSE_LIST").getByTestId("COURSE_101")).toContainText("入门");

  await page.reload();
  await profile.open();
  await expect(profile.language).toContainText("语言");
});
