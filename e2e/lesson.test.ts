import { expectAccessible } from "./expectAccessible";
import { CoursePage } from "./pages/CoursePage";
import { LessonPage } from "./pages/LessonPage";
import { expect, test } from "./test";

test("a test that lets learners skip a chapter ends with the third mistake", async ({ page, signIn }) => {
  await signIn();
  const courses = new CoursePage(page);
  await courses.openCourse("On the road");

  const lesson = new LessonPage(page);
  await lesson.takeShortcut();
  for (const livesLeft of [2, 1]) {
    await lesson.answerWrong();
    await expect(lesson.screen.getByLabel(`${livesLeft} lives left`)).toBeVisible();
  }
  await lesson.answerWrong();
  await expect(lesson.screen).toContainText("Out of lives");
  await expectAccessible(page);
  await lesson.leave();
  await expect(courses.getUnit("Ready to leave")).toBeVisible();
});

test("the time of a test waits while the learner is asked whether to leave", async ({ page, signIn }) => {
  await page.clock.install();
  await signIn();
  await new CoursePage(page).openCourse("On the road");
  const lesson = new LessonPage(page);
  await lesson.takeShortcut();
  await lesson.screen.getByTestId("BACK_BTN").click();
  await page.clock.runFor(70_000);
  await page.getByRole("button", { name: "Continue" }).click();
  await expect(page.getByText("Are you sure?")).toBeHidden();
  await expect(lesson.screen.getByLabel("3 lives left")).toBeVisible();
  await page.clock.runFor(61_000);
  await expect(lesson.screen.getByLabel("2 lives left")).toBeVisible();
});

test("a saved word is graded by its lesson, after which its word book can be practised", async ({
  page,
  signIn,
}) => {
  await signIn();
  const courses = new CoursePage(page);
  const lesson = new LessonPage(page);
  await lesson.playOnly([{ id: 1, game: "multichoice", wordP: "cake" }]);
  await courses.openCourse("A table for two");
  await courses.goOn();
  await courses.showWords();
  await courses.saveWord("cake");
  await courses.getSavedWord("cake").waitFor();
  await page.goBack();
  await lesson.start();
  await lesson.screen.getByTestId("CORRECT_BTN").click();

  await lesson.screen.getByTestId("REVIEW_FEEDBACK_BTN").click();
  await expect(page.getByTestId("REVIEW_FEEDBACK_SCREEN")).toContainText("cake");
  await page.goBack();
  await lesson.screen.getByTestId("LESSON_WORDS_BTN").click();
  await page.getByTestId("COURSE_GAME_REVIEW_SCREEN").getByTestId("SPACED_REPETITION_BTN").click();
  await expect(page.getByTestId("SPACED_REPETITION_SCREEN")).toContainText("At work");
  await expectAccessible(page);
});
