import type { Page } from "@playwright/test";

/** The settings of the games, and the grades that these give. */
export class GameSettingsPage {
  readonly games;
  /** Those in view, from the top of the list. */
  readonly grades;

  constructor(private readonly page: Page) {
    this.games = page.getByTestId("LEARN_LIST");
    this.grades = page
      .locator('[data-testid^="SHOW_FEEDBACK_SELECTION_MENU_BTN_BY_VOCABULARY_TEXT_"]')
      .filter({ visible: true });
  }

  /** From the Practice tab, by way of one game. */
  async open(wordBook: string) {
    await this.page.getByText("See all").filter({ visible: true }).first().click();
    await this.press(`SHOW_ACTION_MENU_BTN_BY_CATEGORY_NAME_${wordBook}`);
    await this.press("LEARN_MULTIPLE_CHOICE");
    await this.press("BACK_BTN");
    await this.press("OPEN_SETTINGS_BTN");
  }

  /** Ends where the games are listed. */
  async hideGame(button: string) {
    await this.press("FEATURE_MANAGEMENT_BTN");
    await this.page.getByTestId("FEATURE_MANAGEMENT_SCREEN").getByTestId(button).click();
    await this.press("BACK_BTN");
    await this.page.getByTestId("FEATURE_MANAGEMENT_SCREEN").waitFor({ state: "detached" });
    await this.press("BACK_BTN");
  }

  async openFlashcards() {
    await this.press("SPACED_REPETITION_BTN");
    await this.page.getByText("Settings").filter({ visible: true }).click();
  }

  /** Ends where the review is started. */
  async chooseLessonSize(size: number) {
    await this.press("LIMIT_BTN");
    await this.press(`SELECT_LIMIT_BTN_BY_LIMIT_${size}`);
    await this.press("BACK_BTN");
  }

  private async press(testId: string) {
    await this.page.getByTestId(testId).filter({ visible: true }).click();
  }
}
