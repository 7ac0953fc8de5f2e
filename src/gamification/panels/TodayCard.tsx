import { StyleSheet, View } from "react-native";
import { formatNumber } from "@/core/strings/formatNumber";
import { formatString } from "@/core/strings/formatString";
import { type DailyGoal, getGoalBonus } from "@/core/tables/goals";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import { Card } from "@/ui-framework/controls/Card";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";
import { DailyGoalDetail } from "./DailyGoalDetail";

interface Props {
  /** Nothing before the day's first activity. */
  day: Partial<DailyInfo> | undefined;
  goal: DailyGoal;
  isAnimation?: boolean;
}

/** Today's points on their way to the goal, and the bonuses that help. */
export function TodayCard({ day, goal: { _id, target }, isAnimation }: Props) {
  const { text, secondaryText, accentText, hairline } = usePalette();
  const { today, ofGoal, pointsToGo, goalReached } = gamificationStrings;
  const point = day?.point ?? 0;
  const goal = target.energy;
  const format = (value: number) => formatNumber(value);
  return (
    <Card style={styles.card}>
      <View style={styles.top}>
        <CircularProgress
          label={today}
          size={92}
          strokeWidth={9}
          bgColor={accentText}
          fillValue={(point / goal) * 100}
          isAnimation={isAnimation}
        >
          <Picture source={Images.POINT} width={36} tintColor={accentText} />
        </CircularProgress>
        <View style={styles.texts}>
          <DefaultText kind="translation" style={{ color: secondaryText }}>
            {today}
          </DefaultText>
          <View style={styles.points}>
            <DefaultText kind="display" style={{ color: text }}>
              {format(point)}
            </DefaultText>
            <DefaultText style={[styles.goal, { color: secondaryText }]}>
              {formatString(ofGoal, format(goal))}
            </DefaultText>
          </View>
          <DefaultText kind="translation" style={{ color: secondaryText }}>
            {point >= goal ? goalReached : formatString(pointsToGo, format(goal - point))}
          </DefaultText>
        </View>
      </View>
      <View style={[styles.line, { backgroundColor: hairline }]} />
      {getGoalBonus(_id).map(({ key, quantity, pointBonus }) => (
        <DailyGoalDetail
          key={key}
          keyIcon={key}
          value={Number(day?.[key] ?? 0)}
          total={quantity}
          pointBonus={pointBonus}
          isAnimation={isAnimation}
        />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  top: { flexDirection: "row", alignItems: "center", gap: 18 },
  texts: { flex: 1 },
  points: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: 6 },
  goal: { fontSize: 16, lineHeight: 24, fontWeight: "600" },
  line: { height: StyleSheet.hairlineWidth },
});
