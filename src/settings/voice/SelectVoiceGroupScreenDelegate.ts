import { ScreenName } from "@/core/enums/ScreenName";
import { speakingController } from "@/state/read-aloud/SpeakingController";
import { VoiceDelegate } from "@/state/settings/VoiceDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { type TypeVoice, voiceGroups } from "./voiceGroups";

export class SelectVoiceGroupScreenDelegate {
  private readonly voiceDelegate: VoiceDelegate;

  constructor(private readonly screen: OpenScreen) {
    this.voiceDelegate = new VoiceDelegate(screen.rootStore.setStore);
  }

  getVoiceDisplay(type: TypeVoice): string {
    return this.voiceDelegate.getVoiceDisplay(voiceGroups[type].getCurrent(this.voiceDelegate));
  }

  goToVoice = (type: TypeVoice): void =>
    this.screen.navigatorDelegate.push(ScreenName.SELECT_VOICE_SCREEN, { type });

  /** A text that is being read aloud would go on in the voice that the learner has just replaced. */
  stopReading = (): void => speakingController.stop(true);
}
