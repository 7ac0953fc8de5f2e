/*
 * Changes settings as a learner would and looks for their effect elsewhere or after a reload: a
 * level, a reminder, what word cards show, and the theme. The first journey runs as a guest, the
 * others signed in.
 */
import { expectAccessible } from "./expectAccessible";
import { PracticePage } from "./pages/PracticePage";
import { ProfilePage } from "./pages/ProfilePage";
import { SettingsPage } from "./pages/SettingsPage";
import { WelcomePage } from "./pages/WelcomePage";
import { WordLibraryPage } from "./pages/WordLibraryPage";
import { expect, test } from "./test";

test("a level and a reminder are still there after a new start, and a message reaches the makers", async ({
  page,
  context,
  request,
}) => {
  // Granted beforehand, so that no question from the browser interrupts the reminder.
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
  // openLearning went two screens deep, and suggest begins with the settings button on the Profile
  // tab, so two steps lead back.
  await settings.goBack();
  await settings.goBack();

  await settings.suggest("More videos about tea", "lan@example.com");
  const reports = await (await request.get("/forms/report-bug")).text();
  for (const part of ["lan@example.com", "Feature Request", "More videos about tea"])
    expect(reports).toContain(part);
});

test("the word library shows of each word what the learner has asked for", async ({ page, signIn }) => {
  const library = new WordLibraryPage(page);
  await signIn();
  await new ProfilePage(page).open();
  await new SettingsPage(page).toggleOnCards("showDefinitionYourLang");
  await new PracticePage(page).open();
  await library.open();
  await library.openSet("Animals around us");
  await library.answerTutorial("close");
  await expect(library.set).toContainText("a water bird");
  await expectAccessible(page);
  // This comes after the text that must be there. On a set still loading, a missing word would
  // prove nothing.
  await expect(library.set).not.toContainText("con vịt");
});

test("the app turns dark with the choice, and once that is stored it starts dark", async ({
  page,
  signIn,
}) => {
  const profile = new ProfilePage(page);
  const ground = page.locator("html");
  // Browsers report computed colours in this rgb form, whatever the style sheet says.
  const [light, dark] = ["rgb(247, 245, 240)", "rgb(23, 23, 23)"];
  await signIn();
  await profile.open();
  await profile.chooseTheme("Dark");
  await expect(ground).toHaveCSS("background-color", dark);
  // Here the page is reloaded while the choice is still open, and the light ground returns.
  await page.reload();
  await profile.open();
  await expect(ground).toHaveCSS("background-color", light);

  await profile.chooseTheme("Dark");
  // This time the screen is left first, and the account must be visible before the reload.
  await profile.goBack();
  await expect(profile.account).toBeVisible();
  // What the page shows before the app's own code has come.
  await page.route("**/_expo/**", (route) => route.fulfill({ body: "" }));
  // The scripts now arrive empty, so the dark ground has to come from the page itself.
  await page.reload();
  await expect(ground).toHaveCSS("background-color", dark);
});
