import { AppPage } from "./AppPage";
import { getPlaceOf } from "./getPlaceOf";
import { PracticePage } from "./PracticePage";

/** The reader of the learner's own texts, and their shelf on the Practice tab. */
export class TextReaderPage extends AppPage {
  /** The word that was touched, found or spoken. */
  readonly marked = this.page.getByTestId("MARKED_TEXT");
  readonly position = this.page.getByTestId("PAGE_POSITION");

  /** Starts the first text of a learner who has none. */
  async write(text: string) {
    await new PracticePage(this.page).open();
    await this.page.getByRole("tab", { name: "Texts" }).click();
    await this.page.getByRole("button", { name: "Add a text" }).click();
    await this.press("WRITE_TEXT_BTN");
    await this.page.getByTestId("EDIT_TEXT_INPUT").fill(text);
    await this.press("SAVE_EDIT_BTN");
  }

  /** Touches the word in the line that holds it. */
  async tap(word: string) {
    const line = this.page.getByTestId("TEXT_PAGE").getByText(word).first();
    await line.click({ position: await getPlaceOf(word, line), force: true });
  }

  async search(text: string) {
    await this.press("SEARCH_TEXT_BTN");
    await this.page.getByTestId("SEARCH_INPUT").fill(text);
    await this.page.getByTestId("SEARCH_RESULT").first().click();
  }

  async openSaved(title: string) {
    await this.page.getByTestId("SHELF_LIST").getByText(title).click();
  }
}
