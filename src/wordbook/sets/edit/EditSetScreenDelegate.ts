import { action } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { Language } from "../LanguagePicker";
import type { ObservableEditSetScreen } from "./ObservableEditSetScreen";

export class EditSetScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableEditSetScreen,
    private readonly originalSet: ObservableSet,
    private readonly languages: readonly Language[],
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  get language(): Language | undefined {
    return this.find(this.model.learningLanguageCode);
  }

  readonly onChangeName = action((setName: string) => {
    this.model.setName = setName;
  });

  readonly chooseLanguage = (): void =>
    this.navigatorDelegate.push(ScreenName.SELECT_LANGUAGE_SCREEN, {
      selectableLanguages: this.languages,
      selectedLanguageCode: this.model.learningLanguageCode,
      onLanguageSelect: this.onLanguageSelect,
    });

  /** Sends only what was changed. A set without a name is called like its language. */
  readonly saveEdit = async (): Promise<void> => {
    const { originalSet, model } = this;
    const setName = model.setName.trim() || this.language?.fullName || originalSet.setName;
    const { learningLanguageCode } = model;
    const set = {
      setId: originalSet.setId,
      ...(setName !== originalSet.setName && { setName }),
      ...(learningLanguageCode !== originalSet.learningLanguageCode && { learningLanguageCode }),
    };
    try {
      await this.eventBus.request(ActionType.SET__EDIT, { set });
    } catch (caught) {
      this.dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    this.navigatorDelegate.dismissScreen();
  };

  /** The name goes along, unless the learner has given one of their own. */
  private readonly onLanguageSelect = action((languageCode: string) => {
    const { model } = this;
    if (model.setName === this.language?.fullName) model.setName = this.find(languageCode)?.fullName ?? "";
    model.learningLanguageCode = languageCode;
  });

  private find(wanted: string): Language | undefined {
    return this.languages.find(({ languageCode }) => languageCode === wanted);
  }
}
