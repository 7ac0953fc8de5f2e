import { AppPage } from "./AppPage";
import { getPlaceOf } from "./getPlaceOf";

/** The reader of web pages and articles, and the list of the learner's own sites. */
export class WebReaderPage extends AppPage {
  readonly article = this.page
    .frameLocator('[data-testid="READER_SEARCH_SCREEN"] iframe')
    .getByRole("article");
  readonly bookmarks = this.page.getByTestId("MY_BOOK_MARK_SCREEN");

  /** Opens an article from the news on the Material tab. */
  /** Another article is on top each day, so the news are narrowed to the one that is wanted. */
  async openNews(title: string) {
    await this.page.route(/\/news-learn\?/, async (route) => {
      const response = await route.fetch({
        url: route
          .request()
          .url()
          .replace(/limit=\d+/, "limit=99"),
      });
      const news: { title: string }[] = await response.json();
      await route.fulfill({ response, json: news.filter((article) => article.title === title) });
    });
    await this.openFeed();
    await this.page.getByText(title).filter({ visible: true }).first().click();
  }

  /** Opens the reader with its address box. */
  async openEmpty() {
    await this.openFeed();
    await this.press("SEARCH_BTN");
  }

  async openAddress(address: string) {
    await this.openEmpty();
    const box = this.page.getByTestId("READER_SEARCH_SCREEN").getByTestId("FILTER_SEARCH");
    await box.fill(address);
    await box.press("Enter");
  }

  /** Touches a word of the article. */
  async tap(word: string) {
    await this.article.click({ position: await getPlaceOf(word, this.article) });
  }

  private async openFeed() {
    await this.page.getByTestId("MANAGE_BTN").filter({ hasText: "Material" }).click();
    await this.press("READ_TAB");
  }
}
