import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { ThemeTrigger } from "@/core/enums/ThemeTrigger";
import { KeyStorage } from "@/core/names/KeyStorage";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { display } from "@/platform/display";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { VoiceDelegate } from "@/state/settings/VoiceDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { UserSettings } from "@/validation/userSettings";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";

export const FONT_SIZES = [15, 18, 21, 25, 30] as const;

/** Each choice shows at once and holds for every text, on all devices of the learner. */
export class ReaderSettingsDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableClipboardReaderScreen>) {}

  readonly load = (): void => {
    const { settings } = this.screen.rootStore.userStore;
    const { model } = this;
    runInAction(() => {
      model.layout.fontSize = this.scale(settings.readerFontSize);
      model.layout.scrollingMode = settings.clipboardReaderScrollingMode;
      model.popupColor = settings.popupReaderTheme;
      model.popupAudio = settings.showPopupReading;
      model.autoPronunciation = settings.autoPronunciation;
      model.nativeDef = settings.showEnglishMeaning ?? false;
      model.popup.isTranslated = !model.nativeDef;
      model.speedAudio = settings.readerSpeed ?? model.speedAudio;
    });
  };

  get fontSize(): number {
    return this.screen.rootStore.userStore.settings.readerFontSize;
  }

  readonly getVoiceName = (): string => new VoiceDelegate(this.screen.rootStore.setStore).getVoiceDisplay();

  readonly getNativeLanguageName = (): string =>
    new NativeLanguageSettingDelegate(this.screen.rootStore).getLanguageName();

  readonly goToVoiceSetting = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.SELECT_VOICE_SCREEN, {});

  readonly goToPageSelectNativeLanguage = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.NATIVE_LANGUAGE_SCREEN, {});

  readonly selectFontSize = (size: number): void => {
    if (this.scale(size) === this.model.layout.fontSize) return;
    runInAction(() => {
      this.model.layout.fontSize = this.scale(size);
    });
    void saveUserSettings(this.screen.eventBus, { [UserExtraDataName.READER_FONT_SIZE]: size });
  };

  readonly selectColorPopup = (id: string): void => {
    runInAction(() => {
      this.model.popupColor = id;
    });
    void saveUserSettings(this.screen.eventBus, { [UserExtraDataName.READER_POPUP_THEME]: id });
  };

  /** For the whole app: who reads at night wants no white list behind the text. */
  readonly changeDarkTheme = async (): Promise<void> => {
    const { theme, followsSystem } = this.screen.rootStore.themeStore;
    const wanted = theme === Theme.DARK ? ThemeTrigger.ALWAYS_LIGHT : ThemeTrigger.ALWAYS_DARK;
    // While the app has a theme of its own, phones don't tell which one the device has.
    if (followsSystem) void KeyValueStorage.saveString(KeyStorage.THEME_REPLACING_SYSTEM, wanted);
    const replaced = await KeyValueStorage.getString(KeyStorage.THEME_REPLACING_SYSTEM).catch(
      () => undefined,
    );
    const returns = !followsSystem && replaced !== undefined && replaced !== wanted;
    if (returns) void KeyValueStorage.delete(KeyStorage.THEME_REPLACING_SYSTEM);
    const trigger = returns ? ThemeTrigger.SYSTEM : wanted;
    void saveUserSettings(this.screen.eventBus, { [UserExtraDataName.GLOBAL_THEME]: { trigger } });
  };

  readonly toggleScrollingMode = (): void => {
    const { layout } = this.model;
    runInAction(() => {
      layout.scrollingMode = !layout.scrollingMode;
    });
    void saveUserSettings(this.screen.eventBus, {
      [UserExtraDataName.CLIP_BOARD_READER_SCROLLING_MODE]: layout.scrollingMode,
    });
  };

  /** Only for this reading: who opens the next text expects a tap to look a word up. */
  readonly toggleTranslateParagraph = (): void =>
    runInAction(() => {
      this.model.translateParagraph = !this.model.translateParagraph;
    });

  readonly toggleAutoPronunciation = (): void =>
    this.toggle("autoPronunciation", (isOn) => ({ [UserExtraDataName.AUTO_PRONUNCIATION]: isOn }));

  /** Look-ups begin with the meanings in the language that is learned. */
  readonly toggleNativeDef = (): void => {
    this.toggle("nativeDef", (isOn) => ({ [UserExtraDataName.SHOW_ENGLISH_MEANING]: isOn }));
    runInAction(() => {
      this.model.popup.isTranslated = !this.model.nativeDef;
    });
  };

  readonly gotToSetting = (): void => this.setOpen(true);
  readonly closeSetting = (): void => this.setOpen(false);

  private get model(): ObservableClipboardReaderScreen {
    return this.screen.observableScreen;
  }

  private scale(size: number): number {
    return Math.round(size * display.getSize().window.fontScale);
  }

  private toggle(
    field: "autoPronunciation" | "nativeDef",
    toSettings: (isOn: boolean) => Partial<UserSettings>,
  ): void {
    runInAction(() => {
      this.model[field] = !this.model[field];
    });
    void saveUserSettings(this.screen.eventBus, toSettings(this.model[field]));
  }

  private setOpen(isOpen: boolean): void {
    runInAction(() => {
      this.model.openSetting = isOpen;
    });
  }
}
