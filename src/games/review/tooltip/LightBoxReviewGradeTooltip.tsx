/*
 * Shows a speech bubble about grading in a light box of its own. The container picks the theme and
 * measures the window, and from the two sides it derives one flag, isBeside. That flag goes both
 * to the styles of the frame and to the bubble, so the place of the bubble and the direction of
 * its arrow change together. The bubble keeps no state: it takes its colours from the nearest
 * ThemeProvider, and its button calls back to the container, which dismisses the light box.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { columnWidths, corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import { onDialogBack } from "@/ui-framework/dialogs/frame/onDialogBack";
import { useShownRecord } from "@/ui-framework/dialogs/frame/useShownRecord";
import { ThemeProvider, usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";

/**
 * Declaration merging adds this screen's props to the shared interface under its name. It exists
 * for the type checker alone and does nothing at run time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** In place of the app's theme. */
    [ScreenName.LIGHT_BOX_REVIEW_GRADE_TOOLTIP]: { theme?: Theme };
  }
}

export const LightBoxReviewGradeTooltipContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_REVIEW_GRADE_TOOLTIP,
  onBack: onDialogBack,
  view: (screen) => {
    // Read above the provider, so this is the theme to fall back on when none is passed. The
    // palette is read in ReviewGradeTooltip, beneath the provider, and so follows a passed theme.
    // If usePalette were called here, it would still see the outer one.
    const theme = useTheme();
    // Whoever opened it may want to know when it closes.
    useShownRecord("dialog", screen);
    const { width, height } = useWindowDimensions();
    // A square window counts as upright: 800 by 400 gives true, 400 by 800 and 600 by 600 give
    // false. The hook renders again when the window changes, so turning the device moves the
    // bubble.
    const isBeside = width > height;
    return (
      <ThemeProvider theme={screen.passedProps.theme ?? theme}>
        <LightBoxFrame
          {...screen}
          containerStyle={isBeside ? styles.beside : styles.container}
          innerStyle={isBeside ? styles.half : styles.inner}
        >
          <ReviewGradeTooltip
            isBeside={isBeside}
            closeTooltip={() => screen.navigatorDelegate.dismissLightBox()}
          />
        </LightBoxFrame>
      </ThemeProvider>
    );
  },
});

interface Props {
  /** The buttons stand to its right, and not below it. */
  isBeside: boolean;
  closeTooltip(): void;
}

/** A speech bubble that explains the grade buttons. */
function ReviewGradeTooltip({ isBeside, closeTooltip }: Props) {
  const { surface, outline, text, secondaryText } = usePalette();
  // Bubble and arrow share these colours. With a different fill the arrow would look like a loose
  // square and not like a part of the bubble.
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
 * Half of the square hangs over the edge: the offset of -ARROW / 2 is -8, which puts its centre
 * about on the border. Turned by 45 degrees, its tip reaches some 11 points outward.
 */
const ARROW = 16;

/**
 * The arrow has borders only at its right and bottom, the two sides that meet in the tip. A turn
 * of 45 degrees points that corner down, and one of -45 degrees points it right, so the same two
 * borders serve both places.
 */
const styles = StyleSheet.create({
  // Above the grade buttons and their title.
  container: { justifyContent: "flex-end", paddingHorizontal: 16, paddingBottom: 180 },
  // Over the card: on a lying screen the buttons stand to its right.
  beside: { justifyContent: "center", paddingHorizontal: 16 },
  half: { width: "49%", alignSelf: "flex-start" },
  inner: { width: "100%", maxWidth: columnWidths.reading, alignSelf: "center" },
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
