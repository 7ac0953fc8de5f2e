/*
 * Picks a photo, has its text recognized and hands that text to the reader's `init`. The model
 * carries the progress: `isReadingPhoto` is true only during recognition, and `isError` is decided
 * when it ends.
 */
import { runInAction } from "mobx";
import { reportFailure } from "@/core/utils/reportFailure";
import { type PickedPhoto, photos } from "@/platform/photos";
import { recognizeText } from "@/platform/textRecognition";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { joinLines } from "../pdf/joinLines";
import type { ClipboardReaderScreenDelegate } from "../text/ClipboardReaderScreenDelegate";
import type { ObservableScanReaderScreen } from "./ObservableScanReaderScreen";
import { scanStrings } from "./scanStrings";

/** Lets the learner take or choose a photo, and shows the text that is on it. */
export async function scanPhoto(
  from: "camera" | "library",
  model: ObservableScanReaderScreen,
  screenDelegate: Pick<ClipboardReaderScreenDelegate, "init">,
): Promise<void> {
  let photo: PickedPhoto | undefined;
  try {
    photo = await photos.pick(from);
  } catch (failure) {
    reportFailure(failure, "scan");
    showSnackBar({ text: scanStrings.noCamera });
  }
  // A failed pick and a cancelled one both end here, before the model is touched.
  if (!photo) return;
  runInAction(() => {
    model.isReadingPhoto = true;
  });
  // A failure becomes an empty text, so the code below still runs and ends the reading state.
  const text = await recognizeText(photo.path).catch((failure) => {
    reportFailure(failure, "scan");
    return "";
  });
  // What follows an `await` is outside the earlier action, so MobX needs a new one. Both values
  // change together, and observers see no state in between.
  runInAction(() => {
    model.isReadingPhoto = false;
    model.isError = text.trim() === "";
  });
  if (!model.isError) await screenDelegate.init({ text: joinLines(text) });
}
