import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableClipboardReaderScreen } from "../text/ObservableClipboardReaderScreen";

export class ObservableScanReaderScreen extends ObservableClipboardReaderScreen {
  @observable accessor isReadingPhoto = false;
  /** The last photo had no text. */
  @observable accessor isError = false;

  constructor(componentId: string) {
    super(componentId, ScreenName.SCAN_READER_SCREEN);
  }
}
