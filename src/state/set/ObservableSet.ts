import { action, computed, type IObservableValue, observable, observableRef } from "mobx";
import { covertLangGgToWend } from "@/core/config/languageTable";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import type { ObservableRemoteConfigStore } from "@/core/store/ObservableRemoteConfigStore";
import { getLanguage } from "@/core/strings/currentLanguage";
import { assertExists } from "@/core/utils/assertExists";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { SetResolver } from "@/validation/entities";
import { SettingRows } from "../settings/SettingRows";
import { defineSettingAccessors, type SettingAccessors, takeFields } from "../settings/settingAccessors";

/**
 * The language of the server's list that a stored code means: older sets and translation services spell some
 * differently. Until the list has arrived, the code is taken at its word.
 */
function getLearningLang({ remoteConfig }: ObservableRemoteConfigStore, code: string): string {
  const learned = covertLangGgToWend(code);
  if (!remoteConfig) return learned;
  const known = new Set(remoteConfig.languages.map(({ languageCode }) => languageCode));
  return [learned, getLanguage()].find((candidate) => known.has(candidate)) ?? "en";
}

export type SetRecord = Resolved<SetResolver>;
type SetSettingRow = SetRecord["extraData"][number];
type LanguageRecord = RemoteConfig["languages"][number];

/** What screens call the settings whose stored names say something else. */
const names = {
  featureSettings: SetExtraDataName.SET_FEATURE_SETTINGS,
  gameCommonSettings: SetExtraDataName.SET_GAME_COMMON_SETTINGS,
  mixGameSettings: SetExtraDataName.SET_MIX_GAME_SETTINGS,
  flashcardListeningAutoplayDefinition: SetExtraDataName.FLASHCARD_LISTENING_AUTOPLAY_DEFINITION,
  flashcardListeningAutoplayExample: SetExtraDataName.FLASHCARD_LISTENING_AUTOPLAY_EXAMPLE,
  voiceReader: SetExtraDataName.SET_VOICE_READER,
  voiceHigh: SetExtraDataName.SET_VOICE_HIGH,
  voiceMedium: SetExtraDataName.SET_VOICE_MEDIUM,
  savedClipboard: SetExtraDataName.SET_SAVED_CLIPBOARD,
  savedFavoriteSite: SetExtraDataName.SET_SAVED_FAVORITE_SITE,
  clipboardHistory: SetExtraDataName.SET_CLIP_BOARD_HISTORY,
  readerHistory: SetExtraDataName.SET_READER_HISTORY,
  webBookMark: SetExtraDataName.SET_WEB_BOOK_MARK,
  webArticle: SetExtraDataName.SET_WEB_ARTICLE,
} as const;

// The kind of a set is a field of its own; the setting of that name is a copy that nobody reads.
type ReadSettingRow = Exclude<SetSettingRow, { dataName: SetExtraDataName.SET_TYPE }>;

export interface ObservableSet extends SettingAccessors<ReadSettingRow, typeof names> {}

/**
 * A set of terms, and each of its settings as a property (`set.voiceReader`), undefined while the learner has
 * not chosen one. To change a set, send `SET__EDIT` only what changes.
 */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the settings' properties are defined below
export class ObservableSet {
  readonly setId: string;
  /** The same for every set, whatever is stored: never write it back. */
  readonly translatedToLanguageCode = "en";
  /** In which the learner wants the meanings of this set. */
  @observable accessor storedTranslatedToLanguageCode = "en";
  readonly isSelected: IObservableValue<boolean> = observable.box(false);
  @observable accessor setName = "";
  @observable accessor setStatus = SetStatus.ACTIVE;
  @observable accessor setType: SetRecord["setType"];
  @observableRef accessor createdAt: Date | undefined;
  @observableRef accessor updatedAt: Date | undefined;
  @observableRef accessor updatedStatusAt: Date | undefined;
  @observableRef accessor firstSyncedAt: Date | null = null;
  @observableRef accessor lastSyncedAt: Date | null = null;
  @observable private accessor storedLanguageCode = "";
  private readonly settings = new SettingRows<SetSettingRow>();

  constructor(
    private readonly remoteConfigStore: ObservableRemoteConfigStore,
    set: SetRecord,
  ) {
    this.setId = set.setId;
    this.update(set);
  }

  /** Takes over the fields that a record of the same set brings. */
  @action update(changes: Partial<SetRecord>): void {
    const { learningLanguageCode, translatedToLanguageCode, extraData } = changes;
    if (translatedToLanguageCode) this.storedTranslatedToLanguageCode = translatedToLanguageCode;
    if (learningLanguageCode !== undefined) this.storedLanguageCode = learningLanguageCode;
    if (extraData) this.settings.merge(extraData);
    takeFields(this, changes, sameFields);
  }

  @computed get learningLanguageCode(): string {
    return getLearningLang(this.remoteConfigStore, this.storedLanguageCode);
  }

  get learningLanguage(): LanguageRecord {
    return assertExists(this.findLearningLanguage(), "language must not be null or undefined");
  }

  /** For the flag; empty when the server's list does not name a country. */
  get learningCountryCode(): string {
    return this.findLearningLanguage()?.countryCode ?? "";
  }

  get extraData(): readonly SetSettingRow[] {
    return this.settings.rows;
  }

  getSetting(name: string): unknown {
    return this.settings.get(name);
  }

  @action toggleSelect(): void {
    this.isSelected.set(!this.isSelected.get());
  }

  private findLearningLanguage(): LanguageRecord | undefined {
    const { remoteConfig } = this.remoteConfigStore;
    return remoteConfig?.languages.find(({ languageCode }) => languageCode === this.learningLanguageCode);
  }
}

const sameFields = [
  "setName",
  "setStatus",
  "setType",
  "createdAt",
  "updatedAt",
  "updatedStatusAt",
  "firstSyncedAt",
  "lastSyncedAt",
] as const;

defineSettingAccessors(ObservableSet.prototype, SetExtraDataName, names);
