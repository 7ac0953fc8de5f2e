import { CoursePage } from "./pages/CoursePage";
import { expect, test } from "./test";

test("a learner finds a course, looks into it, and sees the one that is begun", async ({ page, signIn }) => {
  await signIn();

  const courses = new CoursePage(page);
  await expect(courses.learning).toContainText("A table for two");
  await courses.search("hotel");
  await expect(courses.list).not.toContainText("Working together");
  await courses.openCourse("On the road");
  await expect(courses.getUnit("At the station")).toBeVisible();
  await courses.goBack();
  await expect(courses.list).toContainText("On the road");
});

test("the path leads to the next lesson, whose words can be saved before it starts", async ({
  page,
  signIn,
}) => {
  await signIn();

  const courses = new CoursePage(page);
  await courses.openCourse("A table for two");
  await courses.goOn();
  await courses.showWords();
  await courses.saveWord("cake");
  await expect(courses.getSavedWord("cake")).toBeVisible();
});
