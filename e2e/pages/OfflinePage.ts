import type { Page } from "@playwright/test";

export class OfflinePage {
  constructor(private readonly page: Page) {}

  /** Ends when the video is on the device. */
  async saveVideo(videoId: string) {
    await this.page.goto(`/video/${videoId}`);
    await this.page.getByTestId("SAVE_VIDEO_BTN").click();
    await this.page.getByTestId("REMOVE_VIDEO_BTN").waitFor();
  }

  async openVideos() {
    await this.page.goto("/");
    await this.page.getByTestId("MORE_BTN").click();
    await this.page.getByTestId("SETTINGS_BTN").click();
    await this.page.getByTestId("DOWNLOAD_DATA_BTN").click();
    await this.page.getByTestId("OFFLINE_VIDEO_BTN").click();
  }

  async watch(videoId: string) {
    await this.page.getByTestId(`PLAY_${videoId}`).click();
    await this.page.getByTestId("WATCH_BTN").click();
  }
}
