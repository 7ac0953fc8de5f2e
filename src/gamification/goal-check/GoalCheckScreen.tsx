/*
 * Shows what a finished game or lesson has brought, as one of three pages: a new level, a streak
 * or the plain goal of the day. Flags in the observable model choose the page, and the main button
 * of each page calls goOn on the delegate. Points and streak are read live from the root store,
 * while the day, the points last seen and the coins come from the model. The container ties the
 * delegate to the life of the screen: takeCoins on mounting, start on appearing and close on
 * unmounting.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { countText } from "@/core/strings/countText";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getBadgeByExp } from "@/core/tables/badges";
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
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";
import { BadgePicture } from "../panels/BadgePicture";
import { describeLevel } from "../panels/describeLevel";
import { Flourish } from "../panels/Flourish";
import { getWeek } from "../panels/getWeek";
import { LevelCard } from "../panels/LevelCard";
import { TodayCard } from "../panels/TodayCard";
import { WeeklyDetail } from "../panels/WeeklyDetail";
import { GoalCheckScreenDelegate, ObservableGoalCheckScreen } from "./GoalCheckScreenDelegate";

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
  // The margin follows the window width, so it is worked out again when the device turns. Content
  // and button share it, which keeps their edges in line.
  const margin = getPageMargin(useWindowDimensions().width);
  // The button stands outside the scroll view, so it stays in reach however long the page is.
  // Short content grows to the full height and is centred in it.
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
      <TouchRest />
    </View>
  );
}

/** The day grows before the learner's eyes, from where they last saw it. */
const GoalMain = observer(function GoalMain({ rootStore, observableScreen, screenDelegate }: Props) {
  // The day and the points last seen come from the model together, so that TodayCard can set one
  // against the other.
  const { day, seenPoint } = observableScreen;
  const { totalPoint } = rootStore.learningInfoStore.learningState;
  // Here TodayCard gets an onOpen, which the streak page leaves out. The handlers are passed on
  // without their delegate, so they must not depend on being called as its methods.
  return (
    <GoalPageFrame onPress={screenDelegate.goOn}>
      <TodayCard
        day={day}
        goal={getTodayGoal(rootStore)}
        seenPoint={seenPoint}
        onOpen={screenDelegate.open}
      />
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

/** Today's goal is reached: another day in a row, and its coins. */
const StreakPage = observer(function StreakPage({ rootStore, observableScreen, screenDelegate }: Props) {
  const { learningInfoStore, userStore } = rootStore;
  const { learningState } = learningInfoStore;
  const { curStreak } = learningState;
  // This is observed, so an amount that arrives while the page is open adds the coin line. At 0
  // the line stays empty but keeps its place.
  const { coin } = observableScreen;
  const { text, secondaryText } = usePalette();
  const { goalReached, streakNews, dayInARow, daysInARow, oneCoin, coinAmount } = gamificationStrings;
  // There may be no current user or no display name. An empty name counts as none too, and the
  // text then falls back to the one without a name.
  const name = userStore.currentUser?.displayName;
  const isLow = isLowScreen(observableScreen.screenLayout);
  // On a low screen the two blocks stand side by side, and flex 1 gives them equal widths.
  // Otherwise they are stacked and get no flex, so each keeps the height of its content.
  const half = isLow ? styles.half : undefined;
  return (
    <GoalPageFrame onPress={screenDelegate.goOn}>
      <View style={isLow ? styles.beside : styles.column}>
        <View testID="DAILY_STREAK_COMPLETE" style={[styles.center, half]}>
          <Flourish>
            <Picture source={Images.STREAK} width={isLow ? 72 : 112} />
          </Flourish>
          <DefaultText kind="display" style={[styles.text, { color: text }]}>
            {countText(curStreak, dayInARow, daysInARow)}
          </DefaultText>
          <DefaultText style={[styles.text, { color: secondaryText }]}>
            {name ? formatString(streakNews, name) : goalReached}
          </DefaultText>
          {/* The coin service may answer a moment later: nothing moves then. */}
          <View role="status" style={styles.coins}>
            {coin > 0 ? (
              <Flourish>
                <View style={styles.coins}>
                  <Picture source={Images.COIN} width={28} />
                  <DefaultText kind="listTitle" style={{ color: text }}>
                    {`+${countText(coin, oneCoin, coinAmount)}`}
                  </DefaultText>
                </View>
              </Flourish>
            ) : null}
          </View>
        </View>
        <View style={[styles.column, half]}>
          <TodayCard
            day={observableScreen.day}
            goal={getTodayGoal(rootStore)}
            seenPoint={observableScreen.seenPoint}
          />
          <Card>
            <WeeklyDetail arrWeek={getWeek(learningState)} size={28} isAnimation hasNews />
          </Card>
        </View>
      </View>
    </GoalPageFrame>
  );
});

const LevelUpPage = observer(function LevelUpPage({ rootStore, observableScreen, screenDelegate }: Props) {
  // The badge, the level text and the card are all worked out from this one total, so they change
  // together if points arrive while the page is open.
  const { totalPoint } = rootStore.learningInfoStore.learningState;
  const { text, secondaryText } = usePalette();
  const isLow = isLowScreen(observableScreen.screenLayout);
  const half = isLow ? styles.half : undefined;
  // The badge shrinks from 180 to 96 on a low screen, where it shares the row with the level card.
  return (
    <GoalPageFrame onPress={screenDelegate.goOn}>
      <View style={isLow ? styles.beside : styles.column}>
        <View testID="LEVEL_UP" style={[styles.center, half]}>
          <BadgePicture badge={getBadgeByExp(totalPoint)} size={isLow ? 96 : 180} />
          <DefaultText kind="display" style={[styles.text, { color: text }]}>
            {describeLevel(totalPoint)}
          </DefaultText>
          <DefaultText style={[styles.text, { color: secondaryText }]}>{strings.youAreAwesome}</DefaultText>
        </View>
        <View style={half}>
          <LevelCard
            totalPoint={totalPoint}
            isAnimation
            onPress={screenDelegate.navigateToLevelBadgesScreen}
          />
        </View>
      </View>
    </GoalPageFrame>
  );
});

/** What a finished game or lesson has brought: the day's goal, and now and then a streak or a new level. */
export const GoalCheckScreenContainer = defineScreen({
  name: ScreenName.GOAL_CHECK_SCREEN,
  // The model takes nothing from the opener. The onBack callback stays in the passed props, which
  // the delegate reaches through the screen it is given.
  model: () => new ObservableGoalCheckScreen(),
  delegate: (screen) => new GoalCheckScreenDelegate(screen),
  view: (screen) => {
    const { page } = usePalette();
    const { showsLevel, hasStreak } = screen.observableScreen;
    // The level goes before the streak. With both flags set LevelUpPage shows; once showsLevel is
    // false StreakPage follows, and with neither flag GoalMain is left. Turning the order round
    // would hide a new level for as long as hasStreak is set.
    const Page = showsLevel ? LevelUpPage : hasStreak ? StreakPage : GoalMain;
    // The name Page has to start with a capital, or JSX would take it for a built-in element. The
    // three pages are different components, so a change of flag unmounts one and mounts the next
    // with fresh state, and its animations begin anew.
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
  // autorun calls takeCoins at once and again whenever an observable that it read has changed, so
  // coins that come late can still reach the open page. The method is passed bare and has to keep
  // its own this.
  onMount: (screen) => screen.observer.autorun(screen.screenDelegate.takeCoins),
  onAppear: ({ screenDelegate }) => screenDelegate.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  // Back goes to leave while the button goes to goOn, so the two ways can differ in the delegate.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
});

/**
 * The coins row is at least 28 high, the width of its coin picture, so the texts above and the
 * cards below keep their places when the picture appears.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: "center", paddingVertical: 16, gap: 16 },
  column: { gap: 16 },
  beside: { flexDirection: "row", alignItems: "center", gap: 16 },
  half: { flex: 1 },
  center: { alignItems: "center", gap: 8 },
  coins: { minHeight: 28, flexDirection: "row", alignItems: "center", gap: 8 },
  text: { textAlign: "center" },
});
