/*
 * Covers the course list, from searching and opening a course to saving a word of its next lesson,
 * and the downloads, from fetching a lesson to deleting it in the settings. Both tests work on the
 * course that the signed-in learner has already begun.
 */
import { expectAccessible } from "./expectAccessible";
import { CoursePage } from "./pages/CoursePage";
import { Keyboard } from "./pages/Keyboard";
import { expect, test } from "./test";

test("a learner looks into a new course, and saves a word of the next lesson in the one that is begun", async ({
  page,
  signIn,
}) => {
  await signIn();

  const courses = new CoursePage(page);
  await expect(courses.learning).toContainText("A table for two");
  await expectAccessible(page);
  await courses.search("hotel");
  await expect(courses.list).not.toContainText("Working together");
  await courses.openCourse("On the road");
  await expect(courses.getUnit("At the station")).toBeVisible();
  await courses.goBack();
  // Brings back the whole list, in which the begun course is chosen next.
  await courses.search("");

  await new Keyboard(page).choose(courses.list.getByRole("button", { name: "A table for two" }).last());
  // Chosen by keyboard, the course must take the focus along to its next lesson, or the learner
  // would have to search for the place.
  await expect(page.getByTestId("COURSE_ALL_SCREEN").locator(":focus")).toContainText("Your first order");
  await courses.goOn();
  await courses.showWords();
  await courses.saveWord("cake");
  await expect(courses.getSavedWord("cake")).toBeVisible();
  await expectAccessible(page);
});

test("a downloaded lesson is found among the settings, and its course goes with it", async ({
  page,
  signIn,
}) => {
  const courses = new CoursePage(page);
  await signIn();
  await courses.openCourse("A table for two");
  await courses.download("Something to drink");

  await courses.openDownloads();
  const downloads = page.getByTestId("DOWNLOADED_COURSE_CONTAINER");
  await downloads.getByRole("button", { name: "A table for two" }).click();
  await courses.deleteDownload("Something to drink");
  // With its last lesson deleted the course is gone too, and the hint for an empty list takes its
  // place.
  await expect(downloads).toContainText("Lessons you download will wait for you here.");
  await expectAccessible(page);
  await expect(downloads).toContainText("Offline lessons");
});
