import type { Page } from "@playwright/test";

/** The learner's word books, and the languages that they learn. */
export class PracticePage {
  readonly wordBook;
  readonly wordBooks;

  constructor(private readonly page: Page) {
    this.wordBook = page.getByTestId("WORD_BOOK_CARD");
    this.wordBooks = page.getByTestId("WORD_BOOK_LIST");
  }

  async open() {
    await this.page.getByTestId("LEARN_BTN").click();
  }

  async addLanguage(name: string) {
    await this.page.getByTestId("SHOW_SET_SELECTION_MENU_BTN").click();
    await this.page.getByTestId("ADD_SET_BTN").click();
    await this.page.getByTestId("LANGUAGE_SEARCH_INPUT").fill(name);
    await this.page.getByTestId(`SELECT_LANGUAGE_BTN_BY_LANGUAGE_NAME_${name}`).click();
  }

  async deleteLanguage(name: string) {
    await this.page.getByTestId("SHOW_SET_SELECTION_MENU_BTN").click();
    await this.page.getByTestId("MANAGE_BTN").filter({ hasText: "Manage" }).click();
    await this.page.getByTestId(`SET_OPTIONS_BTN_BY_NAME_${name}`).click();
    await this.page.getByTestId("DELETE_BTN").click();
  }

  async leaveLanguages() {
    await this.page.getByTestId("BACK_BTN").filter({ visible: true }).click();
  }
}
