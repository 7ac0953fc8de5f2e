/*
 * Holds the practice video of the lesson screen, tracked by reference, so replacing it is noticed
 * but changing its fields is not.
 */
import { observableRef } from "mobx";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableLessonDetailScreen extends ObservableScreen {
  /** What the unit offers to watch. */
  @observableRef accessor video: VideoRecord | undefined;
}
