import { ScreenName } from "@/core/enums/ScreenName";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { Navigation } from "@/platform/navigation";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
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
  navigatorDelegate: NavigatorDelegate,
): Promise<void> {
  const show = (news: ParamsOf<ScreenName.LIGHT_BOX_FREEZE_STREAK>) =>
    navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_FREEZE_STREAK, {
      ...news,
      // The news comes over whichever tab is open. A push would open the store in the first one, out of sight.
      changeScreen: () => navigatorDelegate.showModal(ScreenName.KEST_STORE_SCREEN),
    });
  const isLost = await learningInfoDelegate.checkShowLostStreak();
  const used = await learningInfoDelegate.checkUseFrozenStreak();
  const { state } = keeper;
  keeper.keep({ streakNews: null });
  if (isLost) show({ isLost });
  else if (used) show(used);
  const isIntro = !isLost && !used && state.lStreak > 0 && (await isIntroductionDue());
  if (!state.freezeGift && (isIntro || state.curStreak > 0)) await learningInfoDelegate.updateFreezeGift();
  // It says that a freeze is theirs, so it waits for the gift. Who has used it by now hears only what freezes are. Who
  // has gone on in the meantime hears it when they come back.
  if (!isIntro || !state.freezeGift || Navigation.depth > 0) return;
  show({ isIntro, numFrozen: state.frozenGem });
  await noteTime(SECOND_DAY_GET_STREAK);
}
