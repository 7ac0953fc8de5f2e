/*
 * Builds the models for the session, the user, the sets and their settings in one call and
 * connects those that depend on each other. The two ExtraDataModel instances come first because
 * other constructors take them: the user's is shared by UserModel and DirtyUserModel, the set's by
 * SetModel and DirtySetModel. The event bus goes to the user, set and lesson result models. Every
 * call makes new instances, so callers that are to share models must share the returned object.
 */
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { SetExtraDataItemResolver } from "@/validation/setSettings";
import { UserExtraDataItemResolver } from "@/validation/userSettings";
import type { DatabaseEventBus } from "../facade/DatabaseEventBus";
import { setSettings, userSettings } from "../rows/trackedTables";
import { CacheCourseModel } from "./CacheCourseModel";
import { DirtySetModel } from "./DirtySetModel";
import { DirtyUserModel } from "./DirtyUserModel";
import { DirtyVocabularyModel } from "./DirtyVocabularyModel";
import { ExtraDataModel } from "./ExtraDataModel";
import { LessonResultModel } from "./LessonResultModel";
import { RemoteConfigModel } from "./RemoteConfigModel";
import { SessionModel } from "./SessionModel";
import { SetModel, type SetSetting } from "./SetModel";
import { UserModel, type UserSetting } from "./UserModel";

/**
 * Handed to the user's ExtraDataModel as the names that belong to the device. Settings of sets
 * have a separate list below, so a new name has to go into the one that fits its enum.
 */
const DEVICE_ONLY_OF_USER = [
  UserExtraDataName.COURSE_DOWNLOADED,
  UserExtraDataName.COURSE_CONTEXTS,
  UserExtraDataName.LATEST_SCREEN,
  UserExtraDataName.SHOW_REMINDER_NOTIFICATION,
  UserExtraDataName.NUMBER_IGNORE_REMINDER,
  UserExtraDataName.DAY_SHOW_REMINDER_NOTIFICATION,
  UserExtraDataName.NUMBER_IGNORE_TODAY,
  UserExtraDataName.CURRENT_COURSE_PROGRESS,
  UserExtraDataName.LATEST_COURSE_ID,
  UserExtraDataName.CURRENT_COURSE,
];
const DEVICE_ONLY_OF_SET = [
  SetExtraDataName.SET_CLIP_BOARD_HISTORY,
  SetExtraDataName.SET_READER_HISTORY,
  SetExtraDataName.SET_SAVED_CLIPBOARD,
];
/**
 * Names the property that serves as the key for these settings: "id" for two of them, "url" for
 * the third. The user's settings are set up without such a map.
 */
const LIST_KEYS = {
  [SetExtraDataName.SET_WEB_ARTICLE]: "id",
  [SetExtraDataName.SET_WEB_BOOK_MARK]: "id",
  [SetExtraDataName.SET_SAVED_FAVORITE_SITE]: "url",
};

/** The session, the user, the sets and their settings, and what waits to be sent. */
export function createBaseModels(events: DatabaseEventBus) {
  // Table, resolver and device-only names must all belong to the same kind of setting; here it is
  // the user's, in the next call the set's.
  const userExtraDataModel = new ExtraDataModel<UserSetting>(
    userSettings,
    UserExtraDataItemResolver,
    DEVICE_ONLY_OF_USER,
  );
  const setExtraDataModel = new ExtraDataModel<SetSetting>(
    setSettings,
    SetExtraDataItemResolver,
    DEVICE_ONLY_OF_SET,
    LIST_KEYS,
  );
  return {
    sessionModel: new SessionModel(),
    remoteConfigModel: new RemoteConfigModel(),
    cacheCourseModel: new CacheCourseModel(),
    userExtraDataModel,
    userModel: new UserModel(userExtraDataModel, events),
    dirtyUserModel: new DirtyUserModel(userExtraDataModel),
    setExtraDataModel,
    setModel: new SetModel(setExtraDataModel, events),
    dirtySetModel: new DirtySetModel(setExtraDataModel),
    dirtyVocabularyModel: new DirtyVocabularyModel(),
    lessonResultModel: new LessonResultModel(events),
  };
}
