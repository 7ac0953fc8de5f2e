/*
 * Connects app-wide actions to the download store: starting up or signing in loads the stored
 * list, and finished downloads or deletions update and save it.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { DownloadType } from "@/core/enums/DownloadType";
import { type Handlers, StoreReducer } from "@/core/store/StoreReducer";
import type { ObservableDownloadState } from "../content/ObservableDownloadState";
import { isMedia } from "./isMedia";
import type { ObservableDownloadStore } from "./ObservableDownloadStore";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.DOWNLOAD__GENERAL_DOWNLOAD_SUCCEEDED]: { downloadData: ObservableDownloadState };
    [ActionType.DOWNLOAD__GENERAL_DELETE_DOWNLOAD_SUCCEEDED]: { id: string; type: DownloadType };
  }
}

export class DownloadStoreReducer extends StoreReducer {
  constructor(private readonly downloadStore: ObservableDownloadStore) {
    super();
  }

  /**
   * Declared before `handlers`, because fields are initialised in order and the table reads
   * `this.load` at once. Loading again is harmless to newer entries: the store skips stored ones
   * that it already has.
   */
  private readonly load = () => this.downloadStore.load();

  protected override readonly handlers: Handlers = {
    [ActionType.APP__INITIALIZE_SUCCEEDED]: this.load,
    [ActionType.USER__SIGN_IN_SUCCEEDED]: this.load,
    [ActionType.USER__SIGN_IN_AS_GUEST_SUCCEEDED]: this.load,
    [ActionType.USER__SIGN_UP_SUCCEEDED]: this.load,
    [ActionType.DOWNLOAD__GENERAL_DOWNLOAD_SUCCEEDED]: (answer) => {
      this.downloadStore.put(answer.downloadData);
      this.downloadStore.downloadQueueList.delete(answer.downloadData._id);
      // The queue stores the list once for all its pictures and sounds.
      if (!isMedia(answer.downloadData.type)) this.downloadStore.save();
    },
    // Nothing is removed here: saving leaves out entries whose status is `DownloadDelete`, so that
    // status has to be set before this action arrives.
    [ActionType.DOWNLOAD__GENERAL_DELETE_DOWNLOAD_SUCCEEDED]: () => this.downloadStore.save(),
  };
}
