import type { DownloadQueueType } from "@/core/enums/DownloadQueueType";
import { observableRecordOf } from "../observableRecordOf";

/** A file that waits to be downloaded. */
export class ObservableQueueState extends observableRecordOf<{
  /** The address of a picture or sound, the id of a video. */
  _id: string;
  /** Empty for a video until its address is known. */
  uri: string;
  type: DownloadQueueType;
  videoInfo: { videoId: string; videoData: unknown; videoInfo: unknown } | null;
  /** When it was queued, in milliseconds since 1970. */
  time: number;
}>() {}
