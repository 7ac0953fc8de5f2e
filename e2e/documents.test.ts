/*
 * Adds PDF documents, one with text and one scanned, and reads them. The first is followed from
 * adding through a lookup and the plain text view to its deletion. The second shows that a scanned
 * page gets both its picture and words that can be read.
 */
import { expectAccessible } from "./expectAccessible";
import { DocumentPage } from "./pages/DocumentPage";
import { LookupPage } from "./pages/LookupPage";
import { TextReaderPage } from "./pages/TextReaderPage";
import { expect, test } from "./test";

test("a learner adds a document, looks a word of it up, and deletes it", async ({ page, signIn }) => {
  const documents = new DocumentPage(page);
  const reader = new TextReaderPage(page);
  await signIn();
  await documents.open();
  await documents.add("River.pdf", ["It is a cold morning, and we drink", "water by the river."]);
  await documents.read();
  await expect(reader.position).toHaveText("Loc 1 of 1");
  await expectAccessible(page);
  await expect(page.getByTestId("DOCUMENT_VIEW").locator("canvas")).toBeVisible();
  await documents.tap("water");
  await expect(new LookupPage(page).meaning).toHaveText("nước");
  await expectAccessible(page);
  await reader.press("CLOSE_SELECTION_BTN");
  await reader.press("READ_AS_TEXT_BTN");
  await expect(page.getByTestId("TEXT_PAGE")).toContainText("It is a cold morning");
  await expectAccessible(page);
  await reader.goBack();
  await reader.goBack();

  await documents.listAll();
  await expect(documents.entries).toHaveCount(1);
  await documents.deleteFirst();
  await expect(documents.entries).toHaveCount(0);
});

test("a scanned page in Japanese is drawn, and its words can be read", async ({ page, signIn }) => {
  const documents = new DocumentPage(page);
  await signIn();
  await documents.open();
  await documents.addScan("School.pdf", "学校");
  await documents.read();
  const view = page.getByTestId("DOCUMENT_VIEW");
  await expect(view).toContainText("学校");
  // Runs in the browser, so it can use nothing from the test around it. It joins the red, green,
  // blue and opacity of the pixel in the middle: opaque black gives "0,0,0,255", a canvas not yet
  // drawn on "0,0,0,0".
  const readMiddle = (canvas: HTMLCanvasElement) =>
    canvas
      .getContext("2d")
      ?.getImageData(canvas.width / 2, canvas.height / 2, 1, 1)
      .data.join();
  // Asked repeatedly, because the words may be there before the picture is drawn.
  await expect.poll(() => view.locator("canvas").evaluate(readMiddle)).toBe("0,0,0,255");
});
