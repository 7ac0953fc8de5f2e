import "./GoalCheckProps";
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
import { Screen } from "@/ui-framework/containers/Screen";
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
import type { GoalCheckProps } from "./GoalCheckProps";
import { GoalCheckScreenDelegate } from "./GoalCheckScreenDelegate";
import { GoalReplay } from "./GoalReplay";
import { getGoalNews } from "./getGoalNews";
import { type GoalPage, ObservableGoalCheckScreen } from "./ObservableGoalCheckScreen";

interface Props {
  buttonText: string;
  onPress(): void;
  children: ReactNode;
}

/** A page that scrolls when it must, above the one button that leads on. */
function GoalPageFrame({ buttonText, onPress, children }: Props) {
  const margin = getPageMargin(useWindowDimensions().width);
  return (
    <View style={goalPageFrameStyles.page}>
      <ScrollView contentContainerStyle={[goalPageFrameStyles.content, { paddingHorizontal: margin }]}>
        {children}
      </ScrollView>
      <Button
        testID="CONTINUE_BTN"
        size={ButtonSize.X_LARGE}
        text={buttonText}
        style={{ paddingHorizontal: margin, paddingVertical: 16 }}
        onPress={onPress}
      />
    </View>
  );
}

const goalPageFrameStyles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: "center", paddingVertical: 16, gap: 16 },
});

/** The day grows before the learner's eyes, from where they last saw it. */
const GoalMain = observer(function GoalMain({ rootStore, observableScreen, screenDelegate }: GoalCheckProps) {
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

const LevelUpPage = observer(function LevelUpPage({ rootStore, screenDelegate }: GoalCheckProps) {
  const { totalPoint } = rootStore.learningInfoStore.learningState;
  const { text, secondaryText } = usePalette();
  return (
    <GoalPageFrame buttonText={strings.Continue} onPress={screenDelegate.goOn}>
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

const styles = StyleSheet.create({
  center: { alignItems: "center", gap: 8 },
  text: { textAlign: "center" },
});

/** Today's goal is reached: another day in a row. */
const StreakPage = observer(function StreakPage({ rootStore, screenDelegate }: GoalCheckProps) {
  const { learningInfoStore, userStore } = rootStore;
  const { learningState } = learningInfoStore;
  const { text, secondaryText } = usePalette();
  const { goalReached, streakNews, days } = gamificationStrings;
  const name = userStore.currentUser?.displayName;
  return (
    <GoalPageFrame buttonText={strings.Continue} onPress={screenDelegate.goOn}>
      <View testID="DAILY_STREAK_COMPLETE" style={streakPageStyles.center}>
        <Picture source={Images.STREAK} width={112} />
        <DefaultText kind="number" style={{ color: text }}>
          {learningState.curStreak}
        </DefaultText>
        <DefaultText kind="title" style={[streakPageStyles.text, { color: text }]}>
          {days}
        </DefaultText>
        <DefaultText style={[streakPageStyles.text, { color: secondaryText }]}>
          {name ? formatString(streakNews, name) : goalReached}
        </DefaultText>
      </View>
      <Card>
        <WeeklyDetail arrWeek={getWeek(learningState)} size={28} isAnimation />
      </Card>
    </GoalPageFrame>
  );
});

const streakPageStyles = StyleSheet.create({
  center: { alignItems: "center", gap: 4 },
  text: { textAlign: "center" },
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
