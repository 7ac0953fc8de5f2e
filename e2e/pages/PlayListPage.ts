import type { Page } from "@playwright/test";

/** The learner's own lists of videos, and the ways into them. */
export class PlayListPage {
  readonly videos;
  readonly hits;

  constructor(private readonly page: Page) {
    this.videos = page.getByTestId("VIDEO_LIST_SETTING_SCREEN").getByTestId("VIDEO_LIST");
    this.hits = page.getByTestId("WORD_STORE_SETTING_SCREEN").getByTestId("VIDEO_LIST");
  }

  /** Outside the catalogue. */
  async search(text: string) {
    await this.page.getByTestId("YOUTUBE_BTN").click();
    await this.page.getByTestId("SEARCH_INPUT").fill(text);
    await this.page.getByTestId("SEARCH_INPUT").press("Enter");
  }

  async open(title: string) {
    await this.hits.getByText(title).click();
  }

  /** Puts the open video into a playlist that does not exist yet, and shows it. */
  async saveToNewList(name: string) {
    await this.page.getByTestId("ADD_TO_LIST_BTN").click();
    await this.page.getByTestId("NEW_PLAY_LIST_BTN").click();
    await this.page.getByTestId("NEW_CREATE_INPUT").fill(name);
    await this.page.getByTestId("CREATE_BTN").click();
    await this.page.getByRole("checkbox", { name, checked: true }).waitFor();
    await this.page.getByTestId("DONE_BTN").click();
    await this.page.getByText("Open", { exact: true }).click();
  }
}
