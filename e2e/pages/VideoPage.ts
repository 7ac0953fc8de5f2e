import type { Page } from "@playwright/test";

export class VideoPage {
  readonly line;
  readonly lines;
  readonly card;
  readonly playButton;

  constructor(private readonly page: Page) {
    this.line = page.getByTestId("CURRENT_LINE");
    this.lines = page.getByTestId("LINE_LIST");
    this.card = page.getByTestId("LOOKUP_CARD");
    this.playButton = page.getByTestId("PLAY_BTN");
  }

  /** By a link that somebody has shared. */
  async open(videoId: string) {
    await this.page.goto(`/video/${videoId}`);
    await this.page.getByTestId("WATCH_BTN").click();
  }

  async lookUp(word: string) {
    await this.line.getByText(word, { exact: true }).click();
  }

  async closeCard() {
    await this.card.getByTestId("CLOSE_LOOKUP_BTN").click();
  }

  async pauseAfterEachLine() {
    await this.page.getByTestId("VIDEO_SETTINGS_BTN").click();
    await this.page.getByTestId("PAUSE_AFTER_LINE").click();
    await this.page.getByTestId("VIDEO_SETTINGS_CLOSE").click();
  }

  async playLine(index: number) {
    await this.page.getByTestId(`LINE_TIME_${index}`).click();
  }
}
