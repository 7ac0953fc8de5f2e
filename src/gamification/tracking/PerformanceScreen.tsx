/*
 * Draws the learner's progress from the shared learning state, and defines the screen that shows
 * it outside the tab. The page works out the week and the goal on each drawing and hands plain
 * numbers to the cards, while presses go to the screen delegate. As an observer it is drawn again
 * when the observable values it has read change, so a refresh only has to update the store. The
 * tip is drawn from the screen's own observable model instead.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { isWide } from "@/core/theme/measures";
import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import { lifecycle } from "@/platform/lifecycle";
import { getTodayGoal } from "@/state/learning-info/getTodayGoal";
import type { ObservableLearningInfoState } from "@/state/learning-info/ObservableLearningInfoState";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Card } from "@/ui-framework/controls/Card";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { gamificationStrings } from "../gamificationStrings";
import { getWeek } from "../panels/getWeek";
import { LevelCard } from "../panels/LevelCard";
import { Streak } from "../panels/Streak";
import { StudyTimeReport } from "../panels/StudyTimeReport";
import { TabContent } from "../panels/TabContent";
import { TodayCard } from "../panels/TodayCard";
import { WeeklyDetail } from "../panels/WeeklyDetail";
import { WordsReport } from "../panels/WordsReport";
import { CheckInTip } from "./CheckInTip";
import { ObservablePerformanceScreen, PerformanceScreenDelegate } from "./PerformanceScreenDelegate";

/** The first day of the streak that goes on today, or nothing when there is none or its days are not known. */
function getStreakStart(kept: ReadonlySet<string>, today: string): string | undefined {
  // Stays undefined when neither today nor the day before is kept, and the streak card then has no
  // note.
  let start: string | undefined;
  // A day that is not kept yet does not end the streak, so the walk back may begin yesterday. With
  // the 10th, 11th and 12th kept and today the 13th, it begins at the 12th, stops at the missing
  // 9th and gives the 10th.
  let day = kept.has(today) ? today : getIdByLeftDay(today, -1);
  for (; kept.has(day); day = getIdByLeftDay(day, -1)) start = day;
  return start;
}

type Props = OpenScreen<object, ObservablePerformanceScreen, PerformanceScreenDelegate>;

const DAYS_IN_WEEK = 7;

/** How far the learner has come: today, this week and all in all. Wide screens show today on the left. */
export const PerformanceScreen = observer(function PerformanceScreen(props: Props) {
  const { rootStore, observableScreen, screenDelegate } = props;
  const { learningState } = rootStore.learningInfoStore;
  // Crossing this width puts the cards under other parents, so React mounts them anew and any
  // state of their own starts over.
  const hasColumns = isWide(observableScreen.screenLayout.width);
  // The effect returns what subscribe returns, so React ends the old subscription when the
  // delegate changes or the page goes away.
  useEffect(
    () =>
      lifecycle.subscribe((state) => {
        // Mounting happens once, so a page left open in the background gets its new numbers here.
        if (state === "foreground") screenDelegate.refresh();
      }),
    [screenDelegate],
  );

  const goal = getTodayGoal(rootStore);
  // The charts below take Math.max over these days, which is -Infinity for an empty list, so the
  // week must have at least one day.
  const week = getWeek(learningState);
  const today = (
    <>
      <TodayCard day={learningState.getCurDailyInfoProp} goal={goal} onOpen={screenDelegate.open} />
      <Card>
        <WeeklyDetail arrWeek={week} isAnimation />
      </Card>
      <Streaks learningState={learningState} />
      <LevelCard totalPoint={learningState.totalPoint} onPress={screenDelegate.goToBadges} />
    </>
  );
  // Also decides what is left of the week's target: with a goal of 10 words a day and 45 added, 10
  // * 7 - 45 = 25 remain, and with 80 added the result is held at 0.
  const words = week.reduce((total, day) => total + day.words, 0);
  const reports = (
    <>
      <WordsReport
        wOnlyPointsStatus={week.map(({ label, point, isToday }) => ({ label, value: point, isToday }))}
        goalPoint={goal.target.energy}
        weekPointMax={Math.max(...week.map(({ point }) => point))}
        weekWordsChart={week.map((day) => ({ label: day.label, value: day.words, isToday: day.isToday }))}
        weekWordsMax={Math.max(...week.map((day) => day.words))}
        weekTotalWords={words}
        weekTotalWordsMastered={learningState.totalMasters}
        wordsForCompleteWeekTarget={Math.max(goal.target.addWord * DAYS_IN_WEEK - words, 0)}
      />
      <StudyTimeReport week={week} faqLearningTime={screenDelegate.explainStudyTime} />
    </>
  );
  // The tip stands outside the scroll view, so it keeps its place under the top bar while the
  // cards move.
  return (
    <Screen testID="PERFORMANCE_SCREEN" observableScreen={observableScreen}>
      {observableScreen.toolTipVisible ? (
        <CheckInTip onPress={screenDelegate.goToCheckin} onClose={screenDelegate.hideTooltip} />
      ) : null}
      <PageScrollView contentContainerStyle={[styles.page, hasColumns ? styles.wide : undefined]}>
        {hasColumns ? (
          <View style={styles.columns}>
            <View style={styles.column}>{today}</View>
            <View style={styles.column}>{reports}</View>
          </View>
        ) : (
          <>
            {today}
            {reports}
          </>
        )}
      </PageScrollView>
    </Screen>
  );
});

/**
 * An observer of its own, so that a change in the streak values read here does not by itself draw
 * the whole page again.
 */
const Streaks = observer(function Streaks(props: { learningState: ObservableLearningInfoState }) {
  const { learningState } = props;
  const { currentStreak, longestStreak, since, day, days } = gamificationStrings;
  const { today, curStreak, lStreak } = learningState;
  const start = getStreakStart(learningState.getKeptDays(today), today);
  // JavaScript reads a date without a time as midnight UTC. Formatting it in a local zone west of
  // that would name the day before, hence the fixed zone.
  const date =
    start && new Intl.DateTimeFormat(getLanguage(), { day: "numeric", month: "long", timeZone: "UTC" });
  // The stored record may lag behind the running streak: with a record of 5 and a current streak
  // of 6, both cards show 6.
  const longest = Math.max(lStreak, curStreak);
  return (
    <TabContent>
      <Streak
        title={currentStreak}
        number={curStreak}
        unit={curStreak === 1 ? day : days}
        note={date && start ? formatString(since, date.format(new Date(start))) : ""}
      />
      <Streak title={longestStreak} number={longest} unit={longest === 1 ? day : days} note="" />
    </TabContent>
  );
});

/** What the Tracking tab shows, for whoever opens it over another screen. */
export const PerformanceScreenContainer = defineScreen({
  name: ScreenName.PERFORMANCE_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // A function, so that the text is looked up when the title is needed and not once when the
  // module loads.
  title: () => strings.title_achievementChart,
  model: () => new ObservablePerformanceScreen(),
  delegate: (screen) => new PerformanceScreenDelegate(screen),
  view: PerformanceScreen,
  // No appear hooks are given here, unlike in the tab, and it is onAppear that sets isAppeared,
  // which refresh checks before it pays for levels.
  onMount: ({ screenDelegate }) => screenDelegate.refresh(),
});

/**
 * In one column the cards are direct children of the page and stand 10 apart; in two, each column
 * spaces its own by 16. The wide style comes second in the list, so its padding of 32 replaces the
 * 16.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 32, gap: 10 },
  wide: { paddingHorizontal: 32 },
  columns: { flexDirection: "row", gap: 16 },
  column: { flex: 1, gap: 16 },
});
