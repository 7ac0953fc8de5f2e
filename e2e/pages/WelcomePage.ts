import { AppPage } from "./AppPage";

export class WelcomePage extends AppPage {
  readonly startButton = this.page.getByTestId("START_BTN");

  async open() {
    await this.page.goto("/");
  }

  async chooseLanguage(code: "en" | "vi" | "zh") {
    await this.press("LANGUAGE_BTN");
    await this.press(`LANGUAGE_${code}`);
  }

  async openHistory() {
    await this.press("LOGIN_BTN");
    await this.press("HISTORY_BTN");
  }

  /** Without answering any question. */
  async startAsGuest() {
    await this.startButton.click();
    await this.press("SKIP_BTN");
  }
}
