import type { Page } from "@playwright/test";

export class WordBankPage {
  readonly books;
  readonly words;
  readonly message;

  constructor(private readonly page: Page) {
    this.books = page.getByTestId("CATEGORY_LIST");
    this.words = page.getByTestId("VOCABULARY_LIST");
    this.message = page.getByRole("status");
  }

  async open() {
    await this.page.getByTestId("ALL_WORD_BOOKS_BTN").click();
  }

  async addBook(name: string) {
    await this.page.getByTestId("ADD_WORD_BOOK_BTN").click();
    await this.page.getByTestId("BOOK_NAME_INPUT").fill(name);
    await this.page.getByTestId("SAVE_BOOK_NAME_BTN").click();
  }

  async moveWords(from: string, to: string) {
    await this.page.getByTestId(`SHOW_ACTION_MENU_BTN_BY_CATEGORY_NAME_${from}`).click();
    await this.page.getByTestId("RECATEGORIZE_TERMS_BTN").click();
    await this.page.getByTestId(`SELECT_BTN_BY_CATEGORY_NAME_${to}`).click();
    await this.page.getByTestId("CATEGORIZE_TOP_BAR").getByTestId("SAVE_BTN").click();
  }

  async openBook(name: string) {
    await this.page.getByTestId(`VIEW_DETAIL_BTN_BY_CATEGORY_NAME_${name}`).click();
  }

  async deleteWord(word: string) {
    await this.page.getByTestId(`SHOW_ACTION_MENU_BTN_BY_VOCABULARY_TERM_${word}`).click();
    await this.page.getByTestId("DELETE_BTN").click();
  }

  async undo() {
    await this.message.getByTestId("SNACK_BAR_ACTION").click();
  }

  async find(text: string) {
    await this.page.getByTestId("CATEGORY_DETAIL_SEARCH_INPUT").fill(text);
  }
}
