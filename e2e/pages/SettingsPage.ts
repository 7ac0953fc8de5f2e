import type { Page } from "@playwright/test";

/** The settings behind the Profile tab. */
export class SettingsPage {
  readonly level;

  constructor(private readonly page: Page) {
    this.level = page.getByTestId("LEVEL_BTN");
  }

  async openLearning() {
    await this.page.getByTestId("SETTINGS_BTN").click();
    await this.page.getByTestId("LEARNING_BTN").click();
  }

  async chooseLevel(id: number) {
    await this.level.click();
    await this.page.getByTestId(`OPTION_${id}`).click();
    await this.page.getByTestId("BACK_BTN").filter({ visible: true }).click();
  }
}
