/*
 * Takes learners through sign-up, a forgotten password, a password form with empty fields, and a
 * guest who becomes a registered user. Where a journey depends on a mail, `readMail` fetches it
 * from the outbox over HTTP, and the test goes on with the password or link found in it. Journeys
 * that enter the app end by waiting for the bottom bar. The groups that provoke errors name them
 * in `expectedErrors`, so a pattern holds for its own group and not for the first test.
 */
import type { APIRequestContext } from "@playwright/test";
import { expectAccessible } from "./expectAccessible";
import { OnboardingPage } from "./pages/OnboardingPage";
import { ProfilePage } from "./pages/ProfilePage";
import { SecurityPage } from "./pages/SecurityPage";
import { SignInPage } from "./pages/SignInPage";
import { WelcomePage } from "./pages/WelcomePage";
import { expect, test } from "./test";

/**
 * Reads the outbox once, without waiting, so the mail must have been sent before the call. The
 * first mail in the list for this recipient counts, and an address without mail gives an empty
 * record instead of an error.
 */
async function readMail(request: APIRequestContext, recipient: string): Promise<Record<string, string>> {
  const mails: { recipient: string; data: Record<string, string> }[] = await (
    await request.get("/outbox")
  ).json();
  return mails.find((mail) => mail.recipient === recipient)?.data ?? {};
}

test("a new learner enters with the temporary password from the mail", async ({ page, request }) => {
  const signIn = new SignInPage(page);
  await signIn.open();
  await signIn.signUp("lan@example.com");
  // Retries until the form holds the address, which keeps the single look into the outbox from
  // coming too early.
  await expect(signIn.email).toHaveValue("lan@example.com");
  await expectAccessible(page);

  const { password = "" } = await readMail(request, "lan@example.com");
  await signIn.signIn("lan@example.com", password);
  await new OnboardingPage(page).startLearning();
  await expect(page.getByTestId("BOTTOM_BAR_CONTAINER")).toBeVisible();
});

test.describe("a wrong password", () => {
  test.use({ expectedErrors: [/403 \(Forbidden\)/] });

  test("is refused with a way on, which leads to a new one", async ({ page, request }) => {
    const account = { email: "minh@example.com", password: "long forgotten" };
    // Registered over HTTP, so the journey on the page begins with an account that already exists.
    await request.post("/sso/auth/local/register", { data: account });
    const signIn = new SignInPage(page);
    await signIn.open();
    await signIn.signIn(account.email, "a wrong guess");
    await expect(signIn.reason).toHaveText(/set a new password/);

    await signIn.requestNewPassword();
    const { link = "" } = await readMail(request, account.email);
    const newPassword = "well remembered";
    // A second tab of the same browser context opens the mailed link. The first stays on the
    // sign-in form, where the new password is tried afterwards.
    const mailed = await page.context().newPage();
    await mailed.goto(link);
    await mailed.getByLabel("New password").fill(newPassword);
    await mailed.getByRole("button").click();
    // Without this wait the sign-in below could overtake the saving and still meet the old
    // password.
    await expect(mailed.getByRole("heading")).toHaveText("Your new password is saved");
    await signIn.signIn(account.email, newPassword);
    await new OnboardingPage(page).startLearning();
    await expect(page.getByTestId("BOTTOM_BAR_CONTAINER")).toBeVisible();
  });
});

test.describe("changing the password", () => {
  test.use({ expectedErrors: [/^USER__CHANGE_PASSWORD/] });

  test("leads from one empty field to the next, with no dialog over them", async ({ page, signIn }) => {
    await signIn();
    const security = new SecurityPage(page);
    await security.open();
    await security.press("CHANGE_PASSWORD_BTN");
    await page.getByTestId("CURRENT_PASSWORD_INPUT").fill("the present one");
    // A round saves with one field still empty, expects the focus there, and then fills it so that
    // the next save stops one field later. With the present password filled in, the first save
    // leads to the new password and the second to its confirmation. Nothing is saved after the
    // last field is filled, so the password stays as it was.
    for (const id of ["NEW_PASSWORD_INPUT", "CONFIRM_NEW_PASSWORD_INPUT"]) {
      await security.press("SAVE_BTN");
      await expect(page.getByTestId(id)).toBeFocused();
      await expect(page.getByTestId("CHANGE_PASSWORD_SCREEN").getByRole("alert")).toBeVisible();
      await page.getByTestId(id).fill("long enough");
    }
  });
});

test.describe("a guest", () => {
  // What is being downloaded while the password changes is refused, and asked for again.
  test.use({ expectedErrors: [/401 \(Unauthorized\)|^Downloading /] });

  test("chooses an address and a password, and enters with them later", async ({ page }) => {
    const welcome = new WelcomePage(page);
    await welcome.open();
    await welcome.startAsGuest();
    const security = new SecurityPage(page);
    await security.open();
    await security.changeEmailOfGuest("hoa@example.com");
    await security.choosePassword("no longer a guest");
    // The address must have arrived on the screen before the guest leaves it and logs out.
    await expect(security.changeEmail).toContainText("hoa@example.com");

    await security.goBack();
    await new ProfilePage(page).logOut();
    await page.getByTestId("LOGIN_BTN").click();
    await new SignInPage(page).signIn("hoa@example.com", "no longer a guest");
    await expect(page.getByTestId("BOTTOM_BAR_CONTAINER")).toBeVisible();
  });
});
