import type { Page } from "@playwright/test";

/** The reader of web pages and articles, and the list of the learner's own sites. */
export class WebReaderPage {
  readonly article;
  readonly bookmarks;
  readonly sites;

  constructor(private readonly page: Page) {
    this.article = page.frameLocator('[data-testid="READER_SEARCH_SCREEN"] iframe').getByRole("article");
    this.bookmarks = page.getByTestId("MY_BOOK_MARK_SCREEN");
    this.sites = page.getByTestId("FAVORITE_SITE_SCREEN");
  }

  /** Opens an article from the news on the Material tab. */
  async openNews(title: string) {
    await this.openFeed();
    await this.page.getByText(title).filter({ visible: true }).first().click();
  }

  /** Opens the reader with its address box. */
  async openEmpty() {
    await this.openFeed();
    await this.press("SEARCH_BTN");
  }

  /** Touches a word of the article. */
  async tap(word: string) {
    const place = await this.article.evaluate((element, sought) => {
      const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
      for (let node = walker.nextNode(); node; node = walker.nextNode()) {
        const start = node.textContent?.indexOf(sought) ?? -1;
        if (start < 0) continue;
        const range = document.createRange();
        range.setStart(node, start);
        range.setEnd(node, start + sought.length);
        const { x, y, width, height } = range.getBoundingClientRect();
        const origin = element.getBoundingClientRect();
        return { x: x + width / 2 - origin.x, y: y + height / 2 - origin.y };
      }
      throw new Error(`"${sought}" is not in the article.`);
    }, word);
    await this.article.click({ position: place });
  }

  async goTo(address: string) {
    const input = this.page.getByTestId("FILTER_SEARCH");
    await input.fill(address);
    await input.press("Enter");
  }

  async press(testId: string) {
    await this.page.getByTestId(testId).filter({ visible: true }).last().click();
  }

  private async openFeed() {
    await this.page.getByTestId("MANAGE_BTN").filter({ hasText: "Material" }).click();
    await this.press("READ_TAB");
  }
}
