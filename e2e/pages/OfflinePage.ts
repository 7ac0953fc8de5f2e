import { AppPage } from "./AppPage";

export class OfflinePage extends AppPage {
  /** Ends when the video is on the device. */
  async saveVideo(videoId: string) {
    await this.page.goto(`/video/${videoId}`);
    await this.press("SAVE_VIDEO_BTN");
    await this.page.getByTestId("REMOVE_VIDEO_BTN").waitFor();
  }

  async openVideos() {
    await this.page.goto("/");
    await this.press("MORE_BTN");
    await this.press("SETTINGS_BTN");
    await this.press("DOWNLOAD_DATA_BTN");
    await this.press("OFFLINE_VIDEO_BTN");
  }

  async watch(videoId: string) {
    await this.press(`PLAY_${videoId}`);
    await this.press("WATCH_BTN");
  }
}
