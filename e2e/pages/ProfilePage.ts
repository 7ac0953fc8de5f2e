import type { Page } from "@playwright/test";

export class ProfilePage {
  readonly tab;
  readonly account;
  readonly language;

  constructor(private readonly page: Page) {
    this.tab = page.getByTestId("MORE_BTN");
    this.account = page.getByTestId("ACCOUNT_ROW");
    this.language = page.getByTestId("LANGUAGE_ROW");
  }

  async open() {
    await this.tab.click();
  }

  async chooseLanguage(code: "en" | "vi" | "zh") {
    await this.language.click();
    await this.page.getByTestId(`LANGUAGE_${code}`).click();
  }

  /** Guests have an address too, which only the security screen shows. */
  async readEmail(): Promise<string> {
    await this.page.getByTestId("SECURITY_ROW").click();
    const row = await this.page.getByTestId("CHANGE_EMAIL_BTN").innerText();
    await this.page.getByTestId("BACK_BTN").filter({ visible: true }).click();
    return /\S+@\S+/.exec(row)?.[0] ?? "";
  }

  async logOut() {
    await this.page.getByTestId("LOG_OUT_BTN").click();
    await this.page.getByTestId("OKAY_BTN").click();
  }
}
