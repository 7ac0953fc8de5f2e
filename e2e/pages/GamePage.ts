import type { Page } from "@playwright/test";

/** A game that reviews the words of a word book. */
export class GamePage {
  readonly result;
  readonly question;
  readonly paused;

  constructor(private readonly page: Page) {
    this.question = page.getByTestId("QUESTION");
    this.result = page.getByTestId("GAME_RESULT");
    this.paused = page.getByTestId("PAUSE_GAME_CONTAINER");
  }

  /** From the Practice tab, through the menu of a word book. */
  async openMultipleChoice(wordBook: string) {
    await this.page.getByText("See all").filter({ visible: true }).first().click();
    await this.page.getByTestId(`SHOW_ACTION_MENU_BTN_BY_CATEGORY_NAME_${wordBook}`).click();
    await this.page.getByTestId("LEARN_MULTIPLE_CHOICE").click();
  }

  /** Leaves out the cards that show the words before. */
  async start() {
    await this.press("START_BTN");
    const next = this.page.getByTestId("next");
    while (!(await next.getAttribute("aria-label"))?.includes("play")) await next.click();
    await next.click();
  }

  /** An answer that the last question has left is disabled until the next one is asked. */
  async answer(isRight: boolean) {
    const name = isRight ? "CORRECT_BTN" : "INCORRECT_BTN";
    await this.page.locator(`[data-testid="${name}"]:not([aria-disabled="true"])`).first().click();
  }

  async press(testId: string) {
    await this.page.getByTestId(testId).filter({ visible: true }).click();
  }
}
