/*
 * Draws one key of the letter keyboard and reports a touch on it. A used key goes blank and stops
 * reacting but keeps its size, so the layout holds still. The caller decides through the props
 * which keys are used or blocked.
 */
import { StyleSheet } from "react-native";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { onPaper } from "../stage/onPaper";
import { stage } from "../stage/stage";

interface Props {
  testID: string;
  /**
   * Stays the accessible label even when the key is used and shows no text.
   */
  value: string;
  /** Its letter is in the answer: the place stays, so that the others don't move under the finger. */
  isSelect: boolean;
  /**
   * Blocks the key without changing its look here, unlike `isSelect`, which also blanks it.
   */
  disabled: boolean;
  onPress(): void;
}

/** One letter to build with. */
export const KeyboardBox = onPaper(function KeyboardBox({
  testID,
  value,
  isSelect,
  disabled,
  onPress,
}: Props) {
  const { surface, text } = usePalette();
  return (
    <Touchable
      testID={testID}
      aria-label={value}
      shrinks
      disabled={isSelect || disabled}
      style={[styles.key, isSelect ? styles.used : { backgroundColor: surface }]}
      onPress={onPress}
    >
      <DefaultText kind="heading" style={{ color: text }}>
        {isSelect ? "" : value}
      </DefaultText>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  key: { width: 44, height: 44, alignItems: "center", justifyContent: "center", borderRadius: corners.field },
  used: { backgroundColor: stage.control, opacity: 0.5 },
});
