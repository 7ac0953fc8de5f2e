/*
 * Draws one piece as a tile that can be touched, both in the stock and in the answer. The caller
 * says whether the piece is judged or taken, and the tile keeps no state of its own.
 */
import { StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { corners } from "@/core/theme/measures";
import { onPaper } from "@/exercises/stage/onPaper";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  testID: string;
  text: string;
  /** Once the answer is judged. */
  isRight?: boolean;
  /** Its place stays, so that the others don't move under the finger. */
  isTaken?: boolean;
  /**
   * A taken piece can't be pressed either, whatever this says.
   */
  disabled: boolean;
  onPress(): void;
}

const { colorTrue, colorFalse } = config.multi;

/** One piece of what is put together. */
export const RearrangeItem = onPaper(function RearrangeItem({
  testID,
  text,
  isRight,
  isTaken,
  disabled,
  onPress,
}: Props) {
  const { surface, text: textColor } = usePalette();
  // `false` is a verdict too, so the test is for undefined and not for truth. Unjudged pieces keep
  // the palette's surface, while judged ones get `colorTrue` or `colorFalse` with white text.
  const isJudged = isRight !== undefined;
  return (
    <Touchable
      testID={testID}
      shrinks
      disabled={disabled || isTaken}
      style={[
        styles.item,
        { backgroundColor: isJudged ? (isRight ? colorTrue : colorFalse) : surface },
        isTaken ? styles.taken : undefined,
      ]}
      onPress={onPress}
    >
      <DefaultText kind="listTitle" style={{ color: isJudged ? paint.white : textColor }}>
        {text}
      </DefaultText>
    </Touchable>
  );
});

/**
 * Short pieces such as a single letter still get a touch area of 44 by 44.
 */
const styles = StyleSheet.create({
  item: {
    minHeight: 44,
    minWidth: 44,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 12,
    borderRadius: corners.field,
  },
  taken: { opacity: 0.2 },
});
