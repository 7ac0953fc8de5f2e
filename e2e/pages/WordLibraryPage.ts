import type { Page } from "@playwright/test";

/** The ready-made words that learners copy into their own word books. */
export class WordLibraryPage {
  readonly words;
  readonly set;
  readonly message;

  constructor(private readonly page: Page) {
    this.words = page.getByTestId("TRANSLATION_AND_PUBLIC_VOCABULARY_LIST");
    this.set = page.getByTestId("PUBLIC_SET_DETAIL_SCREEN");
    this.message = page.getByRole("status");
  }

  async open() {
    await this.page.getByTestId("FIND_WORDS_BTN").click();
  }

  async search(text: string) {
    const input = this.page.getByTestId("LIBRARY_SCREEN").getByTestId("SEARCH_INPUT");
    await input.fill(text);
    await input.press("Enter");
  }

  async showTopics() {
    await this.page.getByTestId("VIEW_SEARCH_SET_RESULT_BTN").click();
  }

  async openSet(name: string) {
    await this.page.getByTestId(`VIEW_DETAIL_BTN_BY_SET_TITLE_${name}`).click();
  }

  async addWord(word: string) {
    await this.page.getByTestId(`ADD_VOCABULARY_BTN_BY_VOCABULARY_TEXT_${word}`).click();
  }

  async addAll() {
    await this.page.getByTestId("ADD_ALL_BTN").click();
    await this.page.getByTestId("CONFIRM_ADD_ALL_BTN").click();
  }

  /** The word book that the last word went to. */
  async view() {
    await this.message.getByTestId("SNACK_BAR_ACTION").click();
  }
}
