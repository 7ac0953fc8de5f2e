/*
 * Changes language, theme and reminder from the profile tab, and logs out there. Call open first,
 * as the other methods start on that tab; chooseLanguage and remindInTheEvening go back at their
 * end.
 */
import { AppPage } from "./AppPage";

export class ProfilePage extends AppPage {
  readonly tab = this.page.getByTestId("MORE_BTN");
  readonly account = this.page.getByTestId("PROFILE_HEADER");
  readonly language = this.page.getByTestId("LANGUAGE_DISPLAY_BTN");
  readonly reminder = this.page.getByTestId("REMINDER_BTN");

  async open() {
    await this.tab.click();
  }

  /** Leaving the screen keeps the choice. */
  async chooseLanguage(name: "English" | "Tiếng Việt" | "中文") {
    await this.language.click();
    await this.press(`OPTION_${name}`);
    await this.goBack();
  }

  async chooseTheme(name: "Dark" | "System") {
    await this.press("DARK_MODE_BTN");
    await this.press(`OPTION_${name}`);
  }

  async remindInTheEvening(hour: number) {
    await this.reminder.click();
    await this.press("REMINDER_TOGGLE_BTN");
    await this.press("SET_TIME_BTN");
    // The hour is one from 1 to 11: 8 presses HOUR_20, while 12 would ask for HOUR_24.
    await this.press(`HOUR_${hour + 12}`);
    await this.goBack();
  }

  async logOut() {
    await this.press("LOG_OUT_BTN");
    await this.press("YES_BTN");
  }
}
