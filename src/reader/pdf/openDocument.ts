/*
 * Gets the text of a stored document, joins its lines into paragraphs and hands it to the reader's
 * delegate, with the model's error flag telling how it went.
 */
import { runInAction } from "mobx";
import { reportFailure } from "@/core/utils/reportFailure";
import { documents } from "@/platform/documents";
import type { ClipboardReaderScreenDelegate } from "../text/ClipboardReaderScreenDelegate";
import { DOCUMENTS } from "./documentFolder";
import { joinLines } from "./joinLines";
import type { ObservablePdfReaderScreen } from "./ObservablePdfReaderScreen";

/** Shows the text of a document in a reader that is waiting for it. */
export async function openDocument(
  name: string,
  model: ObservablePdfReaderScreen,
  screenDelegate: Pick<ClipboardReaderScreenDelegate, "init">,
): Promise<void> {
  const setError = (isError: boolean) =>
    runInAction(() => {
      model.isError = isError;
    });
  // Cleared first, so a second attempt doesn't start with the error of the one before.
  setError(false);
  try {
    const text = joinLines(await documents.getText(`${DOCUMENTS}/${name}`));
    // Awaited inside the try, so a failing init sets the error too. “River.PDF” gets the title
    // “River”.
    await screenDelegate.init({ text, title: name.replace(/\.pdf$/i, ""), notClipBoard: true });
  } catch (failure) {
    reportFailure(failure, "document");
    setError(true);
  }
}
