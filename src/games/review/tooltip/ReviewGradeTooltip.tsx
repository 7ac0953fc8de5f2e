/*
 * Draws the bubble with a picture, two texts, a closing button and an arrow towards the grade
 * buttons. It keeps no state and does not know how it is shown: the caller says where the buttons
 * stand and what closing means, and the surrounding theme gives the colours.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  /** The buttons stand to its right, and not below it. */
  isBeside: boolean;
  closeTooltip(): void;
}

/** A speech bubble that explains the grade buttons. */
export function ReviewGradeTooltip({ isBeside, closeTooltip }: Props) {
  const { surface, outline, text, secondaryText } = usePalette();
  // Used for the bubble and again for the arrow, which must match it in fill and outline to look
  // like one shape.
  const ground = { backgroundColor: surface, borderColor: outline };
  return (
    <View testID="REVIEW_FEEDBACK_TOOLTIP" style={[styles.bubble, ground]}>
      <View style={styles.header}>
        <Picture source={Images.EGG_MAN_WINK} width={64} />
        <View style={styles.texts}>
          <DefaultText kind="listTitle" style={{ color: text }}>
            {strings.howDoYouMemorize}
          </DefaultText>
          <DefaultText style={{ color: secondaryText }}>{strings.pickOneMore}</DefaultText>
        </View>
      </View>
      <Button
        testID="CLOSE_TOOLTIP_BTN"
        kind="tinted"
        size={ButtonSize.LARGE}
        text={strings.okGotIt}
        onPress={closeTooltip}
      />
      <View style={[styles.arrow, isBeside ? styles.right : styles.down, ground]} />
    </View>
  );
}

/**
 * The offsets below are derived from this size: -16 / 2 = -8 leaves half of the square outside the
 * bubble. A new size therefore needs no other change.
 */
const ARROW = 16;

/**
 * Only the right and bottom sides of the arrow have a line. They form the tip, which points down
 * after a turn of 45 degrees and right after one of -45.
 */
const styles = StyleSheet.create({
  bubble: { gap: 16, padding: 16, borderWidth: StyleSheet.hairlineWidth, borderRadius: corners.card },
  header: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 4 },
  // A square on its tip; the bubble hides its upper half.
  arrow: {
    position: "absolute",
    width: ARROW,
    height: ARROW,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  down: { bottom: -ARROW / 2, left: 100, transform: [{ rotate: "45deg" }] },
  right: { right: -ARROW / 2, top: "50%", transform: [{ rotate: "-45deg" }] },
});
