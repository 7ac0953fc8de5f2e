/*
 * Draws the page on which today's progress is replayed. The card of the day reads
 * observableScreen.day, which GoalReplay replaces at each step, and the observer renders again
 * each time. The buttons hand everything on to the delegate.
 */
import { observer } from "mobx-react-lite";
import { strings } from "@/core/strings/strings";
import { getTodayGoal } from "@/state/learning-info/getTodayGoal";
import { Button } from "@/ui-framework/controls/Button";
import { gamificationStrings } from "../gamificationStrings";
import { LevelCard } from "../panels/LevelCard";
import { TodayCard } from "../panels/TodayCard";
import type { GoalCheckProps } from "./GoalCheckProps";
import { GoalPageFrame } from "./GoalPageFrame";

/** The day grows before the learner's eyes, from where they last saw it. */
export const GoalMain = observer(function GoalMain({
  rootStore,
  observableScreen,
  screenDelegate,
}: GoalCheckProps) {
  // Taken from the store and not from the replay, so the level card has the full total while the
  // day is still growing.
  const { totalPoint } = rootStore.learningInfoStore.learningState;
  return (
    <GoalPageFrame buttonText={strings.Continue} onPress={screenDelegate.goOn}>
      <TodayCard day={observableScreen.day} goal={getTodayGoal(rootStore)} isAnimation />
      <LevelCard totalPoint={totalPoint} isAnimation onPress={screenDelegate.navigateToLevelBadgesScreen} />
      <Button
        testID="FAQ_TIME_LEFT_BTN"
        kind="text"
        icon="help-circle"
        text={gamificationStrings.whenDayEnds}
        onPress={screenDelegate.faqTimeLeft}
      />
    </GoalPageFrame>
  );
});
