/*
 * Turns the status, progress and size of a download into the line to show for it. It takes the
 * plain `Download`, so a failure reads the same whatever its cause.
 */
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { formatString } from "@/core/strings/formatString";
import type { Download } from "@/state/content/ObservableDownloadState";
import { offlineStrings } from "../offlineStrings";
import { toMegabytes } from "./toMegabytes";

/** How far a download is, and how much space it takes. */
export function describeDownload({ status, progress, size }: Download): string {
  switch (status) {
    case DownloadStatusType.Downloading:
      if (size === 0) return offlineStrings.starting;
      return formatString(offlineStrings.progress, progress, toMegabytes(size));
    case DownloadStatusType.Downloaded:
      return formatString(offlineStrings.size, toMegabytes(size));
    case DownloadStatusType.Error:
      return offlineStrings.failed;
    // Callers get an empty text for an idle or deleted download and must cope with it.
    default:
      return "";
  }
}
