import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import type { Download } from "@/state/content/ObservableDownloadState";
import { nameDic } from "./offlineFileNames";

const PREFIX = "dic_";

/** Finds the dictionaries on the device by the names in the download folder, when their records are lost. */
export function getDownloadInStore(
  names: readonly string[],
  basePath: string,
  folder: string,
): Record<string, { _id: string; download: Download }> {
  const found = names
    .filter((name) => name.startsWith(PREFIX))
    .map((name) => {
      const _id = name.slice(PREFIX.length);
      const path = basePath + folder + nameDic(_id);
      const status = DownloadStatusType.Downloaded;
      return [_id, { _id, download: { path, progress: 100, size: 24, status, time: Date.now() } }] as const;
    });
  return Object.fromEntries(found);
}
