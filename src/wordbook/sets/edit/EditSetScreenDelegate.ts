/*
 * Holds the form for editing a set and carries the edits out. The model starts with the set's
 * shown name and former meaning language, the callbacks write into it, and saving compares it with
 * the original set to build the request. The meaning language is picked on another screen, which
 * answers through a callback. A successful save dismisses this screen, while a failed one leaves
 * it open with what was typed.
 */
import { action, observable } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { nameLanguage, nameSet } from "@/core/strings/nameLanguage";
import { followsOwnLanguage } from "@/state/set/getMeaningLanguage";
import type { ObservableSet } from "@/state/set/ObservableSet";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { OfferedLanguage } from "@/ui-framework/language-picker/LanguagePicker";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** What can be changed of a set. Its language can't: the id of the set names it. */
export class ObservableAddEditSetScreen extends ObservableScreen {
  @observable accessor setName: string;
  @observable accessor translatedToLanguageCode: string;

  constructor(
    readonly originalSet: ObservableSet,
    /** In which its meanings have been given so far. */
    readonly formerMeaningCode: string,
  ) {
    super();
    this.setName = nameSet(originalSet);
    this.translatedToLanguageCode = formerMeaningCode;
  }

  get learningLanguageCode(): string {
    return this.originalSet.learningLanguageCode;
  }

  /**
   * Compares with the shown name, which is also what the constructor filled in, so an untouched
   * form has no changes even where nameSet differs from the stored setName.
   */
  get hasChanges(): boolean {
    return (
      this.setName !== nameSet(this.originalSet) || this.translatedToLanguageCode !== this.formerMeaningCode
    );
  }
}

/** Changes the name of a set and the language of its meanings. */
export class EditSetScreenDelegate {
  private readonly form: ObservableAddEditSetScreen;

  constructor(private readonly screen: OpenScreen<object, ObservableAddEditSetScreen>) {
    this.form = screen.observableScreen;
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
    this.screen.navigatorDelegate.push(ScreenName.SELECT_LANGUAGE_SCREEN, {
      selectableLanguages: this.offered.languages.filter(({ languageCode }) => this.canExplain(languageCode)),
      selectedLanguageCode: this.form.translatedToLanguageCode,
      onLanguageSelect: action((languageCode: string) => {
        // The language screen calls this later, outside the call that opened it, so the write
        // needs an action of its own.
        this.form.translatedToLanguageCode = languageCode;
      }),
    });

  /** Sends only what was changed. A set without a name is called like its language. */
  readonly saveEdit = async (): Promise<void> => {
    const { eventBus, dialogDelegate, navigatorDelegate } = this.screen;
    const { form } = this;
    const { originalSet } = form;
    const { learningLanguageCode, translatedToLanguageCode } = form;
    const typed = form.setName.trim();
    // An empty name, or the plain name of the language, counts as no name. " Travel " is trimmed
    // to "Travel" and kept, but "   " becomes "" and gives way to the language's fullName, or to
    // the stored name if the language isn't offered.
    const isRenamed = typed !== "" && typed !== nameLanguage(learningLanguageCode);
    const setName = isRenamed ? typed : (this.language?.fullName ?? originalSet.setName);
    const hasNewMeanings = translatedToLanguageCode !== form.formerMeaningCode;
    // Spreading false adds no key, so an unchanged field is left out and setId is the only one
    // sure to be there.
    const set = {
      setId: originalSet.setId,
      ...(setName !== originalSet.setName && { setName }),
      ...(hasNewMeanings && { translatedToLanguageCode }),
    };
    try {
      await eventBus.request(ActionType.SET__EDIT, { set });
      // Waits until the edit has gone through. It shares the try with it, so a failure here also
      // shows the dialog and keeps the screen open.
      if (hasNewMeanings && followsOwnLanguage(learningLanguageCode))
        await saveUserSettings(eventBus, {
          [UserExtraDataName.USER_NATIVE_LANGUAGE]: translatedToLanguageCode,
        });
    } catch (caught) {
      dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    navigatorDelegate.dismissScreen();
  };

  private get offered() {
    return this.screen.rootStore.remoteConfigStore.existingRemoteConfig;
  }

  private canExplain(code: string): boolean {
    const { learningLanguageCode } = this.form;
    // Meanings can't be in the learnt language itself, nor in "any". Where followsOwnLanguage
    // holds, the pair must also be among the supported ones; otherwise every other language will
    // do.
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
