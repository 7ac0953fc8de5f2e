/*
 * Things go wrong here on purpose: a double tap, failing uploads, an ended token and a damaged
 * database. Most journeys add a word first and then check that it is still there or still gets
 * sent. The helpers add that word, watch for its upload, tap in the page itself and overwrite a
 * stored database. Errors that a mishap causes are listed for its group.
 */
import type { Page } from "@playwright/test";
import { sampleAccount } from "../local-server/sampleAccount";
import { PracticePage } from "./pages/PracticePage";
import { ProfilePage } from "./pages/ProfilePage";
import { SignInPage } from "./pages/SignInPage";
import { TermPage } from "./pages/TermPage";
import { WordBankPage } from "./pages/WordBankPage";
import { expect, test } from "./test";

/**
 * Starts from the practice page and returns once the word is shown in the book, which does not
 * mean that it has been uploaded.
 */
async function addWord(page: Page, word: string) {
  const terms = new TermPage(page);
  await new PracticePage(page).open();
  await terms.openBook("How we feel");
  await terms.addFromDictionary(word);
  await expect(page.getByText(word, { exact: true })).toBeVisible();
}

/**
 * To be called before the action that sends the word, and awaited after it. Refused uploads, such
 * as a 503, do not count, nor do those whose body lacks the word.
 */
const waitForUpload = (page: Page, word: string) =>
  page.waitForResponse(
    (reply) =>
      reply.ok() &&
      /upload-vocabulary/.test(reply.url()) &&
      Boolean(reply.request().postData()?.includes(word)),
  );

/** Touches the place of a button in the moment in which it appears. */
const touchAtOnce = (testId: string) =>
  new Promise<void>((resolve) => {
    const touch = (_: unknown, observer: MutationObserver) => {
      const place = document.querySelector(`[data-testid="${testId}"]`)?.getBoundingClientRect();
      // Without the button there is no place to touch yet, so the observer goes on watching.
      if (!place) return;
      // The observer stops before the click, so that changes caused by the click cannot set off
      // another.
      observer.disconnect();
      // The click goes to whatever lies on top at the middle of the button, as a finger would: at
      // x 100 and a width of 80, that is 140. It need not be the button itself.
      const touched = document.elementFromPoint(place.x + place.width / 2, place.y + place.height / 2);
      (touched as HTMLElement | null)?.click();
      resolve();
    };
    new MutationObserver(touch).observe(document.body, { childList: true, subtree: true });
  });

test("the second touch of a double tap does not answer the question that has just appeared", async ({
  page,
  signIn,
}) => {
  const bank = new WordBankPage(page);
  await signIn();
  await new PracticePage(page).open();
  await bank.open();
  await bank.press("SHOW_ACTION_MENU_BTN_BY_CATEGORY_NAME_At work");
  // It is left running while the next line brings up the question. Only its source is sent to the
  // page, so the function can use nothing from this file but its argument.
  const secondTouch = page.evaluate(touchAtOnce, "OKAY_BTN");
  await bank.press("DELETE_TERMS_BTN");
  await secondTouch;
  // Once it can be read, it takes the answer.
  await bank.press("OKAY_BTN");
  await expect(bank.message).toBeVisible();
  await expect(bank.books).not.toContainText("At work");
});

