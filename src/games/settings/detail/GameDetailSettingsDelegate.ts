import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { SetSettingsDelegate } from "@/exercises/settings/SetSettingsDelegate";

export interface GameDetailSettings {
  /** Multiple choice asks for the word that a sentence lacks. */
  playWithContextMulti: boolean;
  /** Multiple choice asks for the word that a definition describes. */
  playWithDefMulti: boolean;
  /** Multiple choice reads its sentences aloud; the others do so in their games. */
  playAudioMulti: boolean;
  playAudioFill: boolean;
  playAudioWc: boolean;
  playAudioRearrange: boolean;
}

/** The switches that single games have in the current set. */
export class GameDetailSettingsDelegate extends SetSettingsDelegate<GameDetailSettings> {
  protected readonly names = {
    playWithContextMulti: SetExtraDataName.PLAY_WITH_CONTEXT_MULTI,
    playWithDefMulti: SetExtraDataName.PLAY_WITH_DEF_MULTI,
    playAudioMulti: SetExtraDataName.PLAY_AUDIO_MULTI,
    playAudioFill: SetExtraDataName.PLAY_AUDIO_FILL,
    playAudioWc: SetExtraDataName.PLAY_AUDIO_WC,
    playAudioRearrange: SetExtraDataName.PLAY_AUDIO_REARRANGE,
  };
  protected readonly defaults = {
    playWithContextMulti: true,
    playWithDefMulti: true,
    playAudioMulti: true,
    playAudioFill: true,
    playAudioWc: true,
    playAudioRearrange: true,
  };
}
