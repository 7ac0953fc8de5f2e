import type { Page } from "@playwright/test";
import { PracticePage } from "./PracticePage";

/** The chat with the AI, and its explanations of what was looked up. */
export class AiPage {
  readonly messages;
  readonly explanation;
  readonly history;

  constructor(private readonly page: Page) {
    this.messages = page.getByTestId("CHAT_MESSAGE");
    this.explanation = page.getByTestId("AI_EXPLANATION");
    this.history = page.getByTestId("CHAT_HISTORY_ITEM");
  }

  async openChat() {
    await new PracticePage(this.page).open();
    await this.press("CHAT_BTN");
  }

  async write(text: string) {
    const input = this.page.getByTestId("CHAT_INPUT");
    await input.fill(text);
    await input.press("Enter");
  }

  async press(testId: string) {
    await this.page.getByTestId(testId).filter({ visible: true }).last().click();
  }
}
