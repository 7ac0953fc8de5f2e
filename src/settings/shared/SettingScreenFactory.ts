/*
 * Extends the form factory with a method that equips a SettingSaveDelegate with the event bus,
 * light box dialogs and a navigator.
 */
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { SettingSaveDelegate } from "./SettingSaveDelegate";

export class SettingScreenFactory extends FormScreenFactory {
  /**
   * Each call makes a new delegate with its own isSaving flag, so a screen should keep one to be
   * guarded against saving twice.
   */
  createSettingSaveDelegate(): SettingSaveDelegate {
    return new SettingSaveDelegate(
      this.eventBus,
      this.createRequestDialogs(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      this.createNavigatorDelegate(),
    );
  }
}
