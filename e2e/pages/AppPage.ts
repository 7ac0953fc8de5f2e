import type { Page } from "@playwright/test";

/** What the page objects share. Each one offers a part of the app in the words of its learners. */
export abstract class AppPage {
  constructor(protected readonly page: Page) {}

  /** The screens below the open one stay in the page, so the last button in view is the one meant. */
  async press(testId: string) {
    await this.page.getByTestId(testId).filter({ visible: true }).last().click();
  }

  /** Ends when the screen is gone: the next press must not meet its button again. */
  async goBack() {
    const button = this.page.getByTestId("BACK_BTN").filter({ visible: true }).last();
    const element = await button.elementHandle();
    await button.click();
    await element?.waitForElementState("hidden");
  }
}
