import { runInAction, when } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { ThemeTrigger } from "@/core/enums/ThemeTrigger";
import { KeyStorage } from "@/core/names/KeyStorage";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { display } from "@/platform/display";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { saveChoice } from "@/state/settings/saveChoice";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { VoiceDelegate } from "@/state/settings/VoiceDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { UserSettings } from "@/validation/userSettings";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";

export const FONT_SIZES = [15, 18, 21, 25, 30] as const;
/** Phones take a moment to tell their theme. */
const SYSTEM_ANSWER = 500;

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
    void saveChoice(this.screen, { [UserExtraDataName.READER_FONT_SIZE]: size });
  };

  readonly selectColorPopup = (id: string): void => {
    runInAction(() => {
      this.model.popupColor = id;
    });
    void saveChoice(this.screen, { [UserExtraDataName.READER_POPUP_THEME]: id });
  };

  /** For the whole app: who reads at night wants no white list behind the text. */
  readonly changeDarkTheme = async (): Promise<void> => {
    const { themeStore, userStore } = this.screen.rootStore;
    const { theme, trigger, followsSystem } = themeStore;
    const wanted = theme === Theme.DARK ? ThemeTrigger.ALWAYS_LIGHT : ThemeTrigger.ALWAYS_DARK;
    const { THEME_REPLACING_SYSTEM: key } = KeyStorage;
    const describe = (replacing: ThemeTrigger) => `${replacing} ${userStore.currentUser?.userId}`;
    const toSettings = (chosen: ThemeTrigger) => ({ [UserExtraDataName.GLOBAL_THEME]: { trigger: chosen } });
    // Another learner may have signed in since, or this one has chosen another theme on another device.
    const isReplacing =
      !followsSystem && (await KeyValueStorage.getString(key).catch(() => undefined)) === describe(trigger);
    // While the app has a theme of its own, phones don't tell which one the device has.
    if (followsSystem) void KeyValueStorage.saveString(key, describe(wanted));
    else void KeyValueStorage.delete(key);
    if (isReplacing) {
      // Where the device has turned in the meantime, it doesn't show what is wanted.
      await saveUserSettings(this.screen.eventBus, toSettings(ThemeTrigger.SYSTEM))
        .then(() => when(() => themeStore.theme !== theme, { timeout: SYSTEM_ANSWER }))
        .catch(this.changeDarkTheme);
    } else void saveChoice(this.screen, toSettings(wanted));
  };

  readonly toggleScrollingMode = (): void => {
    const { layout } = this.model;
    runInAction(() => {
      layout.scrollingMode = !layout.scrollingMode;
    });
    void saveChoice(this.screen, {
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
    void saveChoice(this.screen, toSettings(this.model[field]));
  }

  private setOpen(isOpen: boolean): void {
    runInAction(() => {
      this.model.openSetting = isOpen;
    });
  }
}
