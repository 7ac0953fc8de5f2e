/*
 * Holds the state of the offline dictionary screen: a list that starts empty and is observed by
 * reference, so a change shows only when another array is assigned.
 */
import { observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableTransDictState } from "../dictionary/ObservableTransDictState";

export class ObservableOfflineDictionaryScreen extends ObservableScreen {
  /** The translation dictionaries on offer. */
  @observableRef accessor listTransDict: readonly ObservableTransDictState[] = [];

  constructor(componentId: string) {
    super(componentId, ScreenName.OFFLINE_DISTIONARY_SCREEN);
  }
}
