import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableClipboardReaderScreen } from "../text/ObservableClipboardReaderScreen";

export class ObservablePdfReaderScreen extends ObservableClipboardReaderScreen {
  @observable accessor isError = false;

  constructor(componentId: string) {
    super(componentId, ScreenName.PDF_READER_SCREEN);
  }
}
