import { action } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { followsOwnLanguage } from "@/state/set/getMeaningLanguage";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { OfferedLanguage } from "@/ui-framework/language-picker/LanguagePicker";
import type { ObservableSetFormState } from "./ObservableSetFormState";

/** Changes the name of a set and the language of its meanings. */
export class EditSetScreenDelegate {
  private readonly formerMeaningCode: string;

  constructor(
    private readonly eventBus: EventBus,
    private readonly form: ObservableSetFormState,
    private readonly originalSet: ObservableSet,
    private readonly offered: {
      languages: readonly OfferedLanguage[];
      supportedLanguagePairs: readonly Pick<
        RemoteConfig["supportedLanguagePairs"][number],
        "learningLanguageCode" | "translatedToLanguageCode"
      >[];
    },
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {
    this.formerMeaningCode = form.translatedToLanguageCode;
  }

  get language(): OfferedLanguage | undefined {
    return this.find(this.form.learningLanguageCode);
  }

  get meaningLanguage(): OfferedLanguage | undefined {
    return this.find(this.form.translatedToLanguageCode);
  }

  readonly onChangeName = action((setName: string) => {
    this.form.setName = setName;
  });

  readonly chooseMeaningLanguage = (): void =>
    this.navigatorDelegate.push(ScreenName.SELECT_LANGUAGE_SCREEN, {
      selectableLanguages: this.offered.languages.filter(({ languageCode }) => this.canExplain(languageCode)),
      selectedLanguageCode: this.form.translatedToLanguageCode,
      onLanguageSelect: action((languageCode: string) => {
        this.form.translatedToLanguageCode = languageCode;
      }),
    });

  /** Sends only what was changed. A set without a name is called like its language. */
  readonly saveEdit = async (): Promise<void> => {
    const { originalSet, form } = this;
    const setName = form.setName.trim() || this.language?.fullName || originalSet.setName;
    const { learningLanguageCode, translatedToLanguageCode } = form;
    const hasNewMeanings = translatedToLanguageCode !== this.formerMeaningCode;
    const set = {
      setId: originalSet.setId,
      ...(setName !== originalSet.setName && { setName }),
      ...(hasNewMeanings && { translatedToLanguageCode }),
    };
    try {
      await this.eventBus.request(ActionType.SET__EDIT, { set });
      if (hasNewMeanings && followsOwnLanguage(learningLanguageCode))
        await saveUserSettings(this.eventBus, {
          [UserExtraDataName.USER_NATIVE_LANGUAGE]: translatedToLanguageCode,
        });
    } catch (caught) {
      this.dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    this.navigatorDelegate.dismissScreen();
  };

  private canExplain(code: string): boolean {
    const { learningLanguageCode } = this.form;
    if (code === "any" || code === learningLanguageCode) return false;
    return (
      !followsOwnLanguage(learningLanguageCode) ||
      this.offered.supportedLanguagePairs.some(
        (pair) =>
          pair.learningLanguageCode === learningLanguageCode && pair.translatedToLanguageCode === code,
      )
    );
  }

  private find(wanted: string): OfferedLanguage | undefined {
    return this.offered.languages.find(({ languageCode }) => languageCode === wanted);
  }
}
