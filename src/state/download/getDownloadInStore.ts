import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { files } from "@/platform/files";
import type { ObservableDownloadState } from "../content/ObservableDownloadState";
import { ARCHIVE_PREFIX, nameDic, nameDirDic } from "./offlineFileNames";

type DownloadRecord = Pick<ObservableDownloadState, "_id" | "download">;

const PREFIX = nameDirDic("");

/** The finished downloads, by id, that the names found in a folder stand for. */
export async function getDownloadInStore(
  names: readonly string[],
  basePath: string,
  subFolder: string,
): Promise<Map<string, DownloadRecord>> {
  const records = new Map<string, DownloadRecord>();
  for (const name of names) {
    // The folders of archives begin alike, but are laid out differently.
    if (!name.startsWith(PREFIX) || name.startsWith(ARCHIVE_PREFIX)) continue;
    const _id = name.slice(PREFIX.length);
    const path = basePath + subFolder + nameDic(_id);
    if (!(await files.exists(path))) continue;
    const download = {
      path,
      progress: 100,
      size: 24,
      status: DownloadStatusType.Downloaded,
      time: Date.now(),
    };
    records.set(_id, { _id, download });
  }
  return records;
}
