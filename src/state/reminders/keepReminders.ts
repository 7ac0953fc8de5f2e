import { compareStructural, observable, reaction, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import { getLanguage } from "@/core/strings/currentLanguage";
import { lifecycle } from "@/platform/lifecycle";
import type { ObservableLearningInfoState } from "../learning-info/ObservableLearningInfoState";
import { getInitialIntervals } from "../set/getInitialIntervals";
import { ReminderDelegate, type ReminderKind } from "../settings/ReminderDelegate";
import { saveUserSettings } from "../settings/saveUserSettings";
import type { ObservableUser } from "../user/ObservableUser";
import { type ClockTime, parseClockTime } from "./clockTime";

/** Late enough to leave the day to the learner, early enough to save it. */
const STREAK_TIME: ClockTime = { hours: 20, minutes: 0 };

/** When the learner is to be reminded, if at all. */
const getTimes: Record<ReminderKind, (user: ObservableUser) => ClockTime | undefined> = {
  words({ globalReminder }) {
    if (!globalReminder.reminderEnabled) return undefined;
    const { hours, minutes } = globalReminder;
    return { hours, minutes };
  },
  lesson: ({ notification }) =>
    notification?.dailyTrainingReminder ? parseClockTime(notification.reminderMeAt) : undefined,
  // The lesson's reminder is there "so that your streak goes on". Who has switched it off wants none of the two.
  streak: ({ notification }) => (notification?.dailyTrainingReminder === false ? undefined : STREAK_TIME),
};

/** Today's number, when the learner has done what the reminder is about, on whichever device. */
function getDayDone(kind: ReminderKind, learning: ObservableLearningInfoState) {
  const today = learning.getCurDailyInfo();
  const isDone = kind === "lesson" ? today?.numLessions : kind === "streak" && learning.isGoalReached;
  return isDone ? today?.dayNum : undefined;
}

type Stores = Pick<
  RootStores,
  "userStore" | "notificationStore" | "learningInfoStore" | "globalVarStore" | "setStore" | "categoryStore"
>;

/** The words that the learner practises, if they want to be reminded of them. */
function getPractisedPlace({ userStore, setStore, categoryStore, globalVarStore }: Stores) {
  const { currentUser } = userStore;
  const { currentSet } = setStore;
  if (!currentUser?.globalReminder.reminderEnabled || !currentSet) return undefined;
  const book = currentUser.activeBook ?? categoryStore.firstCategory()?.categoryName;
  return {
    setId: currentSet.setId,
    initialInterval: getInitialIntervals(currentSet).SPACED_REPETITION,
    categoryNames: globalVarStore.dataStorage.isAllWb || !book ? undefined : [book],
  };
}

/**
 * Has this device remind as the learner has set it, on whichever device, in the language of the app, and not at
 * all once they have signed out. Returns what ends that.
 */
export function keepReminders(eventBus: EventBus, stores: Stores): () => void {
  const { userStore, notificationStore, learningInfoStore, globalVarStore } = stores;
  const delegate = new ReminderDelegate(eventBus);
  const waitingWords = observable.box(0);
  const countWords = async () => {
    const place = getPractisedPlace(stores);
    const counts =
      place &&
      (await eventBus
        .request(ActionType.SPACED_REPETITION__FETCH_DUE_AND_NEW_COUNTS, place)
        // The reminder does without.
        .catch(() => undefined));
    runInAction(() => waitingWords.set(counts ? counts.dueCount + counts.newCount : 0));
  };
  const ends: (() => void)[] = Object.entries(getTimes).map(([name, getTime]) => {
    const kind = name as ReminderKind;
    return reaction(
      () => {
        const { currentUser } = userStore;
        if (!currentUser) return undefined;
        const doneOn = getDayDone(kind, learningInfoStore.learningState);
        const limit = Number(globalVarStore.dataStorage.maxShowBadge ?? Number.POSITIVE_INFINITY);
        const count = kind === "words" ? Math.min(waitingWords.get(), limit) : undefined;
        return { time: getTime(currentUser), doneOn, count, language: getLanguage() };
      },
      (wish) => {
        if (!wish?.time) return delegate.deleteReminder(kind);
        const { hours, minutes } = wish.time;
        if (!wish.doneOn) delegate.setUpReminder(hours, minutes, kind, wish.count);
        else if (kind === "lesson") delegate.cancelLessonNoti(hours, minutes);
        else delegate.cancelStreakNoti(hours, minutes);
      },
      { equals: compareStructural },
    );
  });

  // The permission can be given and taken away in the system's settings at any time.
  const check = () => {
    if (userStore.currentUser) void delegate.checkPermission();
  };
  ends.push(
    reaction(() => getPractisedPlace(stores), countWords, {
      equals: compareStructural,
      fireImmediately: true,
    }),
    // What the learner leaves undone is what the next reminder is about.
    lifecycle.subscribe(countWords),
    reaction(() => userStore.currentUser?.userId, check, { fireImmediately: true }),
    lifecycle.subscribe((state) => {
      if (state === "foreground") check();
    }),
    // Learners without it are invited to give it.
    reaction(
      () => {
        const { currentUser } = userStore;
        const { hasPermission } = notificationStore;
        if (!currentUser || typeof hasPermission !== "boolean") return undefined;
        const isInvited = currentUser.showReminderNotification;
        return isInvited === hasPermission ? !hasPermission : undefined;
      },
      (shouldInvite) => {
        if (shouldInvite === undefined) return;
        const settings = { [UserExtraDataName.SHOW_REMINDER_NOTIFICATION]: shouldInvite };
        void saveUserSettings(eventBus, settings, { isLocal: true });
      },
    ),
  );
  return () => {
    for (const end of ends) end();
  };
}
