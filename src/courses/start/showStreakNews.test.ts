/*
 * Checks which piece of news `showStreakNews` picks and what it passes to the dialog. The later
 * steps build on what earlier ones left in the key-value storage, so their order matters.
 */
import dayjs from "dayjs";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { showStreakNews } from "./showStreakNews";

const goToStore = () => {};
const used = { numberUseFrozen: 1, numFrozen: 2, curStreak: 9 };

/**
 * Answers the arguments of each dialog call without the first, the store callback. An empty list
 * means that nothing was shown.
 */
async function open(news: { isLost?: boolean; used?: typeof used } = {}) {
  const learning = {
    checkShowLostStreak: async () => news.isLost ?? false,
    checkUseFrozenStreak: async () => news.used,
  } as unknown as LearningInfoDelegate;
  const showPopupFreezeStreakLightBox = jest.fn();
  await showStreakNews(learning, createFakeDialogs({ showPopupFreezeStreakLightBox }), goToStore);
  return showPopupFreezeStreakLightBox.mock.calls.map(([, ...facts]) => facts);
}

test("a learner hears what became of the streak, and of freezes once: a day after the first streak", async () => {
  // Both are due here, and the lost streak wins.
  expect(await open({ isLost: true, used })).toEqual([[true, false]]);
  expect(await open({ used })).toEqual([[false, false, 1, 2, 9]]);
  expect(await open()).toEqual([]);

  const saveFirstDay = (day: dayjs.Dayjs) =>
    KeyValueStorage.saveString(KeyStorage.FIRST_DAY_GET_STREAK, day.toISOString());
  // Whole calendar days count: today gives 0 and stays silent, yesterday gives 1 and brings the
  // introduction.
  await saveFirstDay(dayjs());
  expect(await open()).toEqual([]);
  await saveFirstDay(dayjs().subtract(1, "day"));
  expect(await open()).toEqual([[false, true]]);
  // Silent because the call before has stored the second day.
  expect(await open()).toEqual([]);
});
