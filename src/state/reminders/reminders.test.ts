import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { coreStores } from "@/core/stores/coreStores";
import { setLanguage } from "@/core/strings/currentLanguage";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { convertTimeToDate } from "@/core/utils/convertTimeToDate";
import { lifecycle } from "@/platform/lifecycle/index.node";
import { notifications } from "@/platform/notifications/index.node";
import { ObservableLearningInfoStore } from "../learning-info/ObservableLearningInfoStore";
import type { UserRecord, UserSettingRow } from "../user/ObservableUser";
import { ObservableUserStore } from "../user/ObservableUserStore";
import { formatClockTime } from "./formatClockTime";
import { keepReminders } from "./keepReminders";
import { parseClockTime } from "./parseClockTime";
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
  const { bus, rootStore } = createTestCore({
    stores: coreStores,
    publicSagas: [() => new ReminderSaga(), () => new FakeUserSaga()],
  });
  const userStore = new ObservableUserStore();
  const { notificationStore } = rootStore;
  const learningInfoStore = new ObservableLearningInfoStore();
  const end = keepReminders(bus, { userStore, notificationStore, learningInfoStore });

  const words = row(GLOBAL_REMINDER, { reminderEnabled: true, hours: 20, minutes: 15 });
  const lesson = row(USER_NOTIFICATION, { dailyTrainingReminder: true, reminderMeAt: "7:05 AM" });
  userStore.setUser(learner(words, lesson));
  await whenIdle();
  expect([...notifications.scheduled.values()]).toMatchObject([
    { hours: 20, minutes: 15, title: "Time for your words" },
    { hours: 7, minutes: 5, payload: { extra: { keyNoti: "lesson" } } },
    { hours: 20, minutes: 0, title: "There's still time today", payload: { extra: { keyNoti: "streak" } } },
  ]);
  expect(notificationStore.hasPermission).toBe(false);
  expect(edits).toMatchObject([
    { user: { extraData: [row(SHOW_REMINDER_NOTIFICATION, true)] }, doNotMarkDirty: true },
  ]);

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
  expect([...notifications.scheduled.values()]).toMatchObject([
    { title: "Đến giờ ôn từ rồi" },
    { title: "Hôm nay vẫn còn kịp" },
  ]);
  expect(notificationStore.hasPermission).toBe(true);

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
