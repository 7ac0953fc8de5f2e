/*
 * Wires up the goal check screen. The model is built from the news that getGoalNews finds since
 * the last look, and that news fixes which pages the screen has. The view then draws whichever
 * page the model names at the moment, while mounting and going back are handed to the delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { getTodayGoal } from "@/state/learning-info/getTodayGoal";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import "./GoalCheckProps";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { GoalCheckScreenDelegate } from "./GoalCheckScreenDelegate";
import { GoalMain } from "./GoalMain";
import { GoalReplay } from "./GoalReplay";
import { getGoalNews } from "./getGoalNews";
import { LevelUpPage } from "./LevelUpPage";
import { type GoalPage, ObservableGoalCheckScreen } from "./ObservableGoalCheckScreen";
import { StreakPage } from "./StreakPage";

/**
 * The view indexes this by the model's page name, so a name that is added to GoalPage needs a
 * component here too.
 */
const pages = { GOAL: GoalMain, DAILY_STREAK_COMPLETE: StreakPage, LEVEL_UP: LevelUpPage };

/** What a finished game or lesson has brought: the day's goal, and now and then a streak or a new level. */
export const GoalCheckScreenContainer = defineScreen({
  name: ScreenName.GOAL_CHECK_SCREEN,
  model: ({ rootStore }) => {
    const { learningInfoStore } = rootStore;
    const { hasStreak, hasLevelUp, lastView } = getGoalNews(learningInfoStore);
    // The order of the pushes is the order of the pages. GOAL goes in without a condition, so the
    // list is not empty even when there is no news.
    const shown: GoalPage[] = ["GOAL"];
    if (hasStreak) shown.push("DAILY_STREAK_COMPLETE");
    if (hasLevelUp) shown.push("LEVEL_UP");
    // When the last look was on an earlier day, lastView is empty and the day starts from nothing.
    return new ObservableGoalCheckScreen(shown, lastView);
  },
  delegate: ({ passedProps, eventBus, navigatorDelegate, observableScreen, dialogDelegate, rootStore }) => {
    const today = rootStore.learningInfoStore.learningState.getCurDailyInfo() ?? {};
    return new GoalCheckScreenDelegate(
      observableScreen,
      eventBus,
      rootStore,
      dialogDelegate,
      navigatorDelegate,
      new GoalReplay(observableScreen, observableScreen.day, today, getTodayGoal(rootStore)._id),
      passedProps.onBack,
    );
  },
  view: (screen) => {
    const { page } = usePalette();
    // The capital letter matters: JSX would take a lower-case name for a built-in element and not
    // for this variable.
    const Page = pages[screen.observableScreen.page];
    return (
      <Screen
        testID={ScreenName.GOAL_CHECK_SCREEN}
        observableScreen={screen.observableScreen}
        style={{ backgroundColor: page }}
      >
        <Page {...screen} />
      </Screen>
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
});
