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

  /** Before it is opened: its lines are said again and again, so many of them within the same time. */
  async lengthenTracks(count: number) {
    await this.page.route("**/graphql", async (route) => {
      if (!route.request().postData()?.includes("found: dialogLines")) return route.fallback();
      const response = await route.fetch();
      const lines: { transcript: string; cueEnd: number }[] = (await response.json()).data.found;
      const step = (lines.at(-1)?.cueEnd ?? 0) / count;
      const found = Array.from({ length: count }, (_, seq) => ({
        seq,
        transcript: lines[seq % lines.length]?.transcript,
        cueStart: Math.round(seq * step),
        cueEnd: Math.round((seq + 1) * step),
      }));
      await route.fulfill({ response, json: { data: { found } } });
    });
  }

  /** By a tap on the bar, at this share of its length. */
  async seek(share: number) {
    const bar = this.page.getByTestId("SEEK_BAR");
    const { width = 0, height = 0 } = (await bar.boundingBox()) ?? {};
    await bar.click({ position: { x: width * share, y: height / 2 } });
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
