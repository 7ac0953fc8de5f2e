import type { Page } from "@playwright/test";

export class WelcomePage {
  readonly startButton;

  constructor(private readonly page: Page) {
    this.startButton = page.getByTestId("START_BTN");
  }

  async open() {
    await this.page.goto("/");
  }

  async chooseLanguage(code: "en" | "vi" | "zh") {
    await this.page.getByTestId("LANGUAGE_BTN").click();
    await this.page.getByTestId(`LANGUAGE_${code}`).click();
  }

  async openHistory() {
    await this.page.getByTestId("LOGIN_BTN").click();
    await this.page.getByTestId("HISTORY_BTN").click();
  }

  /** Without answering any question. */
  async startAsGuest() {
    await this.startButton.click();
    await this.page.getByTestId("SKIP_BTN").click();
  }
}
