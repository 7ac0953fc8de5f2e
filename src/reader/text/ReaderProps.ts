import type { Theme } from "@/core/enums/Theme";
import type { ClipboardReaderScreenDelegate } from "./ClipboardReaderScreenDelegate";
import type { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";

/** What the views of a reader get. */
export interface ReaderProps<
  Model = ObservableClipboardReaderScreen,
  Delegate = ClipboardReaderScreenDelegate,
> {
  theme: Theme;
  observableScreen: Model;
  screenDelegate: Delegate;
}
