import type { Page } from "@playwright/test";

/** Where learners change their e-mail address and password. */
export class SecurityPage {
  readonly changeEmail;

  constructor(private readonly page: Page) {
    this.changeEmail = page.getByTestId("CHANGE_EMAIL_BTN");
  }

  async open() {
    await this.page.getByTestId("MORE_BTN").click();
    await this.page.getByTestId("SECURITY_BTN").click();
  }

  /** Then the app asks the former guest for a password. */
  async changeEmailOfGuest(email: string) {
    await this.changeEmail.click();
    await this.page.getByTestId("SHOW_GUEST_PASSWORD_BTN").click();
    await this.page.getByTestId("NEW_EMAIL_INPUT").fill(email);
    await this.save();
  }

  async choosePassword(password: string) {
    await this.page.getByTestId("NEW_PASSWORD_INPUT").fill(password);
    await this.page.getByTestId("CONFIRM_NEW_PASSWORD_INPUT").fill(password);
    await this.save();
  }

  private async save() {
    await this.page.getByTestId("SAVE_BTN").filter({ visible: true }).click();
    await this.page.getByTestId("SUCCESS_DIALOG").getByTestId("OKAY_BTN").click();
  }
}
