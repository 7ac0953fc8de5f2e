/*
 * Compares what leaves the app before and after the learner agrees to share data.
 */
import { ProfilePage } from "./pages/ProfilePage";
import { SettingsPage } from "./pages/SettingsPage";
import { expect, test } from "./test";

test.use({ expectedErrors: [/^Uncaught: Error|(Before|After) the yes/] });

test("nothing is told before the learner's yes; after it, the opening and a failure arrive", async ({
  page,
  request,
  signIn,
}) => {
  // void keeps evaluate from waiting for the promise. Otherwise the failure would be handed to the
  // test, not left uncaught in the page.
  const fail = (message: string) => page.evaluate((text) => void Promise.reject(new Error(text)), message);
  const getArrived = async (service: string) => (await request.get(`/outside/${service}`)).json();
  const told: string[] = [];
  page.on("request", (sent) => {
    if (/outside\/(analytics|crashes)/.test(sent.url())) told.push(sent.url());
  });
  await signIn();
  await fail("Before the yes");
  await page.reload();
  await new ProfilePage(page).open();
  expect(told).toEqual([]);

  await new SettingsPage(page).toggleDataSharing();
  // A list must match in length too, so a second event, or below a report from before the yes,
  // would fail.
  await expect.poll(() => getArrived("analytics")).toMatchObject([{ event: "kest_app_open" }]);
  await fail("After the yes");
  await expect
    .poll(() => getArrived("crashes"))
    .toMatchObject({ reports: [{ message: "Error: After the yes", place: "Uncaught" }] });
});
