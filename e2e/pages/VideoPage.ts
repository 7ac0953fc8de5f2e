import { AppPage } from "./AppPage";

export class VideoPage extends AppPage {
  readonly line = this.page.getByTestId("CURRENT_LINE");
  readonly card = this.page.getByTestId("LOOKUP_CARD");
  readonly playButton = this.page.getByTestId("PLAY_BTN");

  /** By a link that somebody has shared. */
  async open(videoId: string) {
    await this.page.goto(`/video/${videoId}`);
    await this.press("WATCH_BTN");
  }

  async lookUp(word: string) {
    await this.line.getByText(word, { exact: true }).click();
  }

  async closeCard() {
    await this.card.getByTestId("CLOSE_LOOKUP_BTN").click();
  }

  async pauseAfterEachLine() {
    await this.choose("PAUSE_AFTER_LINE");
  }

  /** In the sheet of the settings. */
  async choose(...testIDs: readonly string[]) {
    await this.press("VIDEO_SETTINGS_BTN");
    for (const testID of testIDs) await this.press(testID);
    await this.press("VIDEO_SETTINGS_CLOSE");
  }

  /** Stops the video in a line. */
  async pauseAt(index: number) {
    await this.playLine(index);
    await this.playButton.and(this.page.getByLabel("Pause")).click();
  }

  async playLine(index: number) {
    await this.press(`LINE_TIME_${index}`);
  }
}
