import { ProfilePage } from "./pages/ProfilePage";
import { SettingsPage } from "./pages/SettingsPage";
import { WelcomePage } from "./pages/WelcomePage";
import { expect, test } from "./test";

test("a level and a reminder are still there after a new start, and a message reaches the support mailbox", async ({
  page,
  context,
  request,
}) => {
  await context.grantPermissions(["notifications"]);
  const [welcome, profile, settings] = [new WelcomePage(page), new ProfilePage(page), new SettingsPage(page)];
  await welcome.open();
  await welcome.startAsGuest();
  await profile.open();
  await profile.remindInTheEvening(7);
  await expect(profile.reminder).toContainText("07:00 pm");
  await settings.openLearning();
  await settings.chooseLevel(3);
  await expect(settings.level).toContainText("Intermediate");

  await page.reload();
  await profile.open();
  await expect(profile.reminder).toContainText("07:00 pm");
  await settings.openLearning();
  await expect(settings.level).toContainText("Intermediate");
  await settings.goBack();
  await settings.goBack();

  await settings.suggest("More videos about tea", "lan@example.com");
  const mails = await (await request.get("/outbox")).json();
  expect(mails[0]).toMatchObject({
    replyTo: "lan@example.com",
    subject: "Feature Request",
    text: "More videos about tea",
  });
});
