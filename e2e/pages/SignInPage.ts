import { expect, type Page } from "@playwright/test";

export class SignInPage {
  readonly email;
  readonly password;
  /** What the form says about a field. */
  readonly reason;

  constructor(private readonly page: Page) {
    const screen = page.getByTestId("SIGN_IN_SCREEN");
    this.email = screen.getByTestId("EMAIL_INPUT");
    this.password = screen.getByTestId("PASSWORD_INPUT");
    this.reason = screen.getByRole("alert");
  }

  async open() {
    await this.page.goto("/");
    await this.page.getByTestId("LOGIN_BTN").click();
  }

  /** With the return key alone, which goes on to the next field and then sends the form. */
  async signIn(email: string, password: string) {
    await this.email.fill(email);
    await this.email.press("Enter");
    await expect(this.password).toBeFocused();
    await this.password.fill(password);
    await this.password.press("Enter");
  }

  async signUp(email: string) {
    await this.page.getByTestId("SIGN_IN_SCREEN").getByTestId("SIGN_UP_BTN").click();
    const screen = this.page.getByTestId("SIGN_UP_SCREEN");
    await screen.getByTestId("EMAIL_INPUT").fill(email);
    await screen.getByTestId("SIGN_UP_BTN").click();
    await this.page.getByTestId("SIGN_UP_EMAIL_SCREEN").getByTestId("SIGN_IN_BTN").click();
  }

  async requestNewPassword() {
    await this.page.getByTestId("FORGOT_PASSWORD_BTN").click();
    await this.page.getByTestId("SUBMIT_BTN").click();
    await this.page.getByTestId("SUCCESS_DIALOG").getByTestId("OKAY_BTN").click();
  }
}
