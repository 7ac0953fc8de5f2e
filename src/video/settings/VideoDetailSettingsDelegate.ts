import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { ObservableVideoDetailSettings, VideoDetailSettings } from "./ObservableVideoDetailSettings";

type Change = { [Name in keyof VideoDetailSettings]?: Partial<VideoDetailSettings[Name]> };

/** Reads and keeps how the learner wants to watch. */
export class VideoDetailSettingsDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: Pick<ObservableUserStore, "currentUser">,
  ) {}

  getCurrentSettings(): VideoDetailSettings {
    return this.userStore.currentUser?.videoDetailSettings ?? config.user.videoDetailSettings;
  }

  /** Stored beside the others, whose record has no field for it. */
  get pausesAfterLine(): boolean {
    return this.userStore.currentUser?.pauseAfterLine ?? false;
  }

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
