import type { Page } from "@playwright/test";
import { PracticePage } from "./PracticePage";

/** The reader of the learner's own texts, and their shelf on the Practice tab. */
export class TextReaderPage {
  /** The word that was touched, found or spoken. */
  readonly marked;
  readonly position;

  constructor(private readonly page: Page) {
    this.marked = page.getByTestId("MARKED_TEXT");
    this.position = page.getByTestId("PAGE_POSITION");
  }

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
    const place = await line.evaluate((element, sought) => {
      const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
      for (let node = walker.nextNode(); node; node = walker.nextNode()) {
        const start = node.textContent?.indexOf(sought) ?? -1;
        if (start < 0) continue;
        const range = document.createRange();
        range.setStart(node, start);
        range.setEnd(node, start + sought.length);
        const { x, y, width, height } = range.getBoundingClientRect();
        return { x: x + width / 2, y: y + height / 2 };
      }
      throw new Error(`"${sought}" is not in the line.`);
    }, word);
    await this.page.mouse.click(place.x, place.y);
  }

  async search(text: string) {
    await this.press("SEARCH_TEXT_BTN");
    await this.page.getByTestId("SEARCH_INPUT").fill(text);
    await this.page.getByTestId("SEARCH_RESULT").first().click();
  }

  async openSaved(title: string) {
    await this.page.getByTestId("SHELF_LIST").getByText(title).click();
  }

  async press(testId: string) {
    await this.page.getByTestId(testId).filter({ visible: true }).last().click();
  }
}
