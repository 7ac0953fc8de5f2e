import { runInAction } from "mobx";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { ObservableVideoDetailSettings, VideoDetailSettings } from "./ObservableVideoDetailSettings";

type Change = { [Name in keyof VideoDetailSettings]?: Partial<VideoDetailSettings[Name]> };

/** Keeps how the learner wants to watch. */
export class VideoDetailSettingsDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** Stored beside the others, whose record has no field for it. */
  savePausesAfterLine(pauses: boolean): void {
    void saveUserSettings(this.eventBus, { [UserExtraDataName.PAUSE_AFTER_LINE]: pauses });
  }

  /** The change shows at once; storing it needs no answer. */
  change(settings: ObservableVideoDetailSettings, change: Change): void {
    const videoDetail = {
      mainSub: { ...settings.mainSub, ...change.mainSub },
      transSub: { ...settings.transSub, ...change.transSub },
      phonetic: { ...settings.phonetic, ...change.phonetic },
      other: { ...settings.other, ...change.other },
    };
    runInAction(() => Object.assign(settings, videoDetail));
    void saveUserSettings(this.eventBus, { [UserExtraDataName.GLOBAL_VIDEO_DETAIL]: videoDetail });
  }
}
