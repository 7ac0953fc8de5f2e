/*
 * Defines what each setting of a user may hold, what applies before a choice is made, and how a
 * stored row is checked. The `settings` table feeds the type `UserSettings`, the union of known
 * rows, and the test by which `unknownSetting` turns known names away. `satisfies` holds the
 * defaults against the same type, so a rule and its default have to change together. Unknown rows
 * are cast to `ZodNever` to keep them out of the resulting type, so typed code sees only known
 * names. An empty default time zone becomes `DEVICE_ZONE`, because `||` replaces empty texts too.
 */
import type { z } from "zod";
import { config } from "@/core/config/config";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { resolverOf } from "@/core/validator/AbstractResolver";
import {
  alternatives,
  anyText,
  anything,
  boolean,
  list,
  number,
  oneOf,
  record,
  text,
} from "@/core/validator/rules";
import {
  AutoArchiveSettingsResolver,
  DisplayLanguageSettingsResolver,
  DownloadDataResolver,
  GameSettingsResolver,
  LatestScreenResolver,
  ReminderSettingsResolver,
  ThemeSettingsResolver,
  VideoDetailSettingsResolver,
  WordStoreSettingsResolver,
} from "./settingRecords";
import { settingRowOf, syncTimes } from "./settingRow";

/**
 * A rating of 6 fails its own rule, and `unknownSetting` refuses it as well because the name
 * stands here; without that test, any bad value would pass as unknown. A row with a name that is
 * not listed passes with whatever value it has. Removing a line therefore does not reject its
 * stored rows but lets them through unchecked. `Object.hasOwn` looks at the table's own keys only,
 * so a name like `toString` still counts as unknown.
 */
const settings = {
  [UserExtraDataName.USER_NATIVE_LANGUAGE]: text,
  [UserExtraDataName.OWN_LANGUAGE_ASKED]: boolean,
  [UserExtraDataName.USER_LEVEL]: number,
  [UserExtraDataName.USER_PHONE]: text,
  [UserExtraDataName.USER_BIRTH_YEAR]: number,
  [UserExtraDataName.USER_TIMEZONE]: text,
  [UserExtraDataName.USER_TYPE_LEARNING]: text,
  [UserExtraDataName.USER_GOAL_ID]: number,
  [UserExtraDataName.USER_FAVORITE_TOPIC]: list(text),
  [UserExtraDataName.USER_COMPLETED_PROFILE]: boolean,
  [UserExtraDataName.USER_COMPLETED_ONBOARD]: boolean,
  [UserExtraDataName.AUTO_SHOW_IN_APP_RATING]: boolean,
  [UserExtraDataName.USER_RATING]: oneOf([1, 2, 3, 4, 5]),
  [UserExtraDataName.GLOBAL_THEME]: record(ThemeSettingsResolver),
  [UserExtraDataName.GLOBAL_DISPLAY_LANGUAGE]: record(DisplayLanguageSettingsResolver),
  [UserExtraDataName.GLOBAL_DATA_SHARING]: boolean,
  [UserExtraDataName.GLOBAL_AUTO_ARCHIVE]: record(AutoArchiveSettingsResolver),
  [UserExtraDataName.GLOBAL_WORD_STORE]: record(WordStoreSettingsResolver),
  [UserExtraDataName.GLOBAL_VIDEO_DETAIL]: record(VideoDetailSettingsResolver),
  [UserExtraDataName.PAUSE_AFTER_LINE]: boolean,
  [UserExtraDataName.GLOBAL_GAME_SETTINGS]: record(GameSettingsResolver),
  [UserExtraDataName.GLOBAL_DOWNLOAD_DATA]: list(record(DownloadDataResolver)),
  [UserExtraDataName.USER_ACTIVE_BOOK]: anyText,
  [UserExtraDataName.SET_CURRENT_ACTIVE]: text,
  [UserExtraDataName.SHOW_ENGLISH_MEANING]: boolean,
  [UserExtraDataName.GLOBAL_REMINDER]: record(ReminderSettingsResolver),
  [UserExtraDataName.USER_NOTIFICATION]: record({ dailyTrainingReminder: boolean, reminderMeAt: text }),
  [UserExtraDataName.SHOW_REMINDER_NOTIFICATION]: boolean,
  [UserExtraDataName.DAY_SHOW_REMINDER_NOTIFICATION]: text,
  [UserExtraDataName.NUMBER_IGNORE_TODAY]: number,
  [UserExtraDataName.NUMBER_IGNORE_REMINDER]: number,
  [UserExtraDataName.CLIP_BOARD_READER_SCROLLING_MODE]: boolean,
  [UserExtraDataName.SHOW_POPUP_READING]: boolean,
  [UserExtraDataName.READER_FONT_SIZE]: number,
  [UserExtraDataName.READER_POPUP_THEME]: text,
  [UserExtraDataName.READER_SPEED]: number,
  [UserExtraDataName.AUTO_PRONUNCIATION]: boolean,
  [UserExtraDataName.DISABLE_LOOK_UP]: boolean,
  [UserExtraDataName.LOOK_UP_LINK]: boolean,
  [UserExtraDataName.USER_FAVORITE_TOPIC_READER]: list(text),
  [UserExtraDataName.USER_FAVORITE_LEVEL_READER]: list(text),
  [UserExtraDataName.USER_FAVORITE_LEVEL]: list(number),
  [UserExtraDataName.TOVI_GO_GUIDE]: record({
    guideListening: boolean.optional(),
    guideSpeaking: boolean.optional(),
    guideWordStore: boolean.optional(),
    guideWriting: boolean.optional(),
  }),
  [UserExtraDataName.VIDEO_KEST_ID]: text,
  [UserExtraDataName.LAST_VIDEO_KEST_ID]: text,
  [UserExtraDataName.LAST_LEARNING_PLATFORM]: text,
  [UserExtraDataName.HIDE_NOUNS]: boolean,
  [UserExtraDataName.HIDE_VERBS]: boolean,
  [UserExtraDataName.HIDE_PREPOSITIONS]: boolean,
  [UserExtraDataName.HIDE_ALL]: boolean,
  [UserExtraDataName.IS_EXTEND_TIME]: boolean,
  [UserExtraDataName.EXTEND_TIME]: number,
  [UserExtraDataName.USER_NOT_REMIND_REVIEW_COURSE]: boolean,
  [UserExtraDataName.LATEST_SCREEN]: record(LatestScreenResolver),
  [UserExtraDataName.LATEST_COURSE_ID]: text,
  [UserExtraDataName.CURRENT_COURSE]: text,
  [UserExtraDataName.CURRENT_COURSE_PROGRESS]: text,
  [UserExtraDataName.COURSE_CONTEXTS]: text,
  [UserExtraDataName.COURSE_DOWNLOADED]: text,
};

