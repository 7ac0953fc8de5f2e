import { runInAction } from "mobx";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import type { VideoDetailSettings } from "./ObservableVideoDetailSettings";

type Change = { [Name in keyof VideoDetailSettings]?: Partial<VideoDetailSettings[Name]> };

/** Keeps how the learner wants to watch. */
export class VideoDetailSettingsDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableVideoDetailScreen>) {}

  /** Stored beside the others, whose record has no field for it. */
  savePausesAfterLine(pauses: boolean): void {
    void saveUserSettings(this.screen.eventBus, { [UserExtraDataName.PAUSE_AFTER_LINE]: pauses });
  }

  /** The change shows at once; storing it needs no answer. */
  change(change: Change): void {
    const { eventBus, observableScreen } = this.screen;
    const { settings } = observableScreen;
    const videoDetail = {
      mainSub: { ...settings.mainSub, ...change.mainSub },
      transSub: { ...settings.transSub, ...change.transSub },
      phonetic: { ...settings.phonetic, ...change.phonetic },
      other: { ...settings.other, ...change.other },
    };
    runInAction(() => Object.assign(settings, videoDetail));
    void saveUserSettings(eventBus, { [UserExtraDataName.GLOBAL_VIDEO_DETAIL]: videoDetail });
  }
}
