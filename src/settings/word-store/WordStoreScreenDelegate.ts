import { compareStructural, runInAction } from "mobx";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type {
  WordStoreSettings,
  WordStoreSettingsDelegate,
} from "@/state/settings/WordStoreSettingsDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { SettingSaveDelegate } from "../shared/SettingSaveDelegate";
import type { ObservableWordStoreScreen } from "./ObservableWordStoreScreen";

export class WordStoreScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableWordStoreScreen,
    private readonly wordStoreSettingsDelegate: WordStoreSettingsDelegate,
    private readonly settingSaveDelegate: SettingSaveDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  change = (changes: Partial<WordStoreSettings>): void =>
    runInAction(() => {
      this.observableScreen.settings = { ...this.observableScreen.settings, ...changes };
    });

  /** Leaving is saving. */
  save = (): void => {
    const { showDefinitionEn, showDefinitionYourLang, showPhonetic, showImage } =
      this.observableScreen.settings;
    const settings = { showDefinitionEn, showDefinitionYourLang, showPhonetic, showImage };
    const { ...stored } = this.wordStoreSettingsDelegate.getCurrentSettings();
    if (compareStructural(settings, stored)) this.navigatorDelegate.dismissScreen();
    else void this.settingSaveDelegate.saveAndLeave({ [UserExtraDataName.GLOBAL_WORD_STORE]: settings });
  };
}
