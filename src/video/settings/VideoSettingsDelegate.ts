/*
 * Supplies the viewing settings to start from and changes them one group at a time. A change goes
 * into the observable settings first; the full set is then read back from there and sent to
 * storage, so the record includes the groups that were not touched.
 */
import { runInAction, toJS } from "mobx";
import { config } from "@/core/config/config";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { ObservableVideoDetailSettings, VideoDetailSettings } from "./ObservableVideoDetailSettings";

type Part = keyof VideoDetailSettings;

/** Reads and keeps how the learner wants to watch. */
export class VideoSettingsDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: Pick<ObservableUserStore, "currentUser">,
  ) {}

  /**
   * The defaults stand in as a whole, when there is no user or the user has no such settings;
   * single missing fields are not filled in.
   */
  getCurrentSettings(): VideoDetailSettings {
    return this.userStore.currentUser?.videoDetailSettings ?? config.user.videoDetailSettings;
  }

  /** The change shows at once; storing it needs no answer. */
  change<Name extends Part>(
    settings: ObservableVideoDetailSettings,
    part: Name,
    change: Partial<VideoDetailSettings[Name]>,
  ): void {
    // The group is replaced by a merged copy, because only a new reference is noticed by its
    // observers.
    runInAction(() => Object.assign(settings, { [part]: { ...settings[part], ...change } }));
    const { mainSub, transSub, phonetic, other } = settings;
    const videoDetail = toJS({ mainSub, transSub, phonetic, other });
    void saveUserSettings(this.eventBus, { [UserExtraDataName.GLOBAL_VIDEO_DETAIL]: videoDetail });
  }
}
