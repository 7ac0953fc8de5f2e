/*
 * Runs `scanPhoto` against the Node version of the photo picker, with a file's content standing
 * for the text on the photo.
 */
import { setFailureReporter } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { photos } from "@/platform/photos/index.node";
import { ObservableScanReaderScreen } from "./ObservableScanReaderScreen";
import { scanPhoto } from "./scanPhoto";

test("the text of a photo is read; a photo without text, or none, leaves the way to another one open", async () => {
  setFailureReporter(() => {});
  const model = new ObservableScanReaderScreen("scan");
  const init = jest.fn(async () => {});
  const scan = async (text?: string) => {
    // Without a text nothing is written and the picker yields no photo, as when the learner
    // cancels.
    if (text !== undefined) await files.write("cache/photo", text);
    const path = await files.getUri("cache/photo");
    photos.setNext(text === undefined ? undefined : { path, mime: "image/png", name: "photo.png" });
    await scanPhoto("library", model, { init });
    return [model.isError, model.isReadingPhoto, init.mock.calls.length];
  };
  expect(await scan(" \n ")).toEqual([true, false, 0]);
  // The error is still the one from the blank photo before: a cancelled pick changes nothing in
  // the model.
  expect(await scan()).toEqual([true, false, 0]);
  expect(await scan("A quiet town\nby the sea")).toEqual([false, false, 1]);
  expect(init).toHaveBeenCalledWith({ text: "A quiet town by the sea" });
});
