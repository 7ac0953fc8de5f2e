/*
 * Opens the Practice tab, from which AiPage and DocumentPage go on, and adds or deletes a language
 * through the set menu.
 */
import { AppPage } from "./AppPage";

/** The learner's word books, and the languages that they learn. */
export class PracticePage extends AppPage {
  readonly wordBook = this.page.getByTestId("WORD_BOOK_CARD");
  readonly wordBooks = this.page.getByTestId("WORD_BOOK_LIST");
  readonly notFetched = this.page.getByText("We couldn't load the words from your account");

  async open() {
    await this.press("LEARN_BTN");
  }

  async addLanguage(name: string) {
    await this.press("SHOW_SET_SELECTION_MENU_BTN");
    await this.press("ADD_SET_BTN");
    await this.page.getByTestId("LANGUAGE_SEARCH_INPUT").fill(name);
    // The name is part of the button's id, so a shortened one finds nothing.
    await this.press(`SELECT_LANGUAGE_BTN_BY_LANGUAGE_NAME_${name}`);
  }

  async deleteLanguage(name: string) {
    await this.press("SHOW_SET_SELECTION_MENU_BTN");
    // MaterialPage.open presses a button with this id too, so the text tells them apart.
    await this.page.getByTestId("MANAGE_BTN").filter({ hasText: "Manage" }).click();
    await this.press(`SET_OPTIONS_BTN_BY_NAME_${name}`);
    await this.press("DELETE_BTN");
  }
}
