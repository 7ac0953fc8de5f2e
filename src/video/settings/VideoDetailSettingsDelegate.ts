/*
 * Applies changes to the viewing settings on the open screen and hands them to `saveChoice`
 * without waiting for the outcome. The observable settings are updated first, and the stored
 * record holds the four groups complete, not just the changed fields.
 */
import { runInAction } from "mobx";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { saveChoice } from "@/state/settings/saveChoice";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import type { VideoDetailSettings } from "./ObservableVideoDetailSettings";

/**
 * Several groups can change in one call, and a group may name only some of its fields.
 */
type Change = { [Name in keyof VideoDetailSettings]?: Partial<VideoDetailSettings[Name]> };

/** Keeps how the learner wants to watch. */
export class VideoDetailSettingsDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableVideoDetailScreen>) {}

  /** Stored beside the others, whose record has no field for it. */
  savePausesAfterLine(pauses: boolean): void {
    void saveChoice(this.screen, { [UserExtraDataName.PAUSE_AFTER_LINE]: pauses });
  }

  /** The change shows at once. */
  change(change: Change): void {
    const { observableScreen } = this.screen;
    const { settings } = observableScreen;
    // Changed fields win over current ones: `{ other: { speed: 1.5 } }` replaces the speed and
    // keeps the rest of `other`. Spreading an absent group adds nothing.
    const videoDetail = {
      mainSub: { ...settings.mainSub, ...change.mainSub },
      transSub: { ...settings.transSub, ...change.transSub },
      phonetic: { ...settings.phonetic, ...change.phonetic },
      other: { ...settings.other, ...change.other },
    };
    runInAction(() => Object.assign(settings, videoDetail));
    void saveChoice(this.screen, { [UserExtraDataName.GLOBAL_VIDEO_DETAIL]: videoDetail });
  }
}
