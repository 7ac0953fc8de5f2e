import { AppPage } from "./AppPage";

/** The ready-made words that learners copy into their own word books. */
export class WordLibraryPage extends AppPage {
  readonly words = this.page.getByTestId("TRANSLATION_AND_PUBLIC_VOCABULARY_LIST");
  readonly set = this.page.getByTestId("PUBLIC_SET_DETAIL_SCREEN");
  readonly message = this.page.getByRole("status");

  async open() {
    await this.press("FIND_WORDS_BTN");
  }

  async search(text: string) {
    const input = this.page.getByTestId("LIBRARY_SCREEN").getByTestId("SEARCH_INPUT");
    await input.fill(text);
    await input.press("Enter");
  }

  async showTopics() {
    await this.press("VIEW_SEARCH_SET_RESULT_BTN");
  }

  async openSet(name: string) {
    await this.press(`VIEW_DETAIL_BTN_BY_SET_TITLE_${name}`);
  }

  /** The first set that is opened on a device explains the add button of its first word. */
  async answerTutorial(answer: "add" | "close") {
    await this.press(answer === "add" ? "TUTORIAL_ADD_BTN" : "TUTORIAL_CLOSE_BTN");
  }

  async addWord(word: string) {
    await this.press(`ADD_VOCABULARY_BTN_BY_VOCABULARY_TEXT_${word}`);
  }

  async addAll() {
    await this.press("ADD_ALL_BTN");
    await this.press("CONFIRM_ADD_ALL_BTN");
  }

  /** The word book that the last word went to. */
  async view() {
    await this.message.getByTestId("SNACK_BAR_ACTION").click();
  }
}
