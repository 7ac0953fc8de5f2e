/*
 * Adds PDF files made in memory to the documents, then reads, taps and deletes them. createPdf and
 * createScan write the page, joinObjects numbers its parts, and addFile hands the bytes to the
 * file chooser. Call open first, as it brings the tab into view.
 */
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

  add(name: string, lines: readonly string[]) {
    return this.addFile(name, createPdf(lines));
  }

  /** A black picture, as scanner programs pack it, under a text whose font leaves its characters to the reader. */
  addScan(name: string, text: string) {
    return this.addFile(name, createScan(text));
  }

  private async addFile(name: string, content: string) {
    // The wait starts before the click, since a chooser that opened earlier would be missed.
    const choosing = this.page.waitForEvent("filechooser");
    await this.page.getByRole("button", { name: "Add a document" }).click();
    const file = { name, mimeType: "application/pdf", buffer: Buffer.from(content) };
    await (await choosing).setFiles(file);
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

/**
 * Length counts characters, which equal bytes as long as the content is ASCII.
 */
const createStream = (content: string, entries = "") =>
  `<<${entries}/Length ${content.length}>>stream\n${content}\nendstream\n`;

function createPdf(lines: readonly string[]): string {
  // Each T* moves down by the leading of 14, so three lines stand at 250, 236 and 222. Parentheses
  // within a line must be balanced, as they also delimit the string.
  const text = `BT /F1 12 Tf 14 TL 20 250 Td ${lines.map((line) => `(${line}) Tj T*`).join(" ")} ET`;
  return joinObjects(text, "/Font<</F1 5 0 R>>", "<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>");
}

/** In JBIG2: 16 × 16 black points. */
const BLACK =
  "000000003000010000001300000010000000100000000000000000000000000000012600010000001c00000010000000100000000000000000000126a0bfffffffe0020020";

function createScan(text: string): string {
  // Four hex digits for each character, as the two-byte encoding below reads them: "A1" gives
  // 00410031. Characters above U+FFFF do not fit.
  const codes = Array.from(text, (character) => character.charCodeAt(0).toString(16).padStart(4, "0")).join(
    "",
  );
  // 3 Tr leaves the text undrawn, so only the picture shows, stretched over the page.
  return joinObjects(
    `q 300 0 0 300 0 0 cm /Scan Do Q BT 3 Tr /F1 20 Tf 20 250 Td <${codes}> Tj ET`,
    "/Font<</F1 5 0 R>>/XObject<</Scan 7 0 R>>",
    "<</Type/Font/Subtype/Type0/BaseFont/Mincho/Encoding/UniJIS-UCS2-H/DescendantFonts[6 0 R]>>",
    "<</Type/Font/Subtype/CIDFontType0/BaseFont/Mincho/CIDSystemInfo<</Registry(Adobe)/Ordering(Japan1)/Supplement 2>>>>",
    createStream(
      `${BLACK}>`,
      "/Type/XObject/Subtype/Image/Width 16/Height 16/ColorSpace/DeviceGray/BitsPerComponent 1/Filter[/ASCIIHexDecode/JBIG2Decode]",
    ),
  );
}

/**
 * The place in the list is the object's number: content is 4 and the first of the others is 5.
 * References such as 6 0 R and 7 0 R break when that order changes.
 */
function joinObjects(content: string, resources: string, ...others: readonly string[]): string {
  const objects = [
    "<</Type/Catalog/Pages 2 0 R>>",
    "<</Type/Pages/Kids[3 0 R]/Count 1>>",
    `<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 300]/Contents 4 0 R/Resources<<${resources}>>>>`,
    createStream(content),
    ...others,
  ];
  const body = objects.map((object, index) => `${index + 1} 0 obj${object}endobj\n`).join("");
  return `%PDF-1.4\n${body}trailer<</Root 1 0 R>>`;
}
