/*
 * Draws a pill-shaped label in one of two colour pairs, with no press handling of its own.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { buttonHeights, corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  /**
   * LearningCourseCard sets it for the first course, so that one card stands out; CourseRow leaves
   * it out.
   */
  isSolid?: boolean;
}

/** Says what a press on the card around it does: a button inside a button would confuse screen readers. */
export const LearnNowPill = observer(function LearnNowPill({ isSolid }: Props) {
  const { tint, textOnTint } = usePalette();
  // Text and background depend on the same flag and have to change together: white on the accent,
  // or textOnTint on tint.
  const color = isSolid ? paint.white : textOnTint;
  return (
    <View aria-hidden style={[styles.pill, { backgroundColor: isSolid ? paint.accent : tint }]}>
      <DefaultText kind="label" numberOfLines={1} style={{ color }}>
        {strings.Learn_now}
      </DefaultText>
    </View>
  );
});

const styles = StyleSheet.create({
  pill: {
    alignSelf: "flex-start",
    minHeight: buttonHeights.normal,
    justifyContent: "center",
    borderRadius: corners.full,
    paddingHorizontal: 18,
  },
});
