import { expect } from "@playwright/test";
import { AppPage } from "./AppPage";

export class OfflinePage extends AppPage {
  /** Ends when the whole app is on the device: its page comes last. */
  async waitUntilKept() {
    const isKept = () => this.page.evaluate(async () => Boolean(await caches.match("/")));
    await expect.poll(isKept, { timeout: 90_000 }).toBe(true);
  }

  /** Leaves nothing on the device but a former build, in which a screen's file has the name that it has now. */
  async keepOnlyWrongCode() {
    await this.page.evaluate(async () => {
      const [name = ""] = await caches.keys();
      const files = await (await caches.open(name)).keys();
      const code = files.find(({ url }) => /\/MoreScreen-\w+\.js$/.test(url));
      if (!code) throw new Error("The screen's file is not kept.");
      await caches.delete(name);
      await (await caches.open("tovi-build-former")).put(code, new Response("former();"));
    });
  }

  /** Cuts the whole connection, and starts the app again with nothing but what it has kept itself. */
  async restartOffline() {
    const context = this.page.context();
    await (await context.newCDPSession(this.page)).send("Network.clearBrowserCache");
    await context.setOffline(true);
    await this.page.goto("/");
  }

  /** Ends when the video is on the device. */
  async saveVideo(videoId: string) {
    await this.page.goto(`/video/${videoId}`);
    await this.press("SAVE_VIDEO_BTN");
    await this.page.getByTestId("REMOVE_VIDEO_BTN").waitFor();
  }

  /** Ends when the dictionaries are on the device. */
  async downloadDictionaries(...ids: string[]) {
    await this.open("OFFLINE_DIC_BTN");
    for (const id of ids) {
      await this.press(`DOWNLOAD_${id}`);
      // While it runs, the size follows a percentage.
      await this.page
        .getByTestId(`DICTIONARY_${id}`)
        .getByText(/^[\d.,]+ MB$/)
        .waitFor({ timeout: 90_000 });
    }
  }

  async openVideos() {
    await this.open("OFFLINE_VIDEO_BTN");
  }

  private async open(button: string) {
    await this.press("MORE_BTN");
    await this.press("SETTINGS_BTN");
    await this.press("DOWNLOAD_DATA_BTN");
    await this.press(button);
  }

  async watch(videoId: string) {
    await this.press(`PLAY_${videoId}`);
    await this.press("WATCH_BTN");
  }
}
