import { compareStructural, observable, reaction, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import { getLanguage } from "@/core/strings/currentLanguage";
import { lifecycle } from "@/platform/lifecycle";
import { LearnerClock } from "../learning-info/LearnerClock";
import { getInitialIntervals } from "../set/getInitialIntervals";
import { ReminderDelegate, type ReminderKind, reminderKinds } from "../settings/ReminderDelegate";
import { saveUserSettings } from "../settings/saveUserSettings";
import { getActiveBook, listChosenBooks } from "../user/activeBook";
import { type ClockTime, readLessonTime } from "./clockTime";

/** Late enough to leave the day to the learner, early enough to save it. */
const STREAK_TIME: ClockTime = { hours: 20, minutes: 0 };

type Stores = Pick<
  RootStores,
  "userStore" | "notificationStore" | "learningInfoStore" | "globalVarStore" | "setStore" | "categoryStore"
>;

interface Reminder {
  time: ClockTime;
  /** Today, if what it is about has been done, on whichever device. */
  doneOn?: string;
  /** How many words wait. */
  count?: number;
}

/** Whether it rings once more before the learning day ends, which may be cut in another zone than the device's. */
function ringsToday({ hours, minutes }: ClockTime, { dayLeft }: LearnerClock): boolean {
  const date = new Date();
  return date.setHours(hours, minutes, 0, 0) - Date.now() < dayLeft;
}

/** There are courses in one language only. */
const hasLessons = ({ setStore }: Stores): boolean =>
  (setStore.currentSet?.learningLanguageCode ?? "en") === "en";

/**
 * One reminder a day is about learning: that of the lesson, at the time which the learner has chosen for it, or of
 * the streak. It is the streak's, too, as long as the lesson alone has not reached the goal.
 */
function getDailyReminder(stores: Stores): (Reminder & { kind: "lesson" | "streak" }) | undefined {
  const { notification } = stores.userStore.settings;
  const { learningState } = stores.learningInfoStore;
  // The lesson's reminder is there "so that your streak goes on". Who has switched it off wants none of the two.
  if (notification?.dailyTrainingReminder === false) return undefined;
  const time = notification ? readLessonTime(notification.reminderMeAt) : STREAK_TIME;
  if (notification && hasLessons(stores) && !learningState.getCurDailyInfo()?.numLessions)
    return { kind: "lesson", time };
  const isSilent = learningState.isGoalReached && ringsToday(time, new LearnerClock(stores));
  return { kind: "streak", time, doneOn: isSilent ? learningState.today : undefined };
}

/** What the learner is to be reminded of, and when. Two for the same minute are one. */
function planReminders(stores: Stores, waitingWords: number): Partial<Record<ReminderKind, Reminder>> {
  const { userStore, globalVarStore } = stores;
  const { reminderEnabled, hours, minutes } = userStore.settings.globalReminder;
  const count = Math.min(
    waitingWords,
    Number(globalVarStore.dataStorage.maxShowBadge ?? Number.POSITIVE_INFINITY),
  );
  const words = reminderEnabled ? { time: { hours, minutes }, count } : undefined;
  const daily = getDailyReminder(stores);
  if (!daily) return { words };
  if (!words || !compareStructural(words.time, daily.time)) return { words, [daily.kind]: daily };
  return daily.doneOn ? { words } : { [daily.kind]: { ...daily, count } };
}

/** The words that the learner practises, if they want to be reminded of them. */
function getPractisedPlace(stores: Stores) {
  const { userStore, setStore, categoryStore, globalVarStore } = stores;
  const { currentUser } = userStore;
  const { currentSet } = setStore;
  if (!currentUser?.globalReminder.reminderEnabled || !currentSet) return undefined;
  // Until the word books are listed, the choice is taken at its word.
  const book = getActiveBook(categoryStore.bookList, stores)?.categoryName ?? listChosenBooks(stores)[0];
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
  const { userStore, notificationStore } = stores;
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
  const ends: (() => void)[] = reminderKinds.map((kind) =>
    reaction(
      () => {
        // An earlier run of the app may have left one that nobody wants any more.
        if (!userStore.currentUser) return undefined;
        return { ...planReminders(stores, waitingWords.get())[kind], language: getLanguage() };
      },
      (reminder) => {
        if (!reminder?.time) return delegate.deleteReminder(kind);
        const { hours, minutes } = reminder.time;
        if (reminder.doneOn) delegate.cancelStreakNoti(hours, minutes);
        else delegate.setUpReminder(hours, minutes, kind, reminder.count);
      },
      { equals: compareStructural },
    ),
  );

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
