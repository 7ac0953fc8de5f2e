/*
 * Types the model and delegate handed to a reader's views, with defaults that other readers can
 * replace by their own.
 */
import type { ClipboardReaderScreenDelegate } from "./ClipboardReaderScreenDelegate";
import type { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";

/** What the views of a reader get. */
export interface ReaderProps<
  Model = ObservableClipboardReaderScreen,
  Delegate = ClipboardReaderScreenDelegate,
> {
  observableScreen: Model;
  screenDelegate: Delegate;
}
