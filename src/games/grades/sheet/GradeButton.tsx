/*
 * Shows a grade as a coloured pill that reports a press to its owner; it changes nothing by
 * itself.
 */
import { StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import type { Grade } from "@/core/enums/Grade";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { getGradeName } from "../../review/card/getGradeName";

interface Props {
  testID: string;
  /** What the grade is for. */
  label: string;
  grade: Grade;
  onPress(): void;
}

/** The grade of a term, to change it. */
export function GradeButton({ testID, label, grade, onPress }: Props) {
  const name = getGradeName(grade);
  // Each grade needs an entry in gradeMap, as a missing one would throw here.
  const { color } = config.reviewGrade.gradeMap[grade];
  return (
    <Touchable
      testID={testID}
      aria-label={`${label}: ${name}`}
      shrinks
      style={[styles.button, { backgroundColor: color }]}
      onPress={onPress}
    >
      <DefaultText kind="label" numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
        {name}
      </DefaultText>
    </Touchable>
  );
}

/**
 * The width is fixed so that buttons line up below each other; a longer name shrinks to fit its
 * one line.
 */
const styles = StyleSheet.create({
  button: { width: 80, height: 36, alignItems: "center", justifyContent: "center", borderRadius: 18 },
  text: { color: paint.white },
});
