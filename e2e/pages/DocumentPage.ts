import { AppPage } from "./AppPage";
import { getPlaceOf } from "./getPlaceOf";
import { PracticePage } from "./PracticePage";

/** The documents on the Practice tab. */
export class DocumentPage extends AppPage {
  readonly entries = this.page.getByTestId("LIBRARY_ENTRY_LIST").getByRole("button", { name: "Options for" });

  async open() {
    await new PracticePage(this.page).open();
    await this.page.getByRole("tab", { name: "Documents" }).click();
  }

  async add(name: string, lines: readonly string[]) {
    const choosing = this.page.waitForEvent("filechooser");
    await this.page.getByRole("button", { name: "Add a document" }).click();
    const buffer = Buffer.from(createPdf(lines));
    await (await choosing).setFiles({ name, mimeType: "application/pdf", buffer });
  }

  async read() {
    await this.press("READ_PDF_BTN");
  }

  /** Touches the word on the document's own page. */
  async tap(word: string) {
    const line = this.page.getByTestId("DOCUMENT_VIEW").getByText(word).first();
    await line.click({ position: await getPlaceOf(word, line), force: true });
  }

  async listAll() {
    await this.press("SHELF_ALL_BTN");
  }

  async deleteFirst() {
    await this.entries.first().click();
    await this.press("DELETE_ENTRY_BTN");
    await this.press("OKAY_BTN");
  }
}

function createPdf(lines: readonly string[]): string {
  const text = `BT /F1 12 Tf 14 TL 20 250 Td ${lines.map((line) => `(${line}) Tj T*`).join(" ")} ET`;
  const objects = [
    "<</Type/Catalog/Pages 2 0 R>>",
    "<</Type/Pages/Kids[3 0 R]/Count 1>>",
    "<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 300]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>",
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
    "<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>",
  ];
  const body = objects.map((object, index) => `${index + 1} 0 obj${object}endobj\n`).join("");
  return `%PDF-1.4\n${body}trailer<</Root 1 0 R>>`;
}
