import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { LearningInfoDelegate } from "../learning/LearningInfoDelegate";
import type { LearningStateKeeper } from "../learning/LearningStateKeeper";
import { isEarlierDay } from "./isEarlierDay";

const { FIRST_DAY_GET_STREAK, SECOND_DAY_GET_STREAK } = KeyStorage;

const noteTime = (key: KeyStorage) => KeyValueStorage.saveString(key, new Date().toISOString());

/** Notes when a goal was reached for the first time. */
export async function noteFirstStreak(): Promise<void> {
  if (!(await KeyValueStorage.getString(FIRST_DAY_GET_STREAK))) await noteTime(FIRST_DAY_GET_STREAK);
}

/** The app explains freezes once, when the learner comes back on a later day than that of the first streak. */
const isIntroductionDue = async (): Promise<boolean> =>
  !(await KeyValueStorage.getString(SECOND_DAY_GET_STREAK)) &&
  isEarlierDay(await KeyValueStorage.getString(FIRST_DAY_GET_STREAK));

/** Tells a learner who comes back what has become of the streak, once. */
export async function showStreakNews(
  learningInfoDelegate: LearningInfoDelegate,
  keeper: LearningStateKeeper,
  dialogDelegate: DialogDelegate,
  goToKestStore: () => void,
): Promise<void> {
  const isLost = await learningInfoDelegate.checkShowLostStreak();
  const used = await learningInfoDelegate.checkUseFrozenStreak();
  const { state } = keeper;
  keeper.keep({ streakNews: null });
  if (isLost) {
    dialogDelegate.showPopupFreezeStreakLightBox(goToKestStore, true, false);
  } else if (used) {
    const { numberUseFrozen, numFrozen, curStreak } = used;
    dialogDelegate.showPopupFreezeStreakLightBox(
      goToKestStore,
      false,
      false,
      numberUseFrozen,
      numFrozen,
      curStreak,
    );
  }
  const isIntro = !isLost && !used && state.lStreak > 0 && (await isIntroductionDue());
  if (!state.freezeGift && (isIntro || state.curStreak > 0)) await learningInfoDelegate.updateFreezeGift();
  // It says that a freeze is theirs, so it waits until that is true.
  if (isIntro && state.freezeGift) {
    dialogDelegate.showPopupFreezeStreakLightBox(goToKestStore, false, true);
    await noteTime(SECOND_DAY_GET_STREAK);
  }
}
