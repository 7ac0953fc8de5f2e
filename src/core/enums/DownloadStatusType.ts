/**
 * States of a download, failure included, with the names as values.
 */
export enum DownloadStatusType {
  Downloading = "Downloading",
  Downloaded = "Downloaded",
  DownloadIdle = "DownloadIdle",
  DownloadDelete = "DownloadDelete",
  Error = "Error",
}
