/*
 * Lessons and chapter tests of a course are played here, with CoursePage leading to them and
 * LessonPage answering within them. The journeys cover the loss of lives, the time limit, a double
 * tap and the grading of words. Screens stay reachable through the browser's history, which the
 * last journey uses to move between a lesson, its word list and its grades.
 */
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
  // The lives count down from three: two mistakes leave 2 and then 1, and the third one below ends
  // the test.
  for (const livesLeft of ["2 lives left", "1 life left"]) {
    await lesson.answerWrong();
    await expect(lesson.screen.getByLabel(livesLeft)).toBeVisible();
  }
  await lesson.answerWrong();
  await expect(lesson.screen).toContainText("You've run out of lives");
  await expectAccessible(page);
  await lesson.leave();
  await expect(courses.getUnit("Ready to leave")).toBeVisible();
});

test("the time of a test waits while the learner is asked whether to leave", async ({ page, signIn }) => {
  // The clock is installed before the app loads, so that the app's timers run on it and runFor can
  // move them.
  await page.clock.install();
  await signIn();
  await new CoursePage(page).openCourse("On the road");
  const lesson = new LessonPage(page);
  await lesson.takeShortcut();
  await lesson.screen.getByTestId("BACK_BTN").click();
  // These 70 seconds pass while the question is open and cost nothing: 3 lives are left. The 61
  // seconds after it is closed do cost one, although they are fewer.
  await page.clock.runFor(70_000);
  await page.getByRole("button", { name: "Continue" }).click();
  await expect(page.getByText("Are you sure?")).toBeHidden();
  await expect(lesson.screen.getByLabel("3 lives left")).toBeVisible();
  await page.clock.runFor(61_000);
  await expect(lesson.screen.getByLabel("2 lives left")).toBeVisible();
});

test("a double tap leads to the next card, and not past it", async ({ page, signIn }) => {
  await signIn();
  const courses = new CoursePage(page);
  await courses.openCourse("A table for two");
  await courses.goOn();
  const lesson = new LessonPage(page);
  await lesson.start();
  // Both clicks come at once. If each counted, the card would be 3; the open end of the expected
  // text leaves the number of cards free.
  await lesson.screen.getByTestId("NEXT_CARD_BTN").dblclick();
  await expect(lesson.screen).toContainText("2 / ");
});

test("words are graded by their lesson, also those that are saved after it, and its word book can be practised", async ({
  page,
  signIn,
}) => {
  await signIn();
  const courses = new CoursePage(page);
  const lesson = new LessonPage(page);
  // The two words become games with the ids 0 and 1, which is why the places below end at 2 / 2.
  // This is arranged before the course is opened.
  await lesson.playOnly(["cake", "piece"].map((wordP, id) => ({ id, game: "multichoice", wordP })));
  await courses.openCourse("A table for two");
  await courses.goOn();
  await courses.showWords();
  await courses.saveWord("cake");
  // The word has to show as saved before the page is left.
  await courses.getSavedWord("cake").waitFor();
  await page.goBack();
  await lesson.start();
  for (const place of ["1 / 2", "2 / 2"]) {
    await lesson.screen.getByText(place).waitFor();
    await lesson.answerRight();
  }

  const grades = page.getByTestId("REVIEW_FEEDBACK_SCREEN");
  await lesson.screen.getByTestId("REVIEW_FEEDBACK_BTN").click();
  await expect(grades).toContainText("cake");
  // Both words were answered, but only the saved one is listed. The grade of the other appears
  // once it is saved from the lesson's word list.
  await expect(grades).not.toContainText("piece");
  await page.goBack();
  await lesson.screen.getByTestId("LESSON_WORDS_BTN").click();
  await courses.saveWord("piece");
  await courses.getSavedWord("piece").waitFor();
  await page.goBack();
  await lesson.screen.getByTestId("REVIEW_FEEDBACK_BTN").click();
  await expect(grades).toContainText("piece");
  await page.goBack();
  await lesson.screen.getByTestId("LESSON_WORDS_BTN").click();
  await page.getByTestId("COURSE_GAME_REVIEW_SCREEN").getByTestId("SPACED_REPETITION_BTN").click();
  await expect(page.getByTestId("SPACED_REPETITION_SCREEN")).toContainText("At work");
  await expectAccessible(page);
});
