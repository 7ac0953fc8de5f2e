import { action, computed, observable, observableRef } from "mobx";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { UserResolver } from "@/validation/entities";
import { SettingRows } from "../settings/SettingRows";
import { defineSettingAccessors, type SettingAccessors } from "../settings/settingAccessors";
import { takeFields } from "../settings/takeFields";

export type UserRecord = Resolved<UserResolver>;
export type UserSettingRow = NonNullable<UserRecord["extraData"]>[number];

/** What screens call the settings whose stored names say something else. */
const names = {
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
  showRemindernotification: UserExtraDataName.SHOW_REMINDER_NOTIFICATION,
  notReminderCourseReview: UserExtraDataName.USER_NOT_REMIND_REVIEW_COURSE,
  userLastestScreen: UserExtraDataName.LASTEST_SCREEN,
  userLastestCourse: UserExtraDataName.LASTEST_COURSE_ID,
  userCurrentCourse: UserExtraDataName.CURRENT_COURSE,
  userCurrentCourseProgress: UserExtraDataName.CURRENT_COURSE_PROGRESS,
  userCourseDownloaded: UserExtraDataName.COURSE_DOWNLOADED,
} as const;

const NO_TOPICS: readonly string[] = [];

export interface ObservableUser extends SettingAccessors<UserSettingRow, typeof names> {}

/**
 * The learner as the screens see them: the account, and each setting as a property (`user.nativeLanguage`),
 * undefined while the learner has not chosen one.
 */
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

  get favoriteTopic(): readonly string[] {
    return (this.getSetting(UserExtraDataName.USER_FAVORITE_TOPIC) as string[] | undefined) ?? NO_TOPICS;
  }

  /** Comes among the settings, though no learner chooses it. */
  get eid(): string | undefined {
    return this.getSetting("eid") as string | undefined;
  }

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

defineSettingAccessors(ObservableUser.prototype, UserExtraDataName, names);

/** The app calls a guest "guest", and servers name one after the address that the app made up. */
const MADE_UP_NAME = /^(guest|[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12})$/;

/** Empty until the learner has chosen one. */
const toChosenName = (name: string | null): string => (name && !MADE_UP_NAME.test(name) ? name : "");