/** What each setting may be set to. */
export type UserSettings = { [Name in keyof typeof settings]: Readonly<z.infer<(typeof settings)[Name]>> };

/** Stands for the time zone of the device: neither hours nor a name, as an empty text would be refused. */
export const DEVICE_ZONE = ":";

/**
 * What holds until the learner chooses. A setting without a line here is undefined until then, because the app
 * behaves differently while nobody has touched it, as with the languages, the lesson reminder and data sharing.
 */
export const defaultSettings = {
  [UserExtraDataName.USER_LEVEL]: config.user.defaultLevelSetting,
  [UserExtraDataName.USER_GOAL_ID]: config.user.defaultGoalSetting,
  [UserExtraDataName.USER_TIMEZONE]: config.user.defaultTimezone || DEVICE_ZONE,
  [UserExtraDataName.USER_FAVORITE_TOPIC]: [],
  [UserExtraDataName.USER_FAVORITE_LEVEL]: [],
  [UserExtraDataName.USER_FAVORITE_TOPIC_READER]: [],
  [UserExtraDataName.USER_FAVORITE_LEVEL_READER]: [],
  [UserExtraDataName.GLOBAL_THEME]: config.user.defaultThemeSettings,
  [UserExtraDataName.GLOBAL_AUTO_ARCHIVE]: config.user.defaultGlobalAutoArchive,
  [UserExtraDataName.GLOBAL_WORD_STORE]: config.user.wordStoreSettings,
  [UserExtraDataName.GLOBAL_VIDEO_DETAIL]: config.user.videoDetailSettings,
  [UserExtraDataName.PAUSE_AFTER_LINE]: false,
  [UserExtraDataName.GLOBAL_GAME_SETTINGS]: config.user.gameSettings,
  [UserExtraDataName.GLOBAL_REMINDER]: config.user.defaultGlobalReminder,
  [UserExtraDataName.SHOW_REMINDER_NOTIFICATION]: false,
  [UserExtraDataName.NUMBER_IGNORE_TODAY]: 0,
  [UserExtraDataName.NUMBER_IGNORE_REMINDER]: 0,
  [UserExtraDataName.USER_NOT_REMIND_REVIEW_COURSE]: false,
  [UserExtraDataName.USER_COMPLETED_PROFILE]: false,
  [UserExtraDataName.AUTO_SHOW_IN_APP_RATING]: true,
  [UserExtraDataName.CLIP_BOARD_READER_SCROLLING_MODE]: true,
  [UserExtraDataName.SHOW_POPUP_READING]: true,
  [UserExtraDataName.READER_FONT_SIZE]: 18,
  [UserExtraDataName.AUTO_PRONUNCIATION]: false,
  [UserExtraDataName.DISABLE_LOOK_UP]: false,
  [UserExtraDataName.LOOK_UP_LINK]: false,
  [UserExtraDataName.HIDE_NOUNS]: false,
  [UserExtraDataName.HIDE_VERBS]: false,
  [UserExtraDataName.HIDE_PREPOSITIONS]: false,
  [UserExtraDataName.HIDE_ALL]: false,
  [UserExtraDataName.IS_EXTEND_TIME]: false,
} satisfies Partial<UserSettings>;

// Older and newer apps store settings that this one does not know: they pass unread, as no code names them.
const unknownSetting = record({
  dataName: text.refine((name) => !Object.hasOwn(settings, name), { abort: true }),
  dataValue: anything,
  ...syncTimes,
}) as unknown as z.ZodNever;

/** A setting of a user, as it is stored and exchanged. */
export class UserExtraDataItemResolver extends resolverOf(
  alternatives(settingRowOf(settings), unknownSetting),
) {}
