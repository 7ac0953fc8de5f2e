/*
 * Draws one grade of a term as a line: on the left the skill and what happens to the term next, on
 * the right a button that changes the grade. Whether "change" is given decides both sides, since
 * without it the line only says that the term was reviewed. The level and time come ready-made in
 * "next", as ReviewGradeDataDelegate calculates them, and "change" is left to the owner, so the
 * line holds no state.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import type { Grade } from "@/core/enums/Grade";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { skillStrings } from "@/state/terms/skillStrings";
import { skillTable } from "@/state/terms/skillTable";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { getGradeName } from "../../review/card/getGradeName";
import { getReviewTime } from "../../review/card/getReviewTime";
import { reviewStrings } from "../../review/reviewStrings";
import { gradeStrings } from "../gradeStrings";
import type { NextReviewData } from "./ReviewGradeDataDelegate";

interface GradeButtonProps {
  testID: string;
  /** What the grade is for. */
  label: string;
  grade: Grade;
  onPress(): void;
}

/** The grade of a term, to change it. */
function GradeButton({ testID, label, grade, onPress }: GradeButtonProps) {
  const name = getGradeName(grade);
  // Throws for a grade that gradeMap does not list.
  const { color } = config.reviewGrade.gradeMap[grade];
  // The spoken label joins what the grade is for with its name, because the visible text is the
  // name alone.
  return (
    <Touchable
      testID={testID}
      aria-label={`${label}: ${name}`}
      shrinks
      style={[styles.grade, { backgroundColor: color }]}
      onPress={onPress}
    >
      <DefaultText kind="label" numberOfLines={1} adjustsFontSizeToFit style={styles.gradeName}>
        {name}
      </DefaultText>
    </Touchable>
  );
}

export interface SkillGrade {
  /** Named where a term has grades in several skills. */
  skill?: TypeSkillGame;
  grade: Grade;
  /**
   * Undefined when nothing was calculated, as GradeSheet does for an id that its vocabulary list
   * lacks.
   */
  next: NextReviewData | undefined;
  /** Absent: the play moved no level, and its grades stay. */
  change?(): void;
}

interface Props extends SkillGrade {
  /** The term, as it is read and as it is stored. */
  name: string;
  /**
   * Used for test ids only; the label of the button takes the name.
   */
  text: string;
  /** The learner has put the term away: it will not come, whatever its grade. */
  isArchived: boolean;
}

/** A grade, and the level and time that it leads to. */
export function GradeLine({ skill, grade, next, change, name, text, isArchived }: Props) {
  // Renamed because "text" is already the stored term here.
  const { text: textColor, note, success } = usePalette();
  // Stays undefined without a skill. The heading is then left out, and the button is labelled with
  // the term alone instead of term and skill.
  const skillName = skill && skillStrings[skillTable[skill].name];
  // The order of the cases matters. A missing "change" wins over all else, even for an archived
  // term. An archived term shows its level and time only if the time is "done"; with "in 3 days",
  // or with no "next" at all, it reads as archived. A term that is neither archived nor has a
  // "next" shows just its button.
  return (
    <View style={styles.line}>
      <View style={styles.texts}>
        {skillName ? (
          <DefaultText kind="label" style={{ color: textColor }}>
            {skillName}
          </DefaultText>
        ) : null}
        {!change ? (
          <View testID={`REVIEWED_BY_VOCABULARY_TEXT${text}`} style={styles.next}>
            <Feather name="check" size={16} color={success} />
            <DefaultText kind="note" style={{ color: note }}>
              {gradeStrings.reviewed}
            </DefaultText>
          </View>
        ) : isArchived && next?.nextReviewTime !== "done" ? (
          <DefaultText kind="note" style={{ color: note }}>
            {strings.archived}
          </DefaultText>
        ) : next ? (
          <View style={styles.next}>
            <DefaultText testID={`NEXT_LEVEL_BY_VOCABULARY_TEXT_${text}`} kind="note" style={{ color: note }}>
              {formatString(reviewStrings.level, next.nextLevel)}
            </DefaultText>
            <Feather name="clock" size={13} color={note} />
            <DefaultText
              testID={`NEXT_REVIEW_BY_VOCABULARY_TEXT_${text}`}
              kind="note"
              style={{ color: note }}
            >
              {getReviewTime(next.nextReviewTime)}
            </DefaultText>
          </View>
        ) : null}
      </View>
      {change ? (
        <GradeButton
          testID={`SHOW_FEEDBACK_SELECTION_MENU_BTN_BY_VOCABULARY_TEXT_${text}`}
          label={skillName ? `${name}, ${skillName}` : name}
          grade={grade}
          onPress={change}
        />
      ) : null}
    </View>
  );
}

/**
 * The minimum height keeps lines without a button as tall as those with one, whose button is 36
 * high. The texts take the remaining width and so push the button to the edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 },
  texts: { flex: 1 },
  next: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 6 },
  grade: { width: 80, height: 36, alignItems: "center", justifyContent: "center", borderRadius: 18 },
  gradeName: { color: paint.white },
});
