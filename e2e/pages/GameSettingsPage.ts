import { AppPage } from "./AppPage";

/** The settings of the games, and the grades that these give. */
export class GameSettingsPage extends AppPage {
  readonly games = this.page.getByTestId("LEARN_LIST");
  /** Those in view, from the top of the list. */
  readonly grades = this.page
    .locator('[data-testid^="SHOW_FEEDBACK_SELECTION_MENU_BTN_BY_VOCABULARY_TEXT_"]')
    .filter({ visible: true });

  /** From the Practice tab, by way of the choice of games. */
  async open() {
    await this.press("GAME_MENU_BTN");
    await this.press("OPEN_SETTINGS_BTN");
  }

  /** Ends where the games are listed. */
  async hideGame(button: string) {
    await this.press("FEATURE_MANAGEMENT_BTN");
    await this.page.getByTestId("FEATURE_MANAGEMENT_SCREEN").getByTestId(button).click();
    await this.goBack();
    await this.page.getByTestId("FEATURE_MANAGEMENT_SCREEN").waitFor({ state: "detached" });
    await this.goBack();
  }

  async openFlashcards() {
    await this.press("SPACED_REPETITION_BTN");
    await this.page.getByText("Settings").filter({ visible: true }).click();
  }

  /** Ends where the review is started. */
  async chooseLessonSize(size: number) {
    await this.press("LIMIT_BTN");
    await this.press(`SELECT_LIMIT_BTN_BY_LIMIT_${size}`);
    await this.goBack();
  }
}
