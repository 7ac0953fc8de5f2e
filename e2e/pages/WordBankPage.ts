/*
 * Works on the learner's word books and the words in them. open leads to the list of books,
 * openBook from there to the words of one. Deleting a word brings up the message whose action undo
 * presses.
 */
import { AppPage } from "./AppPage";

export class WordBankPage extends AppPage {
  readonly books = this.page.getByTestId("CATEGORY_LIST");
  readonly words = this.page.getByTestId("VOCABULARY_LIST");
  readonly message = this.page.getByRole("status");

  async open() {
    await this.press("ALL_WORD_BOOKS_BTN");
  }

  async addBook(name: string) {
    await this.press("ADD_WORD_BOOK_BTN");
    await this.page.getByTestId("WORD_BOOK_NAME_INPUT").fill(name);
    await this.page.getByTestId("ADD_WORDBOOK_CONTAINER").getByTestId("SAVE_BTN").click();
  }

  async moveWords(from: string, to: string) {
    // The name becomes part of the test id, so it must be spelled just as the book's own.
    await this.press(`SHOW_ACTION_MENU_BTN_BY_CATEGORY_NAME_${from}`);
    await this.press("RECATEGORIZE_TERMS_BTN");
    await this.press(`SELECT_BTN_BY_CATEGORY_NAME_${to}`);
    await this.page.getByTestId("CATEGORIZE_TOP_BAR").getByTestId("SAVE_BTN").click();
  }

  async openBook(name: string) {
    await this.press(`VIEW_DETAIL_BTN_BY_CATEGORY_NAME_${name}`);
  }

  async deleteWord(word: string) {
    await this.press(`SHOW_ACTION_MENU_BTN_BY_VOCABULARY_TERM_${word}`);
    await this.press("DELETE_BTN");
  }

  async undo() {
    // The action is sought within the message, so undo works only while that is shown.
    await this.message.getByTestId("SNACK_BAR_ACTION").click();
  }

  async find(text: string) {
    await this.page.getByTestId("CATEGORY_DETAIL_SEARCH_INPUT").fill(text);
  }
}
