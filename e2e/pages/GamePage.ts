import { AppPage } from "./AppPage";

/** A game that reviews the words of a word book. */
export class GamePage extends AppPage {
  readonly result = this.page.getByTestId("GAME_RESULT");
  readonly paused = this.page.getByTestId("PAUSE_GAME_CONTAINER");

  /** From the Practice tab, through the menu of a word book. */
  async openMultipleChoice(wordBook: string) {
    await this.page.getByText("See all").filter({ visible: true }).first().click();
    await this.press(`SHOW_ACTION_MENU_BTN_BY_CATEGORY_NAME_${wordBook}`);
    await this.press("LEARN_MULTIPLE_CHOICE");
  }

  /** From the Practice tab, through the list of all games, with the word book on top. */
  async openFromList(button: string) {
    await this.press("GAME_MENU_BTN");
    await this.press(button);
  }

  /** Leaves out the cards that show the words before. */
  async start() {
    await this.press("START_BTN");
    const next = this.page.getByTestId("next");
    while (!(await next.getAttribute("aria-label"))?.startsWith("Start")) await next.click();
    await next.click();
  }

  /** An answer that the last question has left is disabled until the next one is asked. */
  async answer(isRight: boolean) {
    const name = isRight ? "CORRECT_BTN" : "INCORRECT_BTN";
    await this.page.locator(`[data-testid="${name}"]:not([aria-disabled="true"])`).first().click();
  }

  /** Back to the choice of games. */
  async quit() {
    await this.press("PAUSE_BTN");
    await this.press("QUIT_BTN");
  }

  /** Finds the partner of every item in view. */
  async matchAll() {
    const items = this.page.locator('[data-testid^="source_"]');
    await items.first().waitFor();
    for (const item of await items.all()) {
      const term = (await item.getAttribute("data-testid"))!.replace("source_", "");
      await item.click();
      await this.press(`target_${term}`);
    }
  }
}
