/*
 * Drives the sign-in form, and the ways from it to a new account and a new password. Call open
 * first: the other methods start from the screen on which it ends.
 */
import { expect } from "@playwright/test";
import { AppPage } from "./AppPage";

export class SignInPage extends AppPage {
  private readonly form = this.page.getByTestId("SIGN_IN_SCREEN");
  readonly email = this.form.getByTestId("EMAIL_INPUT");
  readonly password = this.form.getByTestId("PASSWORD_INPUT");
  /** What the form says about a field. */
  readonly reason = this.form.getByRole("alert");

  async open() {
    await this.page.goto("/");
    await this.press("LOGIN_BTN");
  }

  /** With the return key alone, which goes on to the next field and then sends the form. */
  async signIn(email: string, password: string) {
    await this.email.fill(email);
    await this.email.press("Enter");
    // Without this check the journey would pass even if the return key led nowhere, because fill
    // focuses the field by itself.
    await expect(this.password).toBeFocused();
    await this.password.fill(password);
    await this.password.press("Enter");
  }

  async signUp(email: string) {
    await this.form.getByTestId("SIGN_UP_BTN").click();
    // Both screens have an EMAIL_INPUT and a SIGN_UP_BTN, so each is sought inside its own screen.
    const screen = this.page.getByTestId("SIGN_UP_SCREEN");
    await screen.getByTestId("EMAIL_INPUT").fill(email);
    await screen.getByTestId("SIGN_UP_BTN").click();
    await this.page.getByTestId("SIGN_UP_EMAIL_SCREEN").getByTestId("SIGN_IN_BTN").click();
  }

  async requestNewPassword() {
    await this.press("FORGOT_PASSWORD_BTN");
    await this.press("SUBMIT_BTN");
    await this.page.getByTestId("SUCCESS_DIALOG").getByTestId("OKAY_BTN").click();
  }
}
