/*
 * Lays a light box over the window with a hint, an arrow and a copy of the add button drawn at the
 * position passed in `top` and `left`. Pressing the copy dismisses the box and hands `onClickAdd`
 * to the dismissal; the hint's own button dismisses without it. The position holds for one window
 * width only, so a change of width dismisses the box too. `BUTTON` and `RING` tie the placement to
 * the styles and have to change together with them.
 */
import Feather from "@expo/vector-icons/Feather";
import { useEffect } from "react";
import { Dimensions, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { corners, elevation } from "@/core/theme/measures";
import { defineLightBox } from "../../containers/defineScreen";
import { Button, ButtonCorner } from "../../controls/Button";
import { DefaultText } from "../../controls/DefaultText";
import { Touchable } from "../../controls/Touchable";
import { ObservableScreen } from "../../models/ObservableScreen";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { paint } from "../../styles/paint";
import { usePalette, useTheme } from "../../styles/ThemeContext";
import { dialogStrings } from "../dialogStrings";
import { LightBoxFrame } from "../frame/LightBoxFrame";
import type { LightBoxViewProps } from "../frame/LightBoxViewProps";
import { onDialogBack } from "../frame/onDialogBack";

interface TutorialProps {
  onClickAdd(): void;
  /** Where in the window the button stands that it explains. */
  top: number;
  left: number;
}

declare module "../../containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_TUTORIAL_SCREEN]: TutorialProps;
  }
}

/** Points at the button that adds a word, and is that button. */
function LightBoxTutorialScreen({ onClickAdd, top, left, ...props }: LightBoxViewProps & TutorialProps) {
  // `onClickAdd`, `top` and `left` are taken out first, so the rest that is spread into the frame
  // does not contain them.
  const { navigatorDelegate } = props;
  const theme = useTheme();
  const { surface, text } = usePalette();
  // In a window of another width the button stands elsewhere.
  useEffect(() => {
    // The width at the time the effect runs is what later changes are measured against. Going from
    // 390 to 844 dismisses the box, while a change of height alone leaves it open.
    const { width } = Dimensions.get("window");
    const subscription = Dimensions.addEventListener("change", () => {
      if (Dimensions.get("window").width !== width) navigatorDelegate.dismissLightBox();
    });
    // Without this the listener would outlive the box and could call for a dismissal after it is
    // gone.
    return () => subscription.remove();
  }, [navigatorDelegate]);
  const { screenLayout } = props.observableScreen;
  const styles = lightBoxTutorialScreenResponsiveStyles.compile(screenLayout, theme);
  // `top` and `left` count from the window's corner, so the inner box fills the frame and names no
  // safe edges. The container runs from the left edge to just past the button and aligns its
  // content to the end. With `left` 300 and `top` 50 it is 300 + 44 + 4 = 348 wide and starts at
  // 46; inside the ring of 4 the button lands at 300 and 50 again.
  return (
    <LightBoxFrame {...props} safeEdges={[]} innerStyle={{ width: "100%", height: "100%" }}>
      <View
        role="dialog"
        aria-modal
        aria-label={dialogStrings.tapToAdd}
        pointerEvents="box-none"
        style={[styles.container, { top: top - RING, width: left + BUTTON + RING }]}
      >
        <View style={[styles.left_container, { backgroundColor: surface }]}>
          <DefaultText style={[styles.tutorial_text, { color: text }]}>{dialogStrings.tapToAdd}</DefaultText>
          <ButtonCorner value={corners.cover}>
            <Button
              testID="TUTORIAL_CLOSE_BTN"
              kind="tinted"
              text={strings.gotIt}
              onPress={() => navigatorDelegate.dismissLightBox()}
            />
          </ButtonCorner>
        </View>
        <Feather aria-hidden name="arrow-right" size={24} style={styles.arrow_icon} />
        <View style={styles.wrap_add_btn}>
          <Touchable
            testID="TUTORIAL_ADD_BTN"
            aria-label={strings.add}
            style={[styles.button_add, { backgroundColor: paint.accent }]}
            onPress={() => navigatorDelegate.dismissLightBox(onClickAdd)}
          >
            <Feather name="plus" size={22} color={paint.white} />
          </Touchable>
        </View>
      </View>
    </LightBoxFrame>
  );
}

const BUTTON = 44;
/**
 * Border and padding of the wrapper must add up to this: 2 + (4 - 2) = 4. Button and ring are thus
 * 52 high, and the arrow, 24 high with a top margin of 14, has its middle at 26 too.
 */
const RING = 4;

const lightBoxTutorialScreenResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => ({
    container: {
      position: "absolute",
      left: 0,
      flexDirection: "row",
      alignItems: "flex-start",
      justifyContent: "flex-end",
      paddingLeft: 16,
    },
    left_container: {
      flexShrink: 1,
      maxWidth: 280,
      gap: 12,
      // It reaches as far above the button as below, where a low window has no room.
      marginTop: -40,
      borderRadius: corners.dialog,
      padding: 16,
      ...elevation.floating,
    },
    tutorial_text: { fontSize: scale(18), lineHeight: scale(24), fontWeight: "600" },
    arrow_icon: { marginHorizontal: 4, marginTop: 14, color: paint.white },
    wrap_add_btn: { borderRadius: BUTTON, borderWidth: 2, borderColor: paint.white, padding: RING - 2 },
    button_add: {
      width: BUTTON,
      height: BUTTON,
      alignItems: "center",
      justifyContent: "center",
      borderRadius: BUTTON / 2,
    },
  }),
});

export const LightBoxTutorialScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_TUTORIAL_SCREEN,
  model: () => new ObservableScreen(),
  onBack: onDialogBack,
  // The passed props come last and bring `onClickAdd`, `top` and `left`, typed by the
  // `ScreenParams` entry above.
  view: (screen) => <LightBoxTutorialScreen {...screen} {...screen.passedProps} />,
});
