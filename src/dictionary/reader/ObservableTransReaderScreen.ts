/*
 * Adds one AI explanation item to the state of the translate box and sets the screen name, once
 * the optional languages have gone to the parent constructor.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableAiExplainItem } from "../explain/ObservableAiExplainItem";
import { ObservableTranslateLightBox } from "../translate/ObservableTranslateLightBox";

export class ObservableTransReaderScreen extends ObservableTranslateLightBox {
  readonly aiExplainItem = new ObservableAiExplainItem();

  constructor(from?: string, to?: string) {
    super(from, to);
    this.screenName = ScreenName.TRANS_READER_SCREEN;
  }
}
