import { expect } from "@playwright/test";
import { AppPage } from "./AppPage";

/** The tab with everything to watch and to read. */
export class MaterialPage extends AppPage {
  readonly watched = this.page.getByTestId("WATCHED_LIST");
  readonly hits = this.page.getByTestId("HOME_SEARCH_SCREEN").getByTestId("VIDEO_LIST");

  /** Whoever opens it for the first time says what they like. */
  async open() {
    await this.press("MANAGE_BTN");
    await this.page.getByTestId("FAVORITE_TOPIC_SCREEN").getByText("Nature").click();
    await this.goBack();
  }

  getTopic(id: string) {
    return this.page.getByTestId(`CATEGORY_${id}`);
  }

  async openCollection(id: string) {
    await this.press(`COLLECTION_${id}`);
  }

  /** Starts the open collection, and leaves both again. */
  async watchFirst() {
    await this.page.getByTestId("COURSE_DETAIL_SCREEN").getByTestId("ACTION_BTN").click();
    await this.press("WATCH_BTN");
    // Whoever leaves before the video has come has not watched it.
    await expect(this.page.getByTestId("PLAY_BTN")).toBeEnabled();
    for (const screen of ["VIDEO_DETAIL_SCREEN", "VIDEO_INFO_SCREEN", "COURSE_DETAIL_SCREEN"]) {
      await this.page.goBack();
      await this.page.getByTestId(screen).waitFor({ state: "detached" });
    }
  }

  async search(text: string) {
    await this.page.getByTestId("MATERIAL_SCREEN").getByTestId("SEARCH_BTN").click();
    await this.page.getByTestId("SEARCH_INPUT").fill(text);
  }
}
