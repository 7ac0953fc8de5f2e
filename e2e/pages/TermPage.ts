/*
 * Takes a learner through a word's life: into a book, onto the form by way of the dictionary, and
 * back to its detail. Adding and renaming share one form and one save step. rename starts from a
 * word that open has shown, as its menu belongs to that word.
 */
import { expect } from "@playwright/test";
import { AppPage } from "./AppPage";

/** Adding words, reading about them and changing them. */
export class TermPage extends AppPage {
  readonly detail = this.page.getByTestId("TERM_DETAIL_SCREEN");
  private readonly form = this.page.getByTestId("ADD_VOCABULARY_SCREEN");

  async openBook(name: string) {
    await this.page.getByTestId("WORD_BOOK_LIST").getByText(name).click();
  }

  /** With the first meaning that the dictionary knows. */
  async addFromDictionary(term: string) {
    await this.press("ADD_VOCABULARY_BTN");
    await this.form.getByTestId("VOCABULARY_TEXT_INPUT").fill(term);
    await this.form.getByTestId("DICTIONARY_BTN").click();
    await this.press("ADD_DEFINITION_FROM_DICTIONARY_BY_INDEX_0");
    await this.press("CLOSE_PICKER_BTN");
    await this.save();
    // The form is ready for the next word.
    await expect(this.form.getByTestId("VOCABULARY_TEXT_INPUT")).toHaveValue("");
    await expect(this.form.getByTestId("VOCABULARY_TEXT_INPUT")).toBeFocused();
    await this.goBack();
  }

  async open(term: string) {
    // By default a text also matches inside longer ones, so "tea" would find "teapot" too.
    await this.page.getByText(term, { exact: true }).click();
  }

  async rename(term: string) {
    await this.press("ACTION_BTN");
    await this.press("EDIT_BTN");
    // fill replaces the old term instead of adding to it.
    await this.form.getByTestId("VOCABULARY_TEXT_INPUT").fill(term);
    await this.save();
  }

  private async save() {
    await this.press("SAVE_BTN");
  }
}
