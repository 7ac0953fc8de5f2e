/*
 * Puts text into a file that plays the photo, lets the scan delegate read it, and checks the model
 * and the look-ups that follow.
 */
import { files } from "@/platform/files";
import { photos } from "@/platform/photos/index.node";
import { createTestParts } from "../text/testing/createTestParts";
import { openTextReader } from "../text/testing/openTextReader";
import { ObservableScanReaderScreen, ScanReaderScreenDelegate } from "./ScanReaderScreenDelegate";

function open() {
  const model = new ObservableScanReaderScreen();
  // The reader gets the same model as the delegate, so parts made from it change what the tests
  // look at.
  const reader = openTextReader("", model);
  const screen = { ...reader.screen, observableScreen: model };
  const delegate = new ScanReaderScreenDelegate(screen, createTestParts(reader));
  // Without a text no photo is chosen, as when the learner closes the picker.
  const scan = async (text?: string) => {
    if (text !== undefined) await files.write("cache/photo", text);
    const path = await files.getUri("cache/photo");
    photos.setNext(text === undefined ? undefined : { path, mime: "image/png", name: "photo.png" });
    await delegate.scanPhoto("library");
    return [model.problem, model.isReadingPhoto, model.text];
  };
  return { model, delegate, scan, lookedUp: reader.lookedUp };
}

test("the text of a photo is read; a photo without text, or none, leaves the way to another one open", async () => {
  const { scan } = open();
  expect(await scan(" \n ")).toEqual(["noText", false, ""]);
  // No photo ends the scan early, so “noText” is still the problem of the scan before.
  expect(await scan()).toEqual(["noText", false, ""]);
  expect(await scan("A quiet town\nby the sea")).toEqual([null, false, "A quiet town by the sea"]);
});

test("a block is looked up in its own sentence, and only the last one is marked", async () => {
  const { model, delegate, scan, lookedUp } = open();
  // The blocks are counted from 0, so the divided word ends block 1 and its rest begins block 2.
  await scan("They sail by the sea.\nAnna meets the old fisher-\nmen who live\nby the sea.");
  const tap = (index: number) =>
    delegate.setPosition(model.scanned!.blocks[index]!, { top: 0, bottom: 20, center: 50 });
  const context = "Anna meets the old fishermen who live by the sea.";
  // Without the hyphen the block has 25 letters and spaces; “men” adds 3, and the selection is 28
  // long.
  tap(1);
  // The first line holds “by the sea.” as well, so the sentence has to be found by the block's
  // place, not by its words.
  tap(3);
  expect(lookedUp).toMatchObject([
    { text: "Anna meets the old fishermen", context },
    { text: "by the sea.", context },
  ]);
  // The id follows the start of the selection, which the second tap has replaced.
  expect(model.idText).toBe("3");
  delegate.unSelectWord();
  expect([model.idText, model.popup.args]).toEqual(["", null]);
});
