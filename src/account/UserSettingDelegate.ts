import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { DisplayLanguageTrigger } from "@/core/enums/DisplayLanguageTrigger";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { setLanguage } from "@/core/strings/currentLanguage";
import { levels } from "@/core/tables/levels";

interface Answers {
  langNativeCode?: string;
  /** The alias of a level. */
  level?: string;
  phone?: string;
}

/** Keeps what a new learner answered to the first questions as settings of the account. */
export class UserSettingDelegate {
  constructor(private readonly eventBus: EventBus) {}

  saveUserSetting = ({ langNativeCode, level, phone }: Answers = {}): void => {
    const extraData: { dataName: UserExtraDataName; dataValue: unknown }[] = [];
    const known = levels.find(({ alias }) => alias === level);
    if (known) extraData.push({ dataName: UserExtraDataName.USER_LEVEL, dataValue: known.id });
    if (phone && Number.parseInt(phone, 10))
      extraData.push({ dataName: UserExtraDataName.USER_PHONE, dataValue: phone });
    if (langNativeCode)
      extraData.push({ dataName: UserExtraDataName.USER_NATIVE_LANGUAGE, dataValue: langNativeCode });
    if (langNativeCode === DisplayLanguage.VI) {
      setLanguage(DisplayLanguage.VI);
      extraData.push({
        dataName: UserExtraDataName.GLOBAL_DISPLAY_LANGUAGE,
        dataValue: { trigger: DisplayLanguageTrigger.ALWAYS_VI },
      });
    }
    this.eventBus.publish(createAction(ActionType.USER__EDIT, { user: { extraData } }));
  };
}
