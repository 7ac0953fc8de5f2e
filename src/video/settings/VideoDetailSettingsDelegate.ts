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
