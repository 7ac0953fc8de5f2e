/*
 * Reaches the dictionary by way of the material tab, searches it and saves the learner's own
 * meanings. The two button getters only locate, so the caller decides whether to click or to
 * check.
 */
import { AppPage } from "./AppPage";
import { MaterialPage } from "./MaterialPage";

/** The dictionary as a screen of its own. */
export class DictionaryPage extends AppPage {
  readonly input = this.page.getByTestId("TRANS_READER_INPUT");
  readonly meanings = this.page.getByTestId("DEFINITION_LIST");

  /** Without the download that it offers. */
  async open() {
    // MaterialPage.open chooses a favourite topic on its way, so this needs a learner who is still
    // asked for one.
    await new MaterialPage(this.page).open();
    await this.press("READ_TAB");
    await this.press("DICTIONARY_BTN");
    await this.press("CANCEL_BTN");
  }

  async writeMeaning(text: string) {
    const field = this.page.getByTestId("OWN_DEFINITION_INPUT");
    await this.press("OWN_DEFINITION_BTN");
    await field.fill(text);
    await this.press("SAVE_DEFINITION_BTN");
    await field.waitFor({ state: "detached" });
  }

  async search(text: string) {
    await this.input.fill(text);
    await this.input.press("Enter");
  }

  addButton(meaning: string) {
    return this.page.getByLabel(`Add word: ${meaning}`, { exact: true });
  }

  removeButton(meaning: string) {
    return this.page.getByLabel(`Remove from the word book: ${meaning}`, { exact: true });
  }
}
