import { when } from "mobx";
import type { DownloadDelegate } from "./DownloadDelegate";

/** Each answers once the file is on the device, and fails when it cannot be had. */
export interface MediaLoaders {
  loadSound(address: string): Promise<unknown>;
  loadPicture(address: string): Promise<unknown>;
}

/** For those who need to know how their part of the download queue has fared. */
export function createMediaLoaders(downloads: DownloadDelegate): MediaLoaders {
  const load = (list: "images" | "audios") => async (address: string) => {
    downloads.addQueueVideoDownload({ [list]: [address] }, true);
    // Some pictures are never downloaded.
    if (!downloads.isQueued(address)) return;
    await when(() => !downloads.isQueued(address));
    if (!downloads.isDownloaded(address)) throw new Error("A file could not be downloaded.");
  };
  return { loadSound: load("audios"), loadPicture: load("images") };
}
