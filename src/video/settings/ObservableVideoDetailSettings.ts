/*
 * Holds the viewing settings in four groups, each an observable reference. MobX notices when a
 * group is replaced, not when a field inside it is changed, so a change has to assign a new group
 * object.
 */
import { observableRef } from "mobx";
import type { config } from "@/core/config/config";

export type VideoDetailSettings = typeof config.user.videoDetailSettings;

/** How the learner wants subtitles and the player to be. */
export class ObservableVideoDetailSettings {
  @observableRef accessor mainSub: VideoDetailSettings["mainSub"];
  @observableRef accessor transSub: VideoDetailSettings["transSub"];
  @observableRef accessor phonetic: VideoDetailSettings["phonetic"];
  @observableRef accessor other: VideoDetailSettings["other"];

  constructor({ mainSub, transSub, phonetic, other }: VideoDetailSettings) {
    this.mainSub = mainSub;
    this.transSub = transSub;
    this.phonetic = phonetic;
    this.other = other;
  }
}
