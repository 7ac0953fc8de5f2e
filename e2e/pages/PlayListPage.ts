import { expect } from "@playwright/test";
import { AppPage } from "./AppPage";

/** The learner's own lists of videos, and the ways into them. */
export class PlayListPage extends AppPage {
  readonly videos = this.page.getByTestId("VIDEO_LIST_SETTING_SCREEN").getByTestId("VIDEO_LIST");
  readonly hits = this.page.getByTestId("WORD_STORE_SETTING_SCREEN").getByTestId("VIDEO_LIST");
  readonly lists = this.page.getByTestId("VIDEO_PLAY_LIST_SCREEN");
  readonly kept = this.page.getByTestId("VIDEO_MY_LIST_SCREEN").getByTestId("VIDEO_LIST");

  /** Outside the catalogue. */
  async search(text: string) {
    await this.press("YOUTUBE_BTN");
    await this.page.getByTestId("SEARCH_INPUT").fill(text);
    await this.page.getByTestId("SEARCH_INPUT").press("Enter");
  }

  async open(title: string) {
    await this.hits.getByText(title).click();
  }

  async rename(name: string, newName: string) {
    await this.lists.getByLabel(`More for “${name}”`).click();
    await this.press("RENAME_PLAY_LIST_BTN");
    await expect(this.page.getByTestId("BOOK_NAME_INPUT")).toBeFocused();
    await this.page.getByTestId("BOOK_NAME_INPUT").fill(newName);
    await this.press("SAVE_BOOK_NAME_BTN");
  }

  /** Puts the open video into a list, or takes it out. */
  async toggle(name: string, checked: boolean) {
    await this.press("ADD_TO_LIST_BTN");
    await this.page.getByRole("checkbox", { name, checked: !checked }).click();
    await this.page.getByRole("checkbox", { name, checked }).waitFor();
    await this.press("DONE_BTN");
    await this.page.getByTestId("PLAY_LIST_ADD_SCREEN").waitFor({ state: "detached" });
  }

  /** Puts the open video into a playlist that does not exist yet, and shows it. */
  async saveToNewList(name: string) {
    await this.press("ADD_TO_LIST_BTN");
    await this.press("NEW_PLAY_LIST_BTN");
    await this.page.getByTestId("NEW_CREATE_INPUT").fill(name);
    await this.press("CREATE_BTN");
    await this.page.getByRole("checkbox", { name, checked: true }).waitFor();
    await this.press("DONE_BTN");
    await this.page.getByText("Open", { exact: true }).click();
    await this.videos.waitFor();
  }
}
