import { ScreenName } from "@/core/enums/ScreenName";
import { speakingController } from "@/state/read-aloud/SpeakingController";
import type { VoiceDelegate } from "@/state/settings/VoiceDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { TypeVoice } from "./TypeVoice";
import { voiceGroups } from "./voiceGroups";

export class SelectVoiceGroupScreenDelegate {
  constructor(
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly voiceDelegate: VoiceDelegate,
  ) {}

  getVoiceDisplay(type: TypeVoice): string {
    return this.voiceDelegate.getVoiceDisplay(voiceGroups[type].getCurrent(this.voiceDelegate));
  }

  goToVoice = (type: TypeVoice): void =>
    this.navigatorDelegate.push(ScreenName.SELECT_VOICE_SCREEN, { type });

  /** A text that is being read aloud would go on in the voice that the learner has just replaced. */
  stopReading = (): void => speakingController.stop(true);
}
