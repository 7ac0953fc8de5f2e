import { expect } from "@playwright/test";
import { AppPage } from "./AppPage";

/** A lesson with cards to turn. */
export class ReviewPage extends AppPage {
  readonly result = this.page.getByTestId("REVIEW_RESULT");

  /** From the Practice tab, with the word book on top. */
  async start() {
    await this.press("PLAY_BTN");
    await this.press("START_BTN");
  }

  /** Turns the card of this number, and grades it. */
  async grade(card: number, grade: "Poor" | "Good" | "Superb", total = 10) {
    await expect(this.page.getByText(`${card} / ${total}`)).toBeVisible();
    await this.press("SHOW_ANSWER_BTN");
    await this.press(`SELECT_FEEDBACK_BTN_BY_FEEDBACK_${grade}`);
  }

  /** Leaves the news of the day's goal at once, however many pages they have. */
  async passGoalCheck() {
    await expect(this.page.getByTestId("GOAL_CHECK_SCREEN")).toBeVisible();
    await this.page.goBack();
  }

  /** From a card back to the Practice tab, by way of the lesson's start. */
  async leave() {
    await this.goBack();
    await this.goBack();
  }
}
