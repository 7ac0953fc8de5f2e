/*
 * Signs one account in on two browser contexts, which act as two devices because each has its own
 * storage. The tablet is offline while the phone changes the language, so its old text shows that
 * the change can only come with the reconnection.
 */
import type { BrowserContext } from "@playwright/test";
import { OnboardingPage } from "./pages/OnboardingPage";
import { ProfilePage } from "./pages/ProfilePage";
import { SignInPage } from "./pages/SignInPage";
import { expect, test } from "./test";

test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED/] });

test("what a learner changes on one device comes to the other one when that is back online", async ({
  context,
  browser,
  request,
  baseURL,
}) => {
  const account = { email: "quan@example.com", password: "on two devices" };
  await request.post("/sso/auth/local/register", { data: account });
  const enter = async (device: BrowserContext) => {
    const page = await device.newPage();
    const signIn = new SignInPage(page);
    await signIn.open();
    await signIn.signIn(account.email, account.password);
    const profile = new ProfilePage(page);
    // Whichever device comes first is asked what to learn; the other one may be.
    await expect(page.getByTestId("SAVE_BTN").or(profile.tab)).toBeVisible();
    // `isHidden` answers at once without waiting, so the expectation above must first make sure
    // that one of the two screens has come up.
    if (await profile.tab.isHidden()) await new OnboardingPage(page).startLearning();
    await profile.open();
    return profile;
  };
  const tablet = await browser.newContext({ baseURL });
  const [onPhone, onTablet] = await Promise.all([enter(context), enter(tablet)]);
  await tablet.setOffline(true);
  await onPhone.chooseLanguage("中文");
  await expect(onPhone.language).toContainText("中文");
  await expect(onTablet.language).toContainText("English");

  // The phone may still be sending when the tablet comes back for the first time.
  await expect(async () => {
    // Going offline again makes every attempt a fresh reconnection. If the change isn't there
    // within two seconds, the next attempt reconnects once more.
    await tablet.setOffline(true);
    await tablet.setOffline(false);
    await expect(onTablet.language).toContainText("中文", { timeout: 2000 });
  }).toPass();
  await tablet.close();
});
