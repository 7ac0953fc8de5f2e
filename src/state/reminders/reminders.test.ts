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
import { convertTimeToDate } from "@/core/utils/convertTimeToDate";
import { lifecycle } from "@/platform/lifecycle/index.node";
import { notifications } from "@/platform/notifications/index.node";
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

test.each([
  ["8:30 AM", 8, 30],
  ["12:05 AM", 0, 5],
  ["12:00 PM", 12, 0],
  ["11:55 PM", 23, 55],
])("%s is read as it is written", (text, hours, minutes) => {
  expect(parseClockTime(text)).toEqual({ hours, minutes });
  expect(formatClockTime({ hours, minutes })).toBe(text);
});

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
  const end = keepReminders(bus, {
    userStore,
    notificationStore,
    learningInfoStore,
    globalVarStore,
    setStore: { currentSet: { setId: "1_en_any" } },
    categoryStore: { firstCategory: () => null },
  } as never);

  const words = row(GLOBAL_REMINDER, { reminderEnabled: true, hours: 20, minutes: 15 });
  const lesson = row(USER_NOTIFICATION, { dailyTrainingReminder: true, reminderMeAt: "7:05 AM" });
  userStore.setUser(learner(words, lesson));
  await whenIdle();
  expect([...notifications.scheduled.values()]).toMatchObject([
    { hours: 20, minutes: 15, body: "58 words are waiting for you today." },
    { hours: 7, minutes: 5, payload: { extra: { keyNoti: "lesson" } } },
    { hours: 20, minutes: 0, title: "There's still time today", payload: { extra: { keyNoti: "streak" } } },
  ]);
  expect(notificationStore.hasPermission).toBe(false);
  expect(edits).toMatchObject([
    { user: { extraData: [row(SHOW_REMINDER_NOTIFICATION, true)] }, doNotMarkDirty: true },
  ]);

  // Never more than the learner wants to hear of.
  const getBody = () => notifications.scheduled.get("reminder.words")?.body;
  bus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { maxShowBadge: "20" }));
  await whenIdle();
  expect(getBody()).toBe("20 words are waiting for you today.");
  dueCount = 0;
  lifecycle.setState("background");
  await whenIdle();
  expect(getBody()).toBe("A few minutes now, and they stay with you.");

  // A finished lesson silences today's reminder of it, and no other.
  const { learningState } = learningInfoStore;
  const getSilent = () =>
    [...notifications.scheduled.values()].flatMap(({ id, skipsToday }) => (skipsToday ? id : []));
  learningState.setTimeServer("2026-02-01 06:00:00");
  runInAction(() => {
    learningState.dailyInfos = [{ dayNum: convertTimeToDate(learningState.timeServer), numLessions: 1 }];
  });
  await whenIdle();
  expect(getSilent()).toEqual(["reminder.lesson"]);
  learningState.setTimeServer("2026-02-02 06:00:00");
  await whenIdle();
  expect(getSilent()).toEqual([]);

  setLanguage(DisplayLanguage.VI);
  userStore.existingCurrentUser.update({
    extraData: [row(USER_NOTIFICATION, { dailyTrainingReminder: false, reminderMeAt: "7:05 AM" })],
  });
  notifications.permission.isGiven = true;
  lifecycle.setState("foreground");
  await whenIdle();
  expect([...notifications.scheduled.values()]).toMatchObject([{ title: "Đến giờ ôn từ rồi" }]);
  expect(notificationStore.hasPermission).toBe(true);
  // Who has never touched that switch still hears of the streak.
  userStore.setUser(null);
  userStore.setUser(learner(words));
  await whenIdle();
  expect([...notifications.scheduled.values()]).toMatchObject([
    { title: "Đến giờ ôn từ rồi" },
    { title: "Hôm nay vẫn còn kịp" },
  ]);

  // The streak is safe today, and in danger again tomorrow.
  learningState.setTimeServer("2026-03-01 10:00:00");
  runInAction(() => {
    learningState.dailyInfos = [{ dayNum: convertTimeToDate(learningState.timeServer), point: 1500 }];
  });
  await whenIdle();
  expect([...notifications.scheduled.keys()]).toEqual(["reminder.words", "reminder.streak"]);
  expect(getSilent()).toEqual(["reminder.streak"]);
  learningState.setTimeServer("2026-03-02 10:00:00");
  await whenIdle();
  expect(getSilent()).toEqual([]);

  userStore.setUser(null);
  await whenIdle();
  expect(notifications.scheduled.size).toBe(0);
  end();
});
