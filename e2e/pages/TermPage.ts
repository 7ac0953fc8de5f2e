import type { Page } from "@playwright/test";

/** Adding words, reading about them and changing them. */
export class TermPage {
  readonly detail;
  private readonly form;

  constructor(private readonly page: Page) {
    this.detail = page.getByTestId("TERM_DETAIL_SCREEN");
    this.form = page.getByTestId("ADD_VOCABULARY_SCREEN");
  }

  async openBook(name: string) {
    await this.page.getByTestId("WORD_BOOK_LIST").getByText(name).click();
  }

  /** With the first meaning that the dictionary knows. */
  async addFromDictionary(term: string) {
    await this.page.getByTestId("ADD_VOCABULARY_BTN").click();
    await this.form.getByTestId("VOCABULARY_TEXT_INPUT").fill(term);
    await this.form.getByTestId("DICTIONARY_BTN").click();
    await this.page.getByTestId("ADD_DEFINITION_FROM_DICTIONARY_BY_INDEX_0").click();
    await this.page.getByTestId("CLOSE_PICKER_BTN").click();
    await this.save();
  }

  async open(term: string) {
    await this.page.getByText(term, { exact: true }).click();
  }

  async rename(term: string) {
    await this.page.getByTestId("ACTION_BTN").filter({ visible: true }).click();
    await this.page.getByTestId("EDIT_BTN").click();
    await this.form.getByTestId("VOCABULARY_TEXT_INPUT").fill(term);
    await this.save();
  }

  private async save() {
    await this.page.getByTestId("SAVE_BTN").filter({ visible: true }).click();
  }
}
