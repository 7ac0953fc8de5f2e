import type { Page } from "@playwright/test";

/** The card of a looked-up word, the dictionary behind it, and the translator. */
export class LookupPage {
  readonly meaning;
  readonly card;

  constructor(private readonly page: Page) {
    this.card = page.getByTestId("LOOKUP_CARD").last();
    this.meaning = page.getByTestId("LOOKUP_MEANING").last();
  }

  async translate(text: string) {
    const input = this.page.getByTestId("TRANSLATE_INPUT");
    if (!(await input.isVisible())) await this.press("TRANSLATE_BTN");
    await input.fill(text);
    await input.press("Enter");
  }

  /** Looks up a word of the text that is shown. */
  async tap(word: string) {
    await this.page.getByText(word, { exact: true }).filter({ visible: true }).last().click();
  }

  async press(testId: string) {
    await this.page.getByTestId(testId).filter({ visible: true }).last().click();
  }
}
