import type { Page } from "@playwright/test";

export class ProfilePage {
  readonly tab;
  readonly account;
  readonly language;
  readonly reminder;

  constructor(private readonly page: Page) {
    this.tab = page.getByTestId("MORE_BTN");
    this.account = page.getByTestId("PROFILE_HEADER");
    this.reminder = page.getByTestId("REMINDER_BTN");
    this.language = page.getByTestId("LANGUAGE_DISPLAY_BTN");
  }

  async open() {
    await this.tab.click();
  }

  /** Leaving the screen keeps the choice. */
  async chooseLanguage(name: "English" | "Tiếng Việt" | "中文") {
    await this.language.click();
    await this.page.getByTestId(`OPTION_${name}`).click();
    await this.goBack();
  }

  async remindInTheEvening(hour: number) {
    await this.reminder.click();
    await this.page.getByTestId("REMINDER_TOGGLE_BTN").click();
    await this.page.getByTestId("SET_TIME_BTN").click();
    await this.page.getByTestId("PM").click();
    await this.page.getByTestId(`HOUR_${hour}`).click();
    await this.goBack();
  }

  async goBack() {
    await this.page.getByTestId("BACK_BTN").filter({ visible: true }).click();
  }

  /** Guests have an address too, which only the security screen shows. */
  async readEmail(): Promise<string> {
    await this.page.getByTestId("SECURITY_BTN").click();
    const row = await this.page.getByTestId("CHANGE_EMAIL_BTN").innerText();
    await this.goBack();
    return /\S+@\S+/.exec(row)?.[0] ?? "";
  }

  async logOut() {
    await this.page.getByTestId("LOG_OUT_BTN").click();
    await this.page.getByTestId("YES_BTN").click();
  }
}
