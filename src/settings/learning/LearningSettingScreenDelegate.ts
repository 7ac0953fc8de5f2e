/*
 * Changes one game setting: the current settings are copied, the named one is replaced, and the
 * whole set goes to the settings delegate to be saved.
 */
import { strings } from "@/core/strings/strings";
import type { GameSettingsDelegate } from "@/state/settings/GameSettingsDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";

export class LearningSettingScreenDelegate {
  constructor(readonly gameSettingsDelegate: GameSettingsDelegate) {}

  /** One switch of the games; the others stay as they are. */
  changeGameSetting = (name: "playWithSpeak" | "soundEffects", value: boolean): void => {
    // The computed key comes last, so it overrides the copied value.
    const settings = { ...this.gameSettingsDelegate.getCurrentSettings(), [name]: value };
    this.gameSettingsDelegate.save(settings, { onFail: () => showSnackBar({ text: strings.SAVE_FAILED }) });
  };
}
