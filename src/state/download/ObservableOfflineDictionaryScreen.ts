import { observableRef } from "mobx";
import { DownloadType } from "@/core/enums/DownloadType";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableDownloadState } from "../content/ObservableDownloadState";
import type { ObservableTransDictState } from "../dictionary/ObservableTransDictState";

export class ObservableOfflineDictionaryScreen extends ObservableScreen {
  /** The general dictionary. */
  @observableRef accessor settings = new ObservableDownloadState("", "", DownloadType.GENERAL_DICTIONARY);
  /** The translation dictionaries on offer. */
  @observableRef accessor listTransDict: readonly ObservableTransDictState[] = [];

  constructor(componentId: string) {
    super(componentId, ScreenName.OFFLINE_DISTIONARY_SCREEN);
  }
}
