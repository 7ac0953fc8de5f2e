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
  await lesson.leave();
  await expect(courses.getUnit("Ready to leave")).toBeVisible();
});
