/*
 * Draws a tinted box with an arrow on top, whose text and close button are two separate targets.
 * It keeps no state: the caller decides when it is drawn and what each press does, and has to take
 * it away itself.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";

interface Props {
  onPress(): void;
  onClose(): void;
}

/** Hangs below the check-in button of the top bar, and points to it. */
export function CheckInTip({ onPress, onClose }: Props) {
  const { tint, textOnTint } = usePalette();
  return (
    <View testID="CHECK_IN_TIP" role="alert" style={styles.tip}>
      <View style={[styles.arrow, { borderBottomColor: tint }]} />
      <View style={[styles.body, { backgroundColor: tint }]}>
        <Touchable style={styles.text} onPress={onPress}>
          <DefaultText kind="label" style={{ color: textOnTint }}>
            {gamificationStrings.checkInTip}
          </DefaultText>
        </Touchable>
        <IconButton testID="CLOSE_TIP_BTN" icon="x" label={strings.Close} onPress={onClose} />
      </View>
    </View>
  );
}

/**
 * The arrow is a box of no size drawn by its borders: transparent left and right, and tinted below
 * by the inline style, which gives a triangle 16 wide and 8 high that points up. Its tip lies 16 +
 * 14 + 8 = 38 from the right edge, so these numbers move together with the button above.
 */
const styles = StyleSheet.create({
  tip: { alignItems: "flex-end", paddingHorizontal: 16, paddingBottom: 8 },
  arrow: {
    width: 0,
    height: 0,
    marginRight: 14,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 8,
    borderColor: "transparent",
  },
  body: { flexDirection: "row", alignItems: "center", borderRadius: 12, paddingLeft: 16 },
  text: { minHeight: 44, flexShrink: 1, justifyContent: "center" },
});
