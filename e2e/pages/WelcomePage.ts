import { AppPage } from "./AppPage";

export class WelcomePage extends AppPage {
  readonly startButton = this.page.getByTestId("START_BTN");
  private language = "en";

  async open() {
    await this.page.goto("/");
  }

  async chooseLanguage(code: "en" | "vi" | "zh") {
    await this.press("LANGUAGE_BTN");
    await this.press(`LANGUAGE_${code}`);
    this.language = code;
  }

  async openHistory() {
    await this.press("LOGIN_BTN");
    await this.press("HISTORY_BTN");
  }

  /** Without answering any question. */
  async startAsGuest() {
    await this.startButton.click();
    await this.press("SKIP_BTN");
    // Who reads and hears only the language to learn is asked for their own.
    if (this.language === "en") await this.press("LANGUAGE_en");
  }
}
