import type { Page } from "@playwright/test";

/** The settings of the open course, and what the learner can tell its authors. */
export class CourseSettingsPage {
  readonly reminder;
  readonly feedback;

  constructor(private readonly page: Page) {
    this.reminder = page.getByTestId("REMIND_REVIEW");
    this.feedback = page.getByTestId("LIGHT_BOX_FEEDBACK_COURSE");
  }

  async open() {
    await this.page.getByTestId("COURSE_ALL_SCREEN").getByRole("button", { name: "Settings" }).click();
  }

  async close() {
    await this.page.getByTestId("BACK_BTN").last().click();
  }

  async giveFeedback(answers: readonly string[], comment: string) {
    await this.page.getByTestId("FEEDBACK_BTN").click();
    for (const name of answers) {
      await this.feedback.getByRole("radio", { name }).click();
      await this.feedback.getByTestId("NEXT_QUESTION_BTN").click();
    }
    await this.feedback.getByTestId("FEEDBACK_TEXT").fill(comment);
    await this.feedback.getByTestId("NEXT_QUESTION_BTN").click();
  }
}