test.describe("while changes cannot be sent", () => {
  test.use({ expectedErrors: [/status of (401|503)|^Sending /] });

  test.beforeEach(async ({ page, signIn }) => {
    await signIn();
    // The refusal stays in place for each test of the group until the test takes it away.
    await page.route(/upload-vocabulary/, (route) => route.fulfill({ status: 503 }));
    await addWord(page, "drizzle");
    await new TermPage(page).goBack();
    await expect(page.getByLabel("not yet in your account")).toBeVisible();
  });

  test("a learner whose token has ended is asked to log in again, and loses none of them", async ({
    page,
    request,
  }) => {
    const { email, password } = sampleAccount;
    const query = `mutation { signIn(provider: "jwt", email: "${email}", password: "${password}") { jwt } }`;
    // A sign-in outside the page gets a token of its own, with which the password is changed as if
    // from elsewhere.
    const { data } = await (await request.post("/sso/graphql", { data: { query } })).json();
    const newPassword = "chosen on another device";
    await request.post("/api/change-password", {
      headers: { Authorization: `Bearer ${data.signIn.jwt}` },
      data: { currentPassword: password, newPassword },
    });
    // From here on uploads reach the server again, and the dialog about the ended session follows.
    await page.unroute(/upload-vocabulary/);
    await page.getByTestId("SESSION_EXPIRED_DIALOG").getByTestId("OKAY_BTN").click();

    const form = new SignInPage(page);
    await expect(form.email).toHaveValue(email);
    const upload = waitForUpload(page, "drizzle");
    await form.signIn(email, newPassword);
    await upload;
  });

  test("logging out tries once more, and then says where they stay", async ({ page }) => {
    const profile = new ProfilePage(page);
    // Uploads are still being refused, so the last attempt fails too and the warning appears.
    await profile.open();
    await profile.press("LOG_OUT_BTN");
    await expect(page.getByTestId("SYNCING_DIALOG")).toBeVisible();
    await expect(page.getByText("They stay on this device")).toBeVisible();
    await profile.press("YES_BTN");
    await expect(page.getByTestId("WELCOME_SCREEN")).toBeVisible();
  });
});

/** Overwrites the first bytes of a database. Each file of the browser's pool begins with a page that names it. */
async function damage(page: Page, name: string) {
  // Leaving the app for this page makes it give up its hold on the files, while the storage of the
  // same origin stays in reach.
  await page.goto("/privacy");
  const overwrite = async (prefix: string) => {
    const root = await navigator.storage.getDirectory();
    const pool = await (await root.getDirectoryHandle(".tovi-databases")).getDirectoryHandle(".opaque");
    for await (const handle of pool as unknown as AsyncIterable<[string, FileSystemFileHandle]>) {
      // The name ends at the first zero byte within the first 512 bytes.
      const [title = ""] = (await (await handle[1].getFile()).slice(0, 512).text()).split("\0");
      // For "user" the name must begin with "/user"; the journal beside the database is passed
      // over.
      if (!title.startsWith(`/${prefix}`) || title.endsWith("-journal")) continue;
      // Without keepExistingData the file would start out empty and lose its naming page.
      const file = await handle[1].createWritable({ keepExistingData: true });
      // The position is just behind the first 4096 bytes, so the name survives and the database's
      // own beginning is overwritten.
      await file.write({ type: "write", position: 4096, data: "no database any more" });
      await file.close();
      return true;
    }
    return false;
  };
  // The browser needs a moment to take the files from the app.
  await expect(async () => expect(await page.evaluate(overwrite, name)).toBe(true)).toPass();
  await page.goto("/");
}

test.describe("a damaged database is made anew", () => {
  test.use({ expectedErrors: [/^Replacing a damaged database/] });

  // The keys are also the beginnings of the database names. Damage to "user" is met with a dialog,
  // while after damage to "shared" the learner has to log in again.
  const waysIn = {
    user: (page: Page) => page.getByTestId("DAMAGED_DIALOG").getByTestId("OKAY_BTN").click(),
    async shared(page: Page) {
      const form = new SignInPage(page);
      await form.press("LOGIN_BTN");
      await form.signIn(sampleAccount.email, sampleAccount.password);
    },
  };
  for (const [name, enter] of Object.entries(waysIn)) {
    test(`${name}: the learner finds their words again`, async ({ page, signIn }) => {
      await signIn();
      const upload = waitForUpload(page, "drizzle");
      await addWord(page, "drizzle");
      // The word must have reached the server before the damage, since the local copy is about to
      // be lost.
      await upload;
      await damage(page, name);

      await enter(page);
      await new PracticePage(page).open();
      await new TermPage(page).openBook("How we feel");
      await expect(page.getByText("drizzle", { exact: true })).toBeVisible();
    });
  }
});
