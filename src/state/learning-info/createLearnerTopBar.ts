/*
 * Builds the top bar and binds it to the stores: an autorun copies points, streak, coins and
 * check-in state into it whenever one of the observed values changes. The presses push their
 * screens through the navigator of the tab.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import { ObservableExpTopBar } from "@/ui-framework/models/ObservableExpTopBar";
import { getTodayGoal } from "./getTodayGoal";

type TabScreen = Pick<OpenScreen<object, unknown, unknown>, "rootStore" | "observer" | "navigatorDelegate">;

/** The bar of the main tabs with today's points, the streak and coins, kept up to date while the screen is open. */
export function createLearnerTopBar(
  { rootStore, observer, navigatorDelegate }: TabScreen,
  { beforeCheckIn, hidesCheckIn }: { beforeCheckIn?: () => void; hidesCheckIn?: boolean } = {},
): ObservableExpTopBar {
  const { userStore, learningInfoStore } = rootStore;
  // Returns the press handler rather than opening at once; `before` runs ahead of the push.
  const open = (name: PlainScreenName, before?: () => void) => () => {
    before?.();
    navigatorDelegate.push(name);
  };
  const checkIn = hidesCheckIn ? undefined : open(ScreenName.CHECK_IN_SCREEN, beforeCheckIn);
  const explainCoins = open(ScreenName.HOW_TO_USE_COIN);
  const topBar = new ObservableExpTopBar({ onPressCheckIn: checkIn, onPressCoin: explainCoins });
  observer.autorun(() => {
    // Read inside the autorun, so that a learning state that is replaced as a whole is followed
    // too.
    const { learningState } = learningInfoStore;
    const today = learningState.getCurDailyInfoProp;
    const goal = getTodayGoal(rootStore).target.energy;
    topBar.xp = today?.point ?? 0;
    topBar.streak = learningState.curStreak;
    // A percentage that stops at 100: 15 points of a goal of 20 give 75, and 30 points still give
    // 100.
    topBar.fillValue = Math.min((topBar.xp / goal) * 100, 100);
    topBar.coin = userStore.currentUser?.coin ?? 0;
    topBar.isCheckedIn = userStore.currentUser?.checkedIn ?? false;
  });
  return topBar;
}
