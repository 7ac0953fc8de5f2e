import { AppPage } from "./AppPage";

/** What a new learner is asked: in a conversation, or with an account on one page. */
export class OnboardingPage extends AppPage {
  readonly stars = this.page.getByRole("img", { name: "3 / 3" });

  async answer(...answers: string[]) {
    const chat = this.page.getByTestId("CHAT_BOX_SCREEN");
    for (const name of answers) await chat.getByRole("radio", { name }).click();
  }

  async choose(...buttons: string[]) {
    for (const button of buttons) await this.press(button);
  }

  /** Everything is filled in already, but for the learner's own language. */
  async startLearning() {
    await this.choose("OWN_LANGUAGE_BTN", "LANGUAGE_en", "SAVE_BTN");
  }
}
