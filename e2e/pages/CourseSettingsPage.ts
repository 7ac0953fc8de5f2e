/*
 * Goes from the course screen to its settings, and through the feedback form question by question.
 */
import { AppPage } from "./AppPage";

/** The settings of the open course, and what the learner can tell its authors. */
export class CourseSettingsPage extends AppPage {
  readonly reminder = this.page.getByTestId("REMIND_REVIEW");
  readonly feedback = this.page.getByTestId("LIGHT_BOX_FEEDBACK_COURSE");

  async open() {
    await this.page.getByTestId("COURSE_ALL_SCREEN").getByRole("button", { name: "Settings" }).click();
  }

  /**
   * One answer for each question, in the order asked, with the comment as the last: two answers
   * make three presses of the next button.
   */
  async giveFeedback(answers: readonly string[], comment: string) {
    await this.press("FEEDBACK_BTN");
    for (const name of answers) {
      await this.feedback.getByRole("radio", { name }).click();
      await this.feedback.getByTestId("NEXT_QUESTION_BTN").click();
    }
    await this.feedback.getByTestId("FEEDBACK_TEXT").fill(comment);
    await this.feedback.getByTestId("NEXT_QUESTION_BTN").click();
  }
}
