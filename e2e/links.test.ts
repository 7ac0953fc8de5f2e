/*
 * Each kind of link is opened by a visitor who then signs in, and has to lead to its screen
 * exactly once. A separate request checks how the server answers the app itself at such an
 * address.
 */
import { sampleAccount } from "../local-server/sampleAccount";
import { ProfilePage } from "./pages/ProfilePage";
import { SignInPage } from "./pages/SignInPage";
import { expect, test } from "./test";

const LINKS = [
  { kind: "video", address: "/video/why-whales-sing", screen: "VIDEO_INFO_SCREEN" },
  { kind: "collection", address: "/share/collection/title/out-and-about", screen: "COURSE_DETAIL_SCREEN" },
  { kind: "course", address: "/course/101", screen: "UNIT_LIST" },
];

for (const { kind, address, screen } of LINKS) {
  test(`a ${kind} link is followed after the sign-in, and not again at a reload`, async ({ page }) => {
    const form = new SignInPage(page);
    await page.goto(address);
    await form.press("LOGIN_BTN");
    await form.signIn(sampleAccount.email, sampleAccount.password);
    await expect(page.getByTestId(screen)).toBeVisible();
    await expect(page).toHaveURL("/");

    // The entries of the history from before the sign-in were made with the link's address.
    await page.goBack();
    // Going back reaches entries that still carry the link's address; neither they nor the reload
    // may open its screen again.
    await expect(page.getByTestId(screen)).toBeHidden();
    await page.goBack();
    await expect(page).toHaveURL("/");
    await page.reload();
    await new ProfilePage(page).open();
    await expect(page.getByTestId(screen)).toBeHidden();
  });
}

test("the app's own requests to paths that the course service lacks are refused", async ({ request }) => {
  // This is the address of the course link above. Asking for JSON gets a 404 here, whereas a
  // browser's visit gets the app.
  expect((await request.get("/course/101", { headers: { accept: "application/json" } })).status()).toBe(404);
});
