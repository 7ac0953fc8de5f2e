import { expectAccessible } from "./expectAccessible";
import { CoursePage } from "./pages/CoursePage";
import { LessonPage } from "./pages/LessonPage";
import { expect, test } from "./test";

/** A test takes its wrong answers from its other questions. */
const EXAM_LENGTH = 3;

// The app asks whether another device has made the certificate already.
test.use({ expectedErrors: [/(404|503).*\/media\/certificate-|^CERT__CHECK/] });

test("a learner plays a course through to its certificate", async ({ page, signIn }) => {
  test.slow();
  const courses = new CoursePage(page);
  const lesson = new LessonPage(page);
  await lesson.shortenCourse(EXAM_LENGTH);
  await signIn();
  await courses.openCourse("On the road");
  await courses.goOn();
  await lesson.finish("Pack your bag");
  await lesson.finish("Find the way");
  await courses.goToNextUnit();
  await courses.openLesson("A change of plan");
  await lesson.finish("A change of plan");
  await courses.goToNextUnit();
  await courses.startUnit("A room with a view");
  await lesson.finish("Checking in");
  await lesson.finish("Small problems");
  await courses.goToNextUnit();
  // A lesson was left out there.
  await courses.startUnit("At the station");
  await lesson.finish("The last train");

  await lesson.takeFinalExam();
  for (let answered = 0; answered < EXAM_LENGTH; answered++) await lesson.answerRight();
  await lesson.claimCertificate("Sean O'Brien");
  await expectAccessible(page);
  await courses.press("CERTIFICATE_DONE_BTN");
  await expect(courses.certificate).toBeVisible();
  await expectAccessible(page);
  await expect(courses.getUnit("At the station")).toBeInViewport();

  // A device that has not made it asks the store, and a store that fails has not said that there is none.
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (/cert/i.test(key)) localStorage.removeItem(key);
  });
  // It fails until the press: the app also asks again by itself when the course's progress arrives.
  await page.addInitScript(() =>
    addEventListener("click", () => Object.assign(window, { wasPressed: true }), true),
  );
  await page.route(/media\/certificate-/, async (route) =>
    (await page.evaluate(() => "wasPressed" in window)) ? route.continue() : route.fulfill({ status: 503 }),
  );
  await page.goto("/course/102");
  const retry = page.getByTestId("CERTIFICATE_UNCHECKED").getByText("Try again");
  await expect(retry).toBeVisible();
  await retry.click();
  await expect(courses.certificate).toBeVisible();
});
