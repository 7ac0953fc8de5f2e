import type { ObservableDownloadState } from "@/state/content/ObservableDownloadState";

/** The space that finished downloads take, in bytes. */
export const sumDownloads = (entries: readonly ObservableDownloadState[]): number =>
  entries.reduce((sum, { isDownloaded, download }) => sum + (isDownloaded ? download.size : 0), 0);
