import { compareStructural, observableRef, runInAction } from "mobx";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import type { SettingsOf } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWordStoreScreen extends ObservableScreen {
  /** Stored when the screen is left. */
  @observableRef accessor settings: LearnerSettings["wordStoreSettings"];

  constructor(settings: LearnerSettings["wordStoreSettings"]) {
    super();
    this.settings = settings;
  }
}

export class WordStoreScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableWordStoreScreen,
    private readonly userStore: SettingsOf<"wordStoreSettings">,
    private readonly settingSaveDelegate: SettingSaveDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  change = (changes: Partial<LearnerSettings["wordStoreSettings"]>): void =>
    runInAction(() => {
      this.observableScreen.settings = { ...this.observableScreen.settings, ...changes };
    });

  /** Leaving is saving. */
  save = (): void => {
    const { showDefinitionEn, showDefinitionYourLang, showPhonetic, showImage } =
      this.observableScreen.settings;
    const settings = { showDefinitionEn, showDefinitionYourLang, showPhonetic, showImage };
    if (compareStructural(settings, { ...this.userStore.settings.wordStoreSettings }))
      this.navigatorDelegate.dismissScreen();
    else void this.settingSaveDelegate.saveAndLeave({ [UserExtraDataName.GLOBAL_WORD_STORE]: settings });
  };
}
