/*
 * Holds what the page for one found video shows, together with the player that plays it. Lines,
 * video and source are tracked by reference, so a change is noticed when a new value is assigned,
 * not when an array is altered in place.
 */
import { observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { LinePlayer } from "../player/LinePlayer";
import type { PlayableSource } from "../player/PlayableSource";

export class ObservableWordHuntDetailScreen extends ObservableScreen {
  @observable accessor text: string;
  /** Null until the video has been loaded. */
  @observableRef accessor clipDetail: VideoRecord | null = null;
  @observableRef accessor source: PlayableSource | undefined;
  /**
   * Active from the start, so the screen counts as loading before anything is requested.
   */
  @observable accessor fetchState = ActivityState.ACTIVE;
  /** The lines in which the text is spoken. */
  @observableRef accessor hits: readonly DialogLine[];
  readonly player = new LinePlayer();

  constructor(text: string, hits: readonly DialogLine[]) {
    super();
    this.text = text;
    this.hits = hits;
  }
}
