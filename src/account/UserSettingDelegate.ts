/*
 * Turns the optional answers of a new learner into account settings and hands them to
 * saveUserSettings in one call, after switching the display language where the answer asks for it.
 */
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { DisplayLanguageTrigger } from "@/core/enums/DisplayLanguageTrigger";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { setLanguage } from "@/core/strings/currentLanguage";
import { levels } from "@/core/tables/levels";
import { saveUserSettings } from "@/state/settings/saveUserSettings";

interface Answers {
  langNativeCode?: string;
  /** The alias of a level. */
  level?: string;
  phone?: string;
}

/** Keeps what a new learner answered to the first questions as settings of the account. */
export class UserSettingDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /**
   * Bound to the instance as an arrow function, so it can be handed on as a callback; called
   * without answers it still saves, with each value undefined.
   */
  saveUserSetting = ({ langNativeCode, level, phone }: Answers = {}): void => {
    const isVietnamese = langNativeCode === DisplayLanguage.VI;
    if (isVietnamese) setLanguage(DisplayLanguage.VI);
    // A phone number is kept as typed: "0912" parses to 912, which passes, and the string keeps
    // its leading zero. Nobody waits for the saving.
    void saveUserSettings(this.eventBus, {
      [UserExtraDataName.USER_LEVEL]: levels.find(({ alias }) => alias === level)?.id,
      [UserExtraDataName.USER_PHONE]: phone && Number.parseInt(phone, 10) ? phone : undefined,
      [UserExtraDataName.USER_NATIVE_LANGUAGE]: langNativeCode || undefined,
      [UserExtraDataName.GLOBAL_DISPLAY_LANGUAGE]: isVietnamese
        ? { trigger: DisplayLanguageTrigger.ALWAYS_VI }
        : undefined,
    });
  };
}
