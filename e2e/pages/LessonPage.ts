import type { Page } from "@playwright/test";

/** The lesson player. */
export class LessonPage {
  readonly screen;

  constructor(private readonly page: Page) {
    this.screen = page.getByTestId("MIX_GAME_SCREEN");
  }

  /** Up to the first question of the next chapter's test. */
  async takeShortcut() {
    await this.page.getByTestId("SHORTCUT_BTN").first().click();
    await this.screen.getByTestId("START_BTN").click();
  }

  /** Chooses a wrong answer, as soon as one can be chosen. */
  async answerWrong() {
    await this.screen.getByTestId("INCORRECT_BTN").first().click();
  }

  async leave() {
    await this.screen.getByTestId("QUIT_BTN").click();
  }
}
