/*
 * Tests the reading and writing of clock times, then follows one learner through `keepReminders`
 * and the real `ReminderSaga` down to the notifications that the device has scheduled. Fake sagas
 * answer for the user's settings and the word counts. The long test is one story: each step starts
 * from the stores, language and schedule that the step before has left, so its steps cannot be
 * reordered or taken out singly.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { coreStores } from "@/core/store/coreStores";
import { setLanguage } from "@/core/strings/currentLanguage";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { lifecycle } from "@/platform/lifecycle/index.node";
import { notifications } from "@/platform/notifications/index.node";
import type { DailyInfo } from "../learning-info/LearningInfo";
import { ObservableLearningInfoStore } from "../learning-info/ObservableLearningInfoStore";
import type { UserRecord, UserSettingRow } from "../user/ObservableUser";
import { ObservableUserStore } from "../user/ObservableUserStore";
import { formatClockTime, parseClockTime } from "./clockTime";
import { keepReminders } from "./keepReminders";
import { ReminderSaga } from "./ReminderSaga";

const { GLOBAL_REMINDER, USER_NOTIFICATION, SHOW_REMINDER_NOTIFICATION } = UserExtraDataName;

const row = (dataName: UserExtraDataName, dataValue: unknown) => ({ dataName, dataValue }) as UserSettingRow;
const learner = (...extraData: UserSettingRow[]): UserRecord => ({
  userId: "1",
  email: "a@b.c",
  username: "a",
  extraData,
});

// Each text must survive the way there and back. The two times at 12 are those where a twelve-hour
// clock differs from plain addition.
test.each([
  ["8:30 AM", 8, 30],
  ["12:05 AM", 0, 5],
  ["12:00 PM", 12, 0],
  ["11:55 PM", 23, 55],
])("%s is read as it is written", (text, hours, minutes) => {
  expect(parseClockTime(text)).toEqual({ hours, minutes });
  expect(formatClockTime({ hours, minutes })).toBe(text);
});

// "25:00" and "7:60" fit the pattern and fail on the range; the others do not fit it at all.
test.each(["", "soon", "25:00", "7:60", "7"])("%j is no time", (text) => {
  expect(parseClockTime(text)).toBeUndefined();
});

test("the device reminds as the learner has set it, in their language, until they sign out", async () => {
  const edits: unknown[] = [];
  class FakeUserSaga extends PublicSaga {
    run() {
      return [
        serve({ request: ActionType.USER__EDIT }, (edit) => {
          edits.push(edit);
          return { user: learner(), editedUser: edit.user };
        }),
      ];
    }
  }
  // Read anew at each request, so a later change shows once the words are counted again.
  let dueCount = 58;
  class FakeReviewSaga extends PublicSaga {
    run() {
      return [
        serve({ request: ActionType.SPACED_REPETITION__FETCH_DUE_AND_NEW_COUNTS }, () => ({
          dueCount,
          newCount: 0,
        })),
      ];
    }
  }
  const { bus, rootStore } = createTestCore({
    stores: coreStores,
    publicSagas: [() => new ReminderSaga(), () => new FakeUserSaga(), () => new FakeReviewSaga()],
  });
  const userStore = new ObservableUserStore();
  const { notificationStore, globalVarStore } = rootStore;
  const learningInfoStore = new ObservableLearningInfoStore();
  // A plain object, not an observable one: a change of its language takes effect only when
  // something else makes the plan run again.
  const currentSet = { setId: "1_en_any", learningLanguageCode: "en" };
  // Starts before there is a learner, because the reactions that schedule do not fire at once:
  // they need the change that `setUser` brings.
  const end = keepReminders(bus, {
    userStore,
    notificationStore,
    learningInfoStore,
    globalVarStore,
    setStore: { currentSet, existingActiveSetList: new Map() },
    categoryStore: { bookList: [] },
  } as never);

  const words = row(GLOBAL_REMINDER, { reminderEnabled: true, hours: 20, minutes: 15 });
  const lesson = row(USER_NOTIFICATION, { dailyTrainingReminder: true, reminderMeAt: "7:05 AM" });
  userStore.setUser(learner(words, lesson));
  await whenIdle();
  // The times differ, so both reminders stay and only that of the words carries the count.
  expect([...notifications.scheduled.values()]).toMatchObject([
    { hours: 20, minutes: 15, body: "58 words are waiting for you today." },
    { hours: 7, minutes: 5, payload: { extra: { keyNoti: "lesson" } } },
  ]);
  expect(notificationStore.hasPermission).toBe(false);
  // The permission and the invitation were both false. They must be opposites, so the invitation
  // is saved as true, on this device only.
  expect(edits).toMatchObject([
    { user: { extraData: [row(SHOW_REMINDER_NOTIFICATION, true)] }, doNotMarkDirty: true },
  ]);

  // Never more than the learner wants to hear of.
  const getBody = () => notifications.scheduled.get("reminder.words")?.body;
  // The limit comes as a string and is converted before the comparison: the smaller of 58 and 20
  // is 20.
  bus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { maxShowBadge: "20" }));
  await whenIdle();
  expect(getBody()).toBe("20 words are waiting for you today.");
  dueCount = 0;
  // Any change of the app's state has the words counted again. With 0 waiting, the body falls back
  // to the general text.
  lifecycle.setState("background");
  await whenIdle();
  expect(getBody()).toBe("A few minutes now, and they stay with you.");

  // Once the lesson is done, its time is there for a goal that is still open, and for nothing after that.
  const { learningState } = learningInfoStore;
  // Times are not padded here, so 7:05 reads "7:5".
  const list = () =>
    [...notifications.scheduled.values()].map(({ id, hours, minutes, skipsToday }) =>
      [id, `${hours}:${minutes}`, skipsToday ? "tomorrow" : "today"].join(" "),
    );
  // Sets the clock before it reads `today`, so that the record belongs to the new day. One action
  // holds both, or the reactions would see the new day with the old records. Without `day`,
  // nothing has been learnt yet.
  const learn = async (time: string, day?: Partial<DailyInfo>) => {
    runInAction(() => {
      learningState.setTimeServer(time);
      learningState.dailyInfos = day ? [{ dayNum: learningState.today, ...day }] : [];
    });
    await whenIdle();
    return list();
  };
  const ofWords = "reminder.words 20:15 today";
  // One lesson is done but the goal is open, so the streak takes over the lesson's time instead of
  // its own 20:00.
  expect(await learn("2026-02-01 06:00:00", { numLessions: 1 })).toEqual([
    ofWords,
    "reminder.streak 7:5 today",
  ]);
  // With 1500 points the goal is reached, and the reminder skips what is left of today.
  expect(await learn("2026-02-01 07:00:00", { numLessions: 1, point: 1500 })).toEqual([
    ofWords,
    "reminder.streak 7:5 tomorrow",
  ]);
  // A new day has no lesson yet, so the lesson's reminder replaces the streak's.
  expect(await learn("2026-02-02 06:00:00")).toEqual([ofWords, "reminder.lesson 7:5 today"]);
  // Nobody has a lesson in French.
  currentSet.learningLanguageCode = "fr";
  expect(await learn("2026-02-03 06:00:00")).toEqual([ofWords, "reminder.streak 7:5 today"]);

  currentSet.learningLanguageCode = "en";

  setLanguage(DisplayLanguage.VI);
  // Switching off the lesson's reminder silences the streak's as well; only that of the words
  // remains.
  userStore.existingCurrentUser.update({
    extraData: [row(USER_NOTIFICATION, { dailyTrainingReminder: false, reminderMeAt: "7:05 AM" })],
  });
  notifications.permission.isGiven = true;
  // Coming to the foreground is what makes the app look at the permission again.
  lifecycle.setState("foreground");
  await whenIdle();
  expect([...notifications.scheduled.values()]).toMatchObject([{ title: "Đến giờ ôn từ rồi" }]);
  expect(notificationStore.hasPermission).toBe(true);
  // Who has never touched that switch still hears of the streak.
  userStore.setUser(null);
  // Without a row for the lesson's reminder, the streak is announced at its own time, 20:00.
  userStore.setUser(learner(words));
  await whenIdle();
  expect([...notifications.scheduled.values()]).toMatchObject([
    { title: "Đến giờ ôn từ rồi" },
    { title: "Hôm nay vẫn còn kịp" },
  ]);

  // The streak is safe today, and in danger again tomorrow.
  const ofStreak = "reminder.streak 20:0";
  // Reaching the goal moves the streak's reminder to tomorrow; the next day, without points,
  // brings it back.
  expect(await learn("2026-03-01 00:00:00", { point: 1500 })).toEqual([ofWords, `${ofStreak} tomorrow`]);
  expect(await learn("2026-03-02 00:00:00")).toEqual([ofWords, `${ofStreak} today`]);

  // Two for the same minute are one, which names the words.
  setLanguage(DisplayLanguage.EN);
  dueCount = 3;
  // The words now ring at 20:00 too, the streak's time. The streak's reminder is kept, with its
  // own title, and takes over the count of 3.
  userStore.setUser(learner(row(GLOBAL_REMINDER, { reminderEnabled: true, hours: 20, minutes: 0 })));
  lifecycle.setState("background");
  await whenIdle();
  expect([...notifications.scheduled.values()]).toMatchObject([
    { title: "There's still time today", body: "3 words are waiting for you today." },
  ]);
  // With the goal reached, the streak would be silent today, so the shared minute goes to the
  // words, which still wait.
  expect(await learn("2026-03-02 00:00:00", { point: 1500 })).toEqual(["reminder.words 20:0 today"]);

  // Signing out leaves every kind without a plan, and each is deleted.
  userStore.setUser(null);
  await whenIdle();
  expect(notifications.scheduled.size).toBe(0);
  // Ends the reactions and the subscriptions to the shared `lifecycle`, which would otherwise
  // outlive the test.
  end();
});
