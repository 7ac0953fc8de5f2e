/*
 * Shows how far the day's points have come towards the goal, as a ring, a number and a line of
 * text. All three follow one running figure that starts from the points seen last, not the day's
 * final count. When the owner passes a way to open a counter, the goal's bonuses are listed below,
 * each with its own progress; otherwise the card ends after the points.
 */
import { StyleSheet, View } from "react-native";
import type { KeyLearningType } from "@/core/enums/KeyLearningType";
import { formatNumber } from "@/core/strings/formatNumber";
import { formatString } from "@/core/strings/formatString";
import { type DailyGoal, getGoalBonus } from "@/core/tables/goals";
import { Images } from "@/core/theme/Images";
import { motion } from "@/core/theme/motion";
import { Picture } from "@/core/theme/Picture";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import { Card } from "@/ui-framework/controls/Card";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { useRun } from "@/ui-framework/controls/useFill";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";
import { DailyGoalDetail } from "./DailyGoalDetail";

interface Props {
  /** Nothing before the day's first activity. */
  day: Partial<DailyInfo> | undefined;
  /**
   * Its _id selects the bonuses to list, and its target.energy is the number of points to reach.
   */
  goal: DailyGoal;
  /** The points that the learner saw last: number and ring run on from there. */
  seenPoint?: number;
  /** Leads to what raises that counter. Without it the card tells of the points alone. */
  onOpen?(counter: KeyLearningType): void;
}

/** Today's points on their way to the goal, and the bonuses that help. */
export function TodayCard({ day, goal: { _id, target }, seenPoint, onOpen }: Props) {
  const { text, secondaryText, accentText, hairline } = usePalette();
  const { today, ofGoal, pointsToGo, goalReached } = gamificationStrings;
  const goal = target.energy;
  // A day without a record counts as 0 points. A touch on the upper part of the card calls finish,
  // so nobody has to wait for the run to end.
  const { value, finish } = useRun(day?.point ?? 0, motion.ring.duration, seenPoint);
  // Rounded once, here, so that ring, number and text agree at each step: 30 points of 50 fill 60
  // percent and leave 20 to go. Using day.point further down would announce the goal while the
  // number is still climbing.
  const point = Math.round(value);
  // The ring is capped at 100 percent, while the number may run past the goal: 70 of 50 shows a
  // full ring and 70. In the bonus list, a counter that the day lacks is shown as 0, and a press
  // hands that bonus's own key to onOpen.
  return (
    <Card style={styles.card}>
      <View style={styles.top} onTouchStart={finish}>
        <CircularProgress
          label={today}
          size={92}
          strokeWidth={9}
          bgColor={accentText}
          fillValue={Math.min((point / goal) * 100, 100)}
        >
          <Picture source={Images.POINT} width={36} tintColor={accentText} />
        </CircularProgress>
        <View style={styles.texts}>
          <DefaultText kind="translation" style={{ color: secondaryText }}>
            {today}
          </DefaultText>
          <View style={styles.points}>
            <DefaultText kind="display" style={{ color: text }}>
              {formatNumber(point)}
            </DefaultText>
            <DefaultText style={[styles.goal, { color: secondaryText }]}>
              {formatString(ofGoal, formatNumber(goal))}
            </DefaultText>
          </View>
          {/* A page that celebrates the goal has said so. */}
          {point >= goal && !onOpen ? null : (
            <DefaultText kind="translation" style={{ color: secondaryText }}>
              {point >= goal ? goalReached : formatString(pointsToGo, formatNumber(goal - point))}
            </DefaultText>
          )}
        </View>
      </View>
      {onOpen ? (
        <>
          <View style={[styles.line, { backgroundColor: hairline }]} />
          {getGoalBonus(_id).map(({ key, quantity, pointBonus }) => (
            <DailyGoalDetail
              key={key}
              keyIcon={key}
              value={Number(day?.[key] ?? 0)}
              total={quantity}
              pointBonus={pointBonus}
              isAnimation
              onPress={() => onOpen(key)}
            />
          ))}
        </>
      ) : null}
    </Card>
  );
}

/**
 * The points may wrap, so a long number pushes the goal to the next line instead of squeezing it.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  top: { flexDirection: "row", alignItems: "center", gap: 18 },
  texts: { flex: 1 },
  points: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: 6 },
  goal: { fontSize: 16, lineHeight: 24, fontWeight: "600" },
  line: { height: StyleSheet.hairlineWidth },
});
