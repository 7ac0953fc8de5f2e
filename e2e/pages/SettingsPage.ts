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

  /** Ends where the makers' thanks are read. */
  async suggest(idea: string, email: string) {
    await this.page.getByTestId("SETTINGS_BTN").click();
    await this.page.getByTestId("CONTACT_SUPPORT_BTN").click();
    await this.page.getByTestId("FEATURE_REQUEST_BTN").click();
    await this.page.getByTestId("TEXT_INPUT").fill(idea);
    await this.page.getByTestId("EMAIL_INPUT").fill(email);
    await this.page.getByTestId("SEND_BTN").click();
    await this.page.getByTestId("OKAY_BTN").click();
  }

  async chooseLevel(id: number) {
    await this.level.click();
    await this.page.getByTestId(`OPTION_${id}`).click();
    await this.page.getByTestId("BACK_BTN").filter({ visible: true }).click();
  }
}
