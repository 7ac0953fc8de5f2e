/*
 * Tests how the PDF delegate answers touches, long selections and the loading of a document. No
 * document view is drawn, so the tests call the delegate's callbacks themselves.
 */
import { until } from "@/core/testing/until";
import { setFailureReporter } from "@/core/utils/reportFailure";
import type { DocumentTouch } from "@/platform/document-view/types";
import { files } from "@/platform/files";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { createTestParts } from "../text/testing/createTestParts";
import { openTextReader } from "../text/testing/openTextReader";
import { ObservablePdfReaderScreen, PdfReaderScreenDelegate } from "./PdfReaderScreenDelegate";

function open(text = "It is cold. We drink water by the river.") {
  const model = new ObservablePdfReaderScreen();
  const reader = openTextReader("", model);
  const { rootStore } = reader.screen;
  const screen = createFakeScreen({ observableScreen: model, passedProps: { name: "River.pdf" }, rootStore });
  const delegate = new PdfReaderScreenDelegate(screen, createTestParts(reader));
  // Plays both halves of a touch in their order: setPosition makes the selection, then onMarked
  // tells its place, which sets off the look-up of a tap. Without a word the offset is null and no
  // mark follows.
  const touch = (kind: DocumentTouch["kind"], word?: string) => {
    delegate.setPosition({ kind, page: 1, text, offset: word ? text.indexOf(word) : null });
    if (word) delegate.onMarked({ top: 10, bottom: 20, center: 30 });
  };
  return { model, delegate, touch, lookedUp: reader.lookedUp };
}

test("a tap looks its word up, and a held finger opens the menu for the words that it passed", () => {
  const { model, delegate, touch, lookedUp } = open();
  touch("tap", "water");
  expect(lookedUp).toMatchObject([{ text: "water", context: "We drink water by the river." }]);
  // "river" covers 34 to 39 and "by" 27 to 29, so dragging backwards selects 27 to 39, "by the
  // river".
  touch("hold", "river");
  touch("drag", "by");
  touch("release");
  expect([lookedUp.length, model.showContextMenu, model.popup.args]).toEqual([1, true, null]);
  delegate.pressLookupContextMenu();
  expect(lookedUp[1]?.text).toBe("by the river");
  touch("tap");
  expect([model.selection, model.popup.args]).toEqual([null, null]);
});

// The limit itself is still allowed: 1000 characters are looked up, 1001 are not.
test.each([
  [1000, 1],
  [1001, 0],
])("a piece of %i characters is looked up %i times", (length, times) => {
  const { touch, lookedUp } = open("a".repeat(length));
  touch("tap", "a");
  expect(lookedUp).toHaveLength(times);
});

test("the document is shown before its text is there, and a bad page does not close it", async () => {
  setFailureReporter(() => {});
  const { model, delegate } = open();
  // Must be written before onLoad, which starts the extraction from this path.
  await files.write(delegate.path, "We drink\nwater.");
  delegate.onLoad(3);
  // Page 9 is limited to 3, the last one.
  delegate.goToPage(9);
  delegate.onError("Page 3");
  expect(model).toMatchObject({ totalPage: 3, page: 3, documentText: "", isError: false });
  // The text arrives later, with its line break joined into a space.
  await until(() => model.documentText === "We drink water.");
});
