/*
 * Holds what the page for downloading terms' media shows: the progress, the ticked sets and the
 * last outcome, all observable so that the page follows them.
 */
import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableDownloadDataTermsSettings } from "./ObservableDownloadDataTermsSettings";

export class ObservableDownloadDataTermsScreen extends ObservableScreen {
  readonly settings = new ObservableDownloadDataTermsSettings({
    numberDownloaded: 0,
    total: 1,
    percentDownloaded: 0,
    isDownloading: false,
  });
  /**
   * Ids, so a tick doesn't depend on which set object is at hand.
   */
  readonly selectedSetIds = observable.set<string>();
  /** What became of the last download; empty before the first. */
  @observable accessor outcome = "";
}
