/*
 * Gives feedback on a course and turns its reminder off in the same settings.
 */
import { CoursePage } from "./pages/CoursePage";
import { CourseSettingsPage } from "./pages/CourseSettingsPage";
import { expect, test } from "./test";

test("a learner tells what they think of a course, and wants no more reminders", async ({ page, signIn }) => {
  await signIn();
  await new CoursePage(page).openCourse("On the road");

  const settings = new CourseSettingsPage(page);
  await settings.open();
  await settings.giveFeedback(["Loved it", "Just right"], "More songs, please");
  await expect(settings.feedback).toContainText("Thank you");
  // The thanks must have disappeared by themselves before the reminder is used.
  await expect(settings.feedback).toBeHidden();

  await expect(settings.reminder).toBeChecked();
  await settings.reminder.click();
  await settings.goBack();
  // Opened afresh, the screen shows whether the choice was kept, not merely that the switch moved.
  await settings.open();
  await expect(settings.reminder).not.toBeChecked();
});
