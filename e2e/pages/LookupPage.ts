import { AppPage } from "./AppPage";

/** The card of a looked-up word, the dictionary behind it, and the translator. */
export class LookupPage extends AppPage {
  readonly meaning = this.page.getByTestId("LOOKUP_MEANING").last();
  readonly card = this.page.getByTestId("LOOKUP_CARD").last();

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
}
