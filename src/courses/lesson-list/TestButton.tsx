/*
 * Draws the button for a chapter's shortcut test or for the final exam. Its three flags settle
 * label, icon and colours, and it keeps no state of its own.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { buttonHeights, corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";

interface Props {
  isFinalExam: boolean;
  isPassed: boolean;
  disabled: boolean;
  onPress(): void;
}

/**
 * Read once at load from the light palette, so these colours stay the same in the dark theme.
 */
const light = getPalette(Theme.LIGHT);

/** Opens the test at the end of a chapter. One that was passed can be taken again. */
export const TestButton = observer(function TestButton({ isFinalExam, isPassed, disabled, onPress }: Props) {
  // Used for shortcuts only: a final exam keeps its own text even when passed, and just the check
  // mark and the colour tell.
  const label = isPassed ? strings.shortcutCompleted : strings.takeAShortCut;
  const isGold = isFinalExam && !isPassed && !disabled;
  // The first match wins: a disabled button is grey even if passed, though it still has its check
  // mark. An open, unpassed final exam gets the marker colour, an open shortcut the accent.
  const backgroundColor = disabled
    ? light.note
    : isPassed
      ? paint.right
      : isGold
        ? paint.marker
        : light.accentText;
  const color = isGold ? paint.ink : paint.white;
  return (
    <Touchable
      testID={isFinalExam ? "FINAL_EXAM_BTN" : "SHORTCUT_BTN"}
      shrinks
      disabled={disabled}
      style={[styles.button, { backgroundColor }]}
      onPress={onPress}
    >
      <Feather name={isPassed ? "check" : "key"} size={18} color={color} />
      <DefaultText kind="label" style={{ color }}>
        {isFinalExam ? strings.takeFinalCourse : label}
      </DefaultText>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: {
    alignSelf: "center",
    minHeight: buttonHeights.large,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderRadius: corners.full,
    paddingHorizontal: 24,
  },
});
