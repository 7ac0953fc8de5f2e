import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableTranslateLightBox } from "../translate/ObservableTranslateLightBox";

export class ObservableTransReaderScreen extends ObservableTranslateLightBox {
  constructor(componentId: string, from?: string, to?: string) {
    super(componentId, from, to);
    this.screenName = ScreenName.TRANS_READER_SCREEN;
  }
}
