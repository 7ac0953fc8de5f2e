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

  /** Turns over switches of the word library's cards, and ends on the Profile tab. */
  async toggleOnCards(...switches: string[]) {
    await this.press("SETTINGS_BTN");
    await this.press("WORD_STORE_MODE_BTN");
    for (const id of switches) await this.press(id);
    await this.goBack();
    await this.page.getByTestId("WORD_STORE_SETTING_SCREEN").waitFor({ state: "detached" });
    await this.goBack();
  }

  /** Ends on the page that tells the new choice. */
  async toggleDataSharing() {
    await this.press("SETTINGS_BTN");
    await this.press("DATA_SHARING_BTN");
    await this.page.getByTestId("DATA_SHARING_SCREEN").getByTestId("DATA_SHARING_BTN").click();
  }

  async chooseLevel(id: number) {
    await this.level.click();
    await this.press(`OPTION_${id}`);
    await this.goBack();
  }
}
