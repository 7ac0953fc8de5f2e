/*
 * Plays the chat of a lesson from a wrong reply through three right ones to the end, with the
 * course cut down to that exercise beforehand.
 */
import { expectAccessible } from "./expectAccessible";
import { CoursePage } from "./pages/CoursePage";
import { LessonPage } from "./pages/LessonPage";
import { expect, test } from "./test";

test("a learner finds the right replies in the chat of a lesson", async ({ page, signIn }) => {
  const lesson = new LessonPage(page);
  await lesson.shortenTo("chatbot");
  await signIn();
  const courses = new CoursePage(page);
  await courses.openCourse("Working together");
  await courses.goOn();
  await lesson.start();

  const replies = page.getByTestId("OWN_MESSAGE");
  await lesson.answerWrong();
  // The count starts at 1 although a wrong reply came first: that one must not stay among the
  // learner's messages.
  for (const count of [1, 2, 3]) {
    await page.getByTestId("CORRECT_BTN").click();
    await expect(replies).toHaveCount(count);
  }
  await expectAccessible(page);
  await page.getByTestId("CHAT_DONE_BTN").click();
  await expect(page.getByText("Lesson finished")).toBeVisible();
  await expectAccessible(page);
});
