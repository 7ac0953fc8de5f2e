import { expect, type Page } from "@playwright/test";

export class ClipGamesPage {
  readonly builtLine;
  readonly answeredLine;
  readonly listeningText;
  readonly congratulation;

  constructor(private readonly page: Page) {
    this.builtLine = page.getByTestId("BUILT_LINE");
    this.answeredLine = page.getByTestId("ANSWERED_LINE");
    this.listeningText = page.getByTestId("SHOW_TEXT_BTN");
    this.congratulation = page.getByTestId("CONGRAT_PROGRESS_GAME_SCREEN");
  }

  async open(videoId: string) {
    await this.page.goto(`/video/${videoId}`);
    await this.page.getByTestId("PRACTISE_BTN").click();
  }

  /** From one line to another, by their places in the video. */
  async cutClip(first: number, last: number, name: string) {
    await this.page.getByTestId("OPEN_CUT_CLIP_BTN").click();
    await this.page.getByTestId(`CUT_LINE_${first}`).click();
    await this.page.getByTestId(`CUT_LINE_${last}`).click();
    await this.page.getByTestId("CLIP_NAME_INPUT").fill(name);
    await this.page.getByTestId("FINISH_CUT_BTN").click();
    await expect(this.page.getByTestId("CLIP_BANNER").last()).toContainText(name);
  }

  game(type: string) {
    return this.page.getByTestId(`CLIP_GAME_${type}`).last();
  }

  async play(type: string) {
    await this.game(type).click();
    await this.page.getByTestId("STAT_PLAYING_GAME").click();
  }

  async buildLine(line: string) {
    for (const word of line.split(" "))
      await this.page
        .locator('[data-testid^="subItemId"]:not([aria-disabled="true"])')
        .getByText(word, { exact: true })
        .first()
        .click();
  }

  async goOn() {
    await this.page.getByTestId("GO_ON_BTN").click();
  }

  /** By way of the daily goal. */
  async leave() {
    await this.congratulation.getByTestId("QUIT_BTN").click();
    await this.page.getByTestId("CONTINUE_BTN").click();
  }
}
