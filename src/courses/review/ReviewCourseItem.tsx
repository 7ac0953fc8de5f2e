/*
 * Draws one due lesson as a card that can be pressed: picture and title of its unit, name of the
 * lesson, time of the last practice and a memory bar. The data comes in through the props as the
 * match of term, unit and lesson, and the press is left to the parent.
 */
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { formatString } from "@/core/strings/formatString";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CoursePicture } from "../catalogue/CoursePicture";
import { courseReviewStrings } from "./courseReviewStrings";
import type { ReviewedLesson } from "./findReviewedLessons";

interface Props extends ReviewedLesson {
  onPress(): void;
}

/**
 * Read once when the module loads, so a later change of the setting does not reach the bar.
 */
const { maxLevel } = config.spacedRepetition;

/** A lesson that is due, and how well the learner knows it by now. */
export function ReviewCourseItem({ term, unit, lesson, onPress }: Props) {
  const { text, note, error } = usePalette();
  // A term without a level counts as level 0 and gives an empty bar. `lastLearnedAt` only decides
  // whether the practice line appears; the text in it comes from `lastLearnedFromNow`. The fill is
  // a percentage capped at 100: with a top level of 5, level 2 would fill 40, and level 6 would
  // stop at 100 instead of 120.
  const { level = 0, lastLearnedAt, lastLearnedFromNow } = term;
  return (
    <Card testID={`DUE_LESSON_${lesson.id}`} style={styles.card} onPress={onPress}>
      <CoursePicture image={unit.image} style={styles.picture} />
      <View style={styles.texts}>
        <DefaultText kind="listTitle" style={{ color: text }}>
          {lesson.name}
        </DefaultText>
        <DefaultText kind="note" style={{ color: note }}>
          {unit.title}
        </DefaultText>
        {lastLearnedAt ? (
          <DefaultText kind="note" style={{ color: error }}>
            {formatString(courseReviewStrings.lastLearned, lastLearnedFromNow)}
          </DefaultText>
        ) : null}
        <ProgressBar
          fillValue={Math.min((level / maxLevel) * 100, 100)}
          height={6}
          color={paint.waiting}
          label={courseReviewStrings.memory}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 16 },
  picture: { width: 56, height: 56, borderRadius: 28 },
  texts: { flex: 1, gap: 4 },
});
