import { AppPage } from "./AppPage";
import { PracticePage } from "./PracticePage";

/** The chat with the AI, and its explanations of what was looked up. */
export class AiPage extends AppPage {
  readonly messages = this.page.getByTestId("CHAT_MESSAGE");
  readonly explanation = this.page.getByTestId("AI_EXPLANATION");
  readonly history = this.page.getByTestId("CHAT_HISTORY_ITEM");

  async openChat() {
    await new PracticePage(this.page).open();
    await this.press("CHAT_BTN");
  }

  async write(text: string) {
    const input = this.page.getByTestId("CHAT_INPUT");
    await input.fill(text);
    await input.press("Enter");
  }
}
