import dayjs from "dayjs";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";

const { FIRST_DAY_GET_STREAK, SECOND_DAY_GET_STREAK } = KeyStorage;

/** The app explains freezes once, when the learner comes back on a later day than that of the first streak. */
async function isIntroductionDue(): Promise<boolean> {
  if (await KeyValueStorage.getString(SECOND_DAY_GET_STREAK)) return false;
  const first = await KeyValueStorage.getString(FIRST_DAY_GET_STREAK);
  return first !== undefined && dayjs().startOf("day").diff(dayjs(first).startOf("day"), "day") >= 1;
}

/** Tells a learner who opens the app what has become of the streak. */
export async function showStreakNews(
  learningInfoDelegate: LearningInfoDelegate,
  dialogDelegate: DialogDelegate,
  goToKestStore: () => void,
): Promise<void> {
  const isLost = await learningInfoDelegate.checkShowLostStreak();
  const used = await learningInfoDelegate.checkUseFrozenStreak();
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
  } else if (await isIntroductionDue()) {
    dialogDelegate.showPopupFreezeStreakLightBox(goToKestStore, false, true);
    await KeyValueStorage.saveString(SECOND_DAY_GET_STREAK, new Date().toISOString());
  }
}
