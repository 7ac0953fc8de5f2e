import type { Page } from "@playwright/test";

/** What a new learner is asked: in a conversation, or with an account on one page. */
export class OnboardingPage {
  readonly stars;

  constructor(private readonly page: Page) {
    this.stars = page.getByRole("img", { name: "3 / 3" });
  }

  async answer(...answers: string[]) {
    const chat = this.page.getByTestId("CHAT_BOX_SCREEN");
    for (const name of answers) await chat.getByRole("radio", { name }).click();
  }

  async choose(...buttons: string[]) {
    for (const button of buttons) await this.page.getByTestId(button).filter({ visible: true }).click();
  }

  /** Everything is filled in already. */
  async startLearning() {
    await this.choose("SAVE_BTN");
  }
}
