import { observable } from "mobx";

/** The downloads that are under way. They go on when the screen that started them has closed. */
class ObservableLessonDownloads {
  /** How much of each lesson is there, in percent, by lesson id. */
  readonly running = observable.map<string, number>();
}

export const lessonDownloads = new ObservableLessonDownloads();
