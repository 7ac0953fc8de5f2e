/**
 * Kinds of download in the queue; VIDEO_TOVI stands apart from VIDEO.
 */
export enum DownloadQueueType {
  VIDEO = "video",
  VIDEO_TOVI = "videoTovi",
  IMAGE = "image",
  AUDIO = "audio",
  DIC = "dic",
}
