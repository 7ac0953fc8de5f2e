import { action, computed, observable, observableRef } from "mobx";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { UserResolver } from "@/validation/entities";
import { defaultSettings, type UserSettings } from "@/validation/userSettings";
import { SettingRows } from "../settings/SettingRows";
import { defineSettingAccessors, type SettingAccessors, takeFields } from "../settings/settingAccessors";

export type UserRecord = Resolved<UserResolver>;
export type UserSettingRow = NonNullable<UserRecord["extraData"]>[number];

/** What screens call the settings whose stored names say something else. */
const names = {
  favoriteTopic: UserExtraDataName.USER_FAVORITE_TOPIC,
  nativeLanguage: UserExtraDataName.USER_NATIVE_LANGUAGE,
  level: UserExtraDataName.USER_LEVEL,
  phone: UserExtraDataName.USER_PHONE,
  timezone: UserExtraDataName.USER_TIMEZONE,
  goalId: UserExtraDataName.USER_GOAL_ID,
  activeBook: UserExtraDataName.USER_ACTIVE_BOOK,
  notification: UserExtraDataName.USER_NOTIFICATION,
  themeSettings: UserExtraDataName.GLOBAL_THEME,
  displayLanguageSettings: UserExtraDataName.GLOBAL_DISPLAY_LANGUAGE,
  wordStoreSettings: UserExtraDataName.GLOBAL_WORD_STORE,
  videoDetailSettings: UserExtraDataName.GLOBAL_VIDEO_DETAIL,
  gameSettings: UserExtraDataName.GLOBAL_GAME_SETTINGS,
  showReminderNotification: UserExtraDataName.SHOW_REMINDER_NOTIFICATION,
  notReminderCourseReview: UserExtraDataName.USER_NOT_REMIND_REVIEW_COURSE,
  userLatestScreen: UserExtraDataName.LATEST_SCREEN,
  userLatestCourse: UserExtraDataName.LATEST_COURSE_ID,
  userCurrentCourse: UserExtraDataName.CURRENT_COURSE,
  userCurrentCourseProgress: UserExtraDataName.CURRENT_COURSE_PROGRESS,
  userCourseDownloaded: UserExtraDataName.COURSE_DOWNLOADED,
} as const;

/** What the learner has set: each setting as a property, such as `themeSettings`. */
export type LearnerSettings = SettingAccessors<UserSettingRow, typeof names, typeof defaultSettings>;

export interface ObservableUser extends LearnerSettings {}

/** The learner as the screens see them: the account and the settings. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the settings' properties are defined below
export class ObservableUser {
  readonly userId: string;
  @observable accessor email = "";
  @observable accessor campaign: UserRecord["campaign"];
  @observable accessor confirmed: UserRecord["confirmed"];
  @observable accessor lang: UserRecord["lang"];
  @observable accessor phoneNumber: UserRecord["phoneNumber"];
  @observable accessor photoURL = "";
  @observable accessor provider: UserRecord["provider"];
  @observable accessor username = "";
  @observableRef accessor role: UserRecord["role"];
  @observableRef accessor updatedAt: UserRecord["updated_at"];
  @observableRef accessor createdAt: UserRecord["created_at"];
  /** The learning time as the date that lies that long after the Unix epoch. */
  @observableRef accessor timeLearning: UserRecord["timeLearning"];
  @observable accessor isSessionValid: boolean;
  /** Undefined until the coin service has told, or the device what it told last. */
  @observable accessor coin: number | undefined;
  @observable accessor checkedIn: boolean | undefined;
  @observable private accessor givenName = "";
  private readonly settings = new SettingRows<UserSettingRow>();

  constructor(user: UserRecord, isSessionValid = true, coins: { coin?: number; checkedIn?: boolean } = {}) {
    this.userId = user.userId;
    this.isSessionValid = isSessionValid;
    this.coin = coins.coin;
    this.checkedIn = coins.checkedIn;
    this.update(user);
  }

  /** Takes over the fields that a record of the same user brings. */
  @action update(user: Partial<UserRecord>): void {
    const { email, displayName, photoURL, username, updated_at, created_at, extraData } = user;
    if (email !== undefined) this.email = email ?? "";
    if (displayName !== undefined) this.givenName = toChosenName(displayName);
    if (photoURL !== undefined) this.photoURL = photoURL ?? "";
    if (username !== undefined) this.username = toChosenName(username);
    if (updated_at !== undefined) this.updatedAt = updated_at;
    if (created_at !== undefined) this.createdAt = created_at;
    if (extraData !== undefined) this.settings.merge(extraData);
    takeFields(this, user, sameFields);
  }

  @computed get displayName(): string {
    return this.givenName || this.username;
  }

  get extraData(): readonly UserSettingRow[] {
    return this.settings.rows;
  }

  /** Comes among the settings, though no learner chooses it. */
  get eid(): string | undefined {
    return this.getSetting("eid") as string | undefined;
  }

  /** What the learner has chosen, without the default. */
  getSetting<Name extends string>(
    name: Name,
  ): (Name extends keyof UserSettings ? UserSettings[Name] : unknown) | undefined;
  getSetting(name: string): unknown {
    return this.settings.get(name);
  }
}

const sameFields = [
  "campaign",
  "confirmed",
  "lang",
  "phoneNumber",
  "provider",
  "role",
  "timeLearning",
] as const;

defineSettingAccessors(ObservableUser.prototype, UserExtraDataName, names, defaultSettings);

/** The app calls a guest "guest", and servers name one after the address that the app made up. */
const MADE_UP_NAME = /^(guest|[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12})$/;

/** Empty until the learner has chosen one. */
const toChosenName = (name: string | null): string => (name && !MADE_UP_NAME.test(name) ? name : "");
