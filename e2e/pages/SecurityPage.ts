import { AppPage } from "./AppPage";

/** Where learners change their e-mail address and password. */
export class SecurityPage extends AppPage {
  readonly changeEmail = this.page.getByTestId("CHANGE_EMAIL_BTN");

  async open() {
    await this.press("MORE_BTN");
    await this.press("SECURITY_BTN");
  }

  /** Then the app asks the former guest for a password. */
  async changeEmailOfGuest(email: string) {
    await this.changeEmail.click();
    await this.press("SHOW_GUEST_PASSWORD_BTN");
    await this.page.getByTestId("NEW_EMAIL_INPUT").fill(email);
    await this.save();
  }

  async choosePassword(password: string) {
    await this.page.getByTestId("NEW_PASSWORD_INPUT").fill(password);
    await this.page.getByTestId("CONFIRM_NEW_PASSWORD_INPUT").fill(password);
    await this.save();
  }

  private async save() {
    await this.press("SAVE_BTN");
    await this.page.getByTestId("SUCCESS_DIALOG").getByTestId("OKAY_BTN").click();
  }
}
