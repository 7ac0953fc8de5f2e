import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getBadgeByExp } from "@/core/tables/badges";
import { getLevelByExp } from "@/core/tables/levelsExp";
import { Images } from "@/core/theme/Images";
import { getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { getTodayGoal } from "@/state/learning-info/getTodayGoal";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";
import { BadgePicture } from "../panels/BadgePicture";
import { getWeek } from "../panels/getWeek";
import { LevelCard } from "../panels/LevelCard";
import { TodayCard } from "../panels/TodayCard";
import { WeeklyDetail } from "../panels/WeeklyDetail";
import { GoalCheckScreenDelegate, type GoalPage, ObservableGoalCheckScreen } from "./GoalCheckScreenDelegate";
import { getGoalNews } from "./getGoalNews";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** What the game or lesson does next, once the learner has seen enough. */
    [ScreenName.GOAL_CHECK_SCREEN]: { onBack?(): void };
  }
}

type Props = OpenScreen<
  ParamsOf<ScreenName.GOAL_CHECK_SCREEN>,
  ObservableGoalCheckScreen,
  GoalCheckScreenDelegate
>;

/** A page that scrolls when it must, above the one button that leads on. */
function GoalPageFrame({ onPress, children }: { onPress(): void; children: ReactNode }) {
  const margin = getPageMargin(useWindowDimensions().width);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}>
        {children}
      </ScrollView>
      <Button
        testID="CONTINUE_BTN"
        size={ButtonSize.X_LARGE}
        text={strings.Continue}
        style={{ paddingHorizontal: margin, paddingVertical: 16 }}
        onPress={onPress}
      />
    </View>
  );
}

/** The day grows before the learner's eyes, from where they last saw it. */
const GoalMain = observer(function GoalMain({ rootStore, observableScreen, screenDelegate }: Props) {
  const { totalPoint } = rootStore.learningInfoStore.learningState;
  return (
    <GoalPageFrame onPress={screenDelegate.goOn}>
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

const LevelUpPage = observer(function LevelUpPage({ rootStore, screenDelegate }: Props) {
  const { totalPoint } = rootStore.learningInfoStore.learningState;
  const { text, secondaryText } = usePalette();
  return (
    <GoalPageFrame onPress={screenDelegate.goOn}>
      <View testID="LEVEL_UP" style={styles.center}>
        <BadgePicture badge={getBadgeByExp(totalPoint)} size={180} />
        <DefaultText kind="display" style={[styles.text, { color: text }]}>
          {formatString(gamificationStrings.level, getLevelByExp(totalPoint).id)}
        </DefaultText>
        <DefaultText style={[styles.text, { color: secondaryText }]}>{strings.youAreAwesome}</DefaultText>
      </View>
      <LevelCard totalPoint={totalPoint} isAnimation onPress={screenDelegate.navigateToLevelBadgesScreen} />
    </GoalPageFrame>
  );
});

/** Today's goal is reached: another day in a row. */
const StreakPage = observer(function StreakPage({ rootStore, screenDelegate }: Props) {
  const { learningInfoStore, userStore } = rootStore;
  const { learningState } = learningInfoStore;
  const { text, secondaryText } = usePalette();
  const { goalReached, streakNews, days } = gamificationStrings;
  const name = userStore.currentUser?.displayName;
  return (
    <GoalPageFrame onPress={screenDelegate.goOn}>
      <View testID="DAILY_STREAK_COMPLETE" style={styles.streak}>
        <Picture source={Images.STREAK} width={112} />
        <DefaultText kind="number" style={{ color: text }}>
          {learningState.curStreak}
        </DefaultText>
        <DefaultText kind="title" style={[styles.text, { color: text }]}>
          {days}
        </DefaultText>
        <DefaultText style={[styles.text, { color: secondaryText }]}>
          {name ? formatString(streakNews, name) : goalReached}
        </DefaultText>
      </View>
      <Card>
        <WeeklyDetail arrWeek={getWeek(learningState)} size={28} isAnimation />
      </Card>
    </GoalPageFrame>
  );
});

const pages = { GOAL: GoalMain, DAILY_STREAK_COMPLETE: StreakPage, LEVEL_UP: LevelUpPage };

/** What a finished game or lesson has brought: the day's goal, and now and then a streak or a new level. */
export const GoalCheckScreenContainer = defineScreen({
  name: ScreenName.GOAL_CHECK_SCREEN,
  model: ({ rootStore }) => {
    const { learningInfoStore } = rootStore;
    const { hasStreak, hasLevelUp, lastView } = getGoalNews(learningInfoStore);
    const shown: GoalPage[] = ["GOAL"];
    if (hasStreak) shown.push("DAILY_STREAK_COMPLETE");
    if (hasLevelUp) shown.push("LEVEL_UP");
    return new ObservableGoalCheckScreen(shown, lastView);
  },
  delegate: (screen) => new GoalCheckScreenDelegate(screen),
  view: (screen) => {
    const { page } = usePalette();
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

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: "center", paddingVertical: 16, gap: 16 },
  center: { alignItems: "center", gap: 8 },
  streak: { alignItems: "center", gap: 4 },
  text: { textAlign: "center" },
});
