import { AppPage } from "./AppPage";
import { getPlaceOf } from "./getPlaceOf";
import { PracticePage } from "./PracticePage";

/** The reader of the learner's own texts, and their shelf on the Practice tab. */
export class TextReaderPage extends AppPage {
  /** The word that was touched, found or spoken. */
  readonly marked = this.page.getByTestId("MARKED_TEXT");
  readonly position = this.page.getByTestId("PAGE_POSITION");

  async openShelf() {
    await new PracticePage(this.page).open();
    await this.page.getByRole("tab", { name: "Texts" }).click();
  }

  /** Starts the first text of a learner who has none. */
  async paste(text: string) {
    await this.page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
    await this.page.evaluate((copied) => navigator.clipboard.writeText(copied), text);
    await this.openShelf();
    await this.page.getByRole("button", { name: "Add a text" }).click();
    await this.press("GOT_IT_BTN");
    // The text takes no touches while the explanation closes.
    await this.page.getByTestId("GOT_IT_BTN").waitFor({ state: "detached" });
    await this.page.getByTestId("TOUCH_REST").first().waitFor({ state: "detached" });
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

  async save(title: string) {
    await this.press("SAVE_TEXT_BTN");
    await this.page.getByTestId("TEXT_NAME_INPUT").fill(title);
    await this.press("SAVE_BTN");
    await this.press("OKAY_BTN");
  }

  async openSaved(title: string) {
    await this.page.getByTestId("SHELF_LIST").getByText(title).click();
  }
}
