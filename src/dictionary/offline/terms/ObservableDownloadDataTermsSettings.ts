import { observableRecordOf } from "@/state/observableRecordOf";

/** How far the download of the terms' pictures and sounds is. */
export class ObservableDownloadDataTermsSettings extends observableRecordOf<{
  numberDownloaded: number;
  /** 1 before a download starts. */
  total: number;
  percentDownloaded: number;
  isDownloading: boolean;
}>() {}
