import type { Locator, Page } from "@playwright/test";

/** More stops than any page has. */
const MOST_STOPS = 120;

/** A learner without a pointer. */
export class Keyboard {
  constructor(private readonly page: Page) {}

  async press(...keys: readonly string[]) {
    for (const key of keys) await this.page.keyboard.press(key);
  }

  /** Repeats a key until the control has the focus. */
  async goTo(control: Locator, key = "Tab") {
    await control.waitFor();
    for (let stop = 0; stop < MOST_STOPS; stop++) {
      if (await control.evaluate((element) => element === document.activeElement)) return;
      await this.press(key);
    }
    throw new Error(`${key} never leads to ${control}`);
  }

  async choose(control: Locator, key: "Enter" | "Space" = "Enter") {
    await this.goTo(control);
    await this.press(key);
  }
}
