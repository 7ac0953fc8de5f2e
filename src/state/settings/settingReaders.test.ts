/*
 * Checks what the setting delegates show for a chosen, a missing and an unknown value. Each case
 * signs in a learner with given rows in a real user store and reads the text through a delegate.
 * The display language is shared by the whole module, so the language test has to leave it as
 * English for the reminder cases that follow.
 */
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { ObservableNetworkStore } from "@/core/stores/ObservableNetworkStore";
import { ObservableNotificationStore } from "@/core/stores/ObservableNotificationStore";
import { setLanguage } from "@/core/strings/currentLanguage";
import type { ObservableSetStore } from "../set/ObservableSetStore";
import type { UserSettingRow } from "../user/ObservableUser";
import { ObservableUserStore } from "../user/ObservableUserStore";
import { GoalSettingDelegate } from "./GoalSettingDelegate";
import { LevelSettingSettingDelegate } from "./LevelSettingSettingDelegate";
import { NativeLanguageSettingDelegate } from "./NativeLanguageSettingDelegate";
import { ReminderSettingsDelegate } from "./ReminderSettingsDelegate";
import { TimezoneSettingDelegate } from "./TimezoneSettingDelegate";

const { GLOBAL_REMINDER, USER_GOAL_ID, USER_LEVEL, USER_NATIVE_LANGUAGE, USER_TIMEZONE } = UserExtraDataName;

/** A learner who has chosen these values. */
function signIn(settings: { [Name in UserExtraDataName]?: unknown } = {}): ObservableUserStore {
  // The names are checked but the values are not, so a case may store one that no menu offers,
  // such as goal 99.
  const userStore = new ObservableUserStore();
  const extraData = Object.entries(settings).map(([dataName, dataValue]) => ({ dataName, dataValue }));
  userStore.setUser({ userId: "1", email: "a@b.c", username: "a", extraData: extraData as UserSettingRow[] });
  return userStore;
}

const showLevel = (store: ObservableUserStore) => new LevelSettingSettingDelegate(store).getLevelDisplay();
const showGoal = (store: ObservableUserStore) => new GoalSettingDelegate(store).getGoalSettingDisplay();
const showZone = (store: ObservableUserStore) => new TimezoneSettingDelegate(store).getTimezoneDisplay();

// A level without a name shows its number, while an unknown goal falls back to the default one.
// For the zone all up to the first colon is cut, so "5.5:UTC+05:30 Delhi" keeps the colon inside
// "05:30".
test.each([
  [showLevel, new ObservableUserStore(), "Beginner"],
  [showLevel, signIn({ [USER_LEVEL]: 4 }), "High Intermediate"],
  [showLevel, signIn({ [USER_LEVEL]: 8 }), "8"],
  [showGoal, signIn(), "1,500 XP"],
  [showGoal, signIn({ [USER_GOAL_ID]: 1 }), "3,000 XP"],
  [showGoal, signIn({ [USER_GOAL_ID]: 99 }), "1,500 XP"],
  [showZone, signIn(), ""],
  [showZone, signIn({ [USER_TIMEZONE]: "5.5:UTC+05:30 Delhi" }), "UTC+05:30 Delhi"],
])("a chosen value is shown in words, and a missing one as the build's own", (show, store, text) => {
  expect(show(store)).toBe(text);
});

test("who has not said what their language is reads the app in it, or speaks that of the country", () => {
  const networkStore = new ObservableNetworkStore();
  const getName = (userStore: ObservableUserStore, learned = "en") => {
    const setStore = { currentSet: { learningLanguageCode: learned } } as ObservableSetStore;
    return new NativeLanguageSettingDelegate({ userStore, networkStore, setStore }).getLanguageName();
  };
  // The steps build on each other: no country's language is set yet here, and the app is read in
  // English, the language being learned.
  expect(getName(signIn())).toBe("Tiếng Việt");
  networkStore.langNativeCode = "de";
  // English can't be the native language of someone learning it, so the country's German is taken.
  // For a learner of French the app's English stands.
  expect([getName(signIn()), getName(signIn(), "fr")]).toEqual(["Deutsch", "English"]);
  setLanguage(DisplayLanguage.ZH);
  expect(getName(signIn())).toBe("中文");
  // Back to English, so that the Chinese name below can only come from the learner's own choice. A
  // code that is not known gives an empty name.
  setLanguage(DisplayLanguage.EN);
  expect(getName(signIn({ [USER_NATIVE_LANGUAGE]: "zh" }))).toBe("中文");
  expect(getName(signIn({ [USER_NATIVE_LANGUAGE]: "tlh" }))).toBe("");
});

test.each([
  [0, 5, "12:05 am"],
  [13, 30, "01:30 pm"],
])("the reminder's time is readable, and counts only with permission", (hours, minutes, time) => {
  const notificationStore = new ObservableNotificationStore();
  const store = signIn({ [GLOBAL_REMINDER]: { reminderEnabled: true, hours, minutes } });
  const reminder = new ReminderSettingsDelegate(store, notificationStore);
  // The reminder is switched on, yet inactive while permission has not been given.
  expect([reminder.getReadableTime(), reminder.isReminderActive()]).toEqual([time, false]);
  notificationStore.hasPermission = true;
  expect(reminder.isReminderActive()).toBe(true);
});
