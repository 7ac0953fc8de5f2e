import { AppPage } from "./AppPage";

/** The settings behind the Profile tab. */
export class SettingsPage extends AppPage {
  readonly level = this.page.getByTestId("LEVEL_BTN");

  async openLearning() {
    await this.press("SETTINGS_BTN");
    await this.press("LEARNING_BTN");
  }

  /** Ends where the makers' thanks are read. */
  async suggest(idea: string, email: string) {
    await this.press("SETTINGS_BTN");
    await this.press("CONTACT_SUPPORT_BTN");
    await this.press("FEATURE_REQUEST_BTN");
    await this.page.getByTestId("TEXT_INPUT").fill(idea);
    await this.page.getByTestId("EMAIL_INPUT").fill(email);
    await this.press("SEND_BTN");
    await this.press("OKAY_BTN");
  }

  async chooseLevel(id: number) {
    await this.level.click();
    await this.press(`OPTION_${id}`);
    await this.goBack();
  }
}
