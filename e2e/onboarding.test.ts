/*
 * A newcomer passes from the welcome screen through the questions and a first lesson into the app.
 * The choices made on the way are checked at the end in the profile, so the order of the answers
 * has to match that of the questions.
 */
import { expectAccessible } from "./expectAccessible";
import { LessonPage } from "./pages/LessonPage";
import { OnboardingPage } from "./pages/OnboardingPage";
import { ProfilePage } from "./pages/ProfilePage";
import { WelcomePage } from "./pages/WelcomePage";
import { expect, test } from "./test";

test("a new learner answers Tovi, learns the first words, and finds it all in the app", async ({
  page,
  context,
}) => {
  // Permission is given beforehand, so that the browser does not stop to ask when the reminder is
  // chosen.
  await context.grantPermissions(["notifications"]);
  const [welcome, onboarding, profile] = [
    new WelcomePage(page),
    new OnboardingPage(page),
    new ProfilePage(page),
  ];
  await welcome.open();
  await welcome.startButton.click();
  await onboarding.answer("Español", "English", "I follow most videos", "Watching videos");
  await onboarding.choose("NEXT_BTN", "NEXT_BTN", "REMIND_BTN");
  await onboarding.answer("With a short first lesson");
  await onboarding.choose("START_LESSON_BTN");
  const lesson = new LessonPage(page);
  for (const word of ["train", "whale", "bicycle"]) {
    // Each word is awaited before its answer, which keeps a click from counting for the card
    // before.
    await expect(lesson.screen.getByTestId("CONTEXT_WORD")).toHaveText(word);
    await lesson.screen.getByTestId("CORRECT_BTN").click();
  }
  await lesson.leave();
  await expect(onboarding.stars).toBeVisible();
  await expectAccessible(page);

  // The same button that opened the lesson now leads on from the stars into the app.
  await onboarding.choose("START_LESSON_BTN");
  await page.getByRole("tab", { name: "Material" }).click();
  await page.getByTestId("ONBOARDING_VIDEO_SCREEN").getByTestId("CLOSE_BTN").click();
  await profile.open();
  await expect(profile.reminder).toContainText("08:30 am");
  await profile.chooseTheme("System");
  await profile.goBack();
  await expectAccessible(page);
});
