/*
 * Celebrates the day on which the goal was reached, with the length of the streak, a line of
 * praise and the week so far. The numbers come from the stores and not from the replayed day on
 * observableScreen, so they show the present state whatever the replay has reached.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";
import { getWeek } from "../panels/getWeek";
import { WeeklyDetail } from "../panels/WeeklyDetail";
import type { GoalCheckProps } from "./GoalCheckProps";
import { GoalPageFrame } from "./GoalPageFrame";

/** Today's goal is reached: another day in a row. */
export const StreakPage = observer(function StreakPage({ rootStore, screenDelegate }: GoalCheckProps) {
  const { learningInfoStore, userStore } = rootStore;
  const { learningState } = learningInfoStore;
  const { text, secondaryText } = usePalette();
  const { goalReached, streakNews, days } = gamificationStrings;
  // There may be no user, or one without a display name. Both cases, and an empty name too, fall
  // back to goalReached, because streakNews is formatted with a name.
  const name = userStore.currentUser?.displayName;
  return (
    <GoalPageFrame buttonText={strings.Continue} onPress={screenDelegate.goOn}>
      <View testID="DAILY_STREAK_COMPLETE" style={styles.center}>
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

const styles = StyleSheet.create({
  center: { alignItems: "center", gap: 4 },
  text: { textAlign: "center" },
});
