import { observable, observableRef } from "mobx";

/** The files that each lesson needs without the network, by lesson id. */
export interface DownloadList {
  lesson?: Readonly<Record<string, { listDownload: readonly string[] }>>;
}

/** The downloads that are under way. They go on when the screen that started them has closed. */
class ObservableLessonDownloads {
  readonly running = observable.set<string>();
  @observableRef accessor downloadList: DownloadList = {};
}

export const lessonDownloads = new ObservableLessonDownloads();
