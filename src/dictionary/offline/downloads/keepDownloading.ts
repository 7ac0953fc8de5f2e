import { reaction } from "mobx";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import type { RootStores } from "@/core/store/RootStores";
import { isMedia } from "@/state/download/isMedia";
import type { DownloadDelegate } from "./DownloadDelegate";

/**
 * Goes on with downloads that lost their connection, or were under way when the app was closed. Each is tried
 * once for every time that the connection comes back. Pictures and sounds are asked for again by the lesson or
 * the words that need them.
 */
export function keepDownloading(
  { downloadStore, networkStore }: Pick<RootStores, "downloadStore" | "networkStore">,
  downloads: DownloadDelegate,
): () => void {
  const tried = new Set<string>();
  return reaction(
    () =>
      networkStore.isConnected === false
        ? null
        : [downloadStore.downloadState, ...downloadStore.downloadList.values()].filter(
            ({ type, download }) => !isMedia(type) && download.status === DownloadStatusType.Error,
          ),
    (failed) => {
      if (!failed) tried.clear();
      for (const entry of failed ?? []) {
        if (tried.has(entry._id)) continue;
        tried.add(entry._id);
        void downloads.resume(entry);
      }
    },
    { fireImmediately: true },
  );
}
