/*
 * Opens a video's practice, cuts a clip out of its lines and plays the games on it. The methods
 * keep no state but count on the screen that the one before has left: open, then cutClip, then
 * play, with leave once the congratulation shows.
 */
import { expect } from "@playwright/test";
import { AppPage } from "./AppPage";

export class ClipGamesPage extends AppPage {
  readonly answeredLine = this.page.getByTestId("ANSWERED_LINE");
  readonly congratulation = this.page.getByTestId("CONGRAT_PROGRESS_GAME_SCREEN");

  async open(videoId: string) {
    await this.page.goto(`/video/${videoId}`);
    await this.press("PRACTISE_BTN");
  }

  /** From one line to another, by their places in the video. */
  async cutClip(first: number, last: number, name: string) {
    await this.press("OPEN_CUT_CLIP_BTN");
    await this.press("START_CUTTING_BTN");
    // Holds the mouse button down for 800 ms, which makes it a long press and not a tap.
    await this.page.getByTestId(`CUT_LINE_${first}`).click({ delay: 800 });
    await this.setEnd(last);
    await this.page.getByTestId("CLIP_NAME_INPUT").fill(name);
    await this.press("FINISH_CUT_BTN");
    await expect(this.page.getByTestId("CLIP_BANNER").last()).toContainText(name);
  }

  /** Drags the handle of the clip's last line to another one. */
  private async setEnd(line: number) {
    const row = this.page.getByTestId(`CUT_LINE_${line}`);
    await this.page.getByTestId("CLIP_END_HANDLE").dragTo(row);
  }

  game(type: string) {
    return this.page.getByTestId(`CLIP_GAME_${type}`).last();
  }

  async play(type: string) {
    await this.game(type).click();
    await this.press("STAT_PLAYING_GAME");
  }

  /**
   * Takes the pieces in the order of the words. Disabled ones are passed over, so in "the cat the
   * dog" the second "the" needs a piece that is still enabled.
   */
  async buildLine(line: string) {
    for (const word of line.split(" "))
      await this.page
        .locator('[data-testid^="subItemId"]:not([aria-disabled="true"])')
        .getByText(word, { exact: true })
        .first()
        .click();
  }

  async goOn() {
    await this.press("GO_ON_BTN");
  }

  /** By way of the daily goal. */
  async leave() {
    await this.congratulation.getByTestId("QUIT_BTN").click();
    await this.press("CONTINUE_BTN");
  }
}
