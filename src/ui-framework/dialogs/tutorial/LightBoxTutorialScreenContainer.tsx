/*
 * Draws a hint, an arrow and a working add button over the window, as one group placed at `top`
 * and `left`. The frame calls its child function with theme and screen layout, from which the
 * styles are compiled. A press on the button dismisses the light box and then calls `onClickAdd`,
 * both taken from the props that the screen was opened with.
 */
import Feather from "@expo/vector-icons/Feather";
import { View } from "react-native";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "../../containers/defineScreen";
import { DefaultText } from "../../controls/DefaultText";
import { Touchable } from "../../controls/Touchable";
import { ObservableScreen } from "../../models/ObservableScreen";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { dialogStrings } from "../dialogStrings";
import { LightBoxFrame } from "../frame/LightBoxFrame";
import { type LightBoxViewProps, toLightBoxViewProps } from "../frame/LightBoxViewProps";
import { onDialogBack } from "../frame/onDialogBack";

interface TutorialProps {
  onClickAdd(): void;
  /** Where in the window it is drawn: beside the button that it explains. */
  top: number;
  left: number;
}

/**
 * Merges this screen's props into the shared `ScreenParams` interface, so that they are
 * type-checked under its name. It has no effect at run time.
 */
declare module "../../containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_TUTORIAL_SCREEN]: TutorialProps;
  }
}

/** Points at the button that adds all words of a list, and is that button. */
function LightBoxTutorialScreen({ onClickAdd, top, left, ...props }: LightBoxViewProps & TutorialProps) {
  return (
    <LightBoxFrame {...props} innerStyle={{ width: "100%", height: "100%" }}>
      {(theme, screenLayout) => {
        const styles = lightBoxTutorialScreenResponsiveStyles.compile(screenLayout, theme);
        // The position is that of the whole group, whose first column is the text. With `left` 20,
        // a scale of 1 and a text column at its full 240, the button's border starts at 20 + 240 +
        // 8 = 268.
        return (
          <View style={[styles.container, { top, left }]}>
            <View style={styles.left_container}>
              <DefaultText style={styles.tutorial_text}>{dialogStrings.tapToAdd}</DefaultText>
              <Feather name="corner-right-up" size={28} style={styles.arrow_icon} />
            </View>
            <View style={styles.wrap_add_btn}>
              <Touchable
                testID="TUTORIAL_ADD_BTN"
                style={styles.button_add}
                onPress={() => {
                  // The dismissal is asked for first, and `onClickAdd` follows in the same press
                  // without waiting for it to end.
                  props.navigatorDelegate.dismissLightBox();
                  onClickAdd();
                }}
              >
                <DefaultText style={styles.button_add_text}>{strings.add}</DefaultText>
              </Touchable>
            </View>
          </View>
        );
      }}
    </LightBoxFrame>
  );
}

/**
 * Read once when the module loads, so these colours stay the same in every theme.
 */
const { white, secondaryLilac, warningSmooth, light } = config.styles;

/**
 * The text column's `maxWidth` is not scaled, though its margins and font are: larger text wraps
 * into more lines and does not widen the column.
 */
const lightBoxTutorialScreenResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => ({
    container: { position: "absolute", flexDirection: "row" },
    left_container: { maxWidth: 240, marginTop: scale(10), marginRight: scale(8) },
    tutorial_text: { fontSize: scale(18), lineHeight: scale(24), fontWeight: "600", color: white },
    wrap_add_btn: {
      alignSelf: "flex-start",
      borderRadius: 3,
      borderWidth: 1,
      borderColor: light.primaryBackgroundColor,
      padding: scale(3),
    },
    button_add: {
      flexDirection: "row",
      alignItems: "center",
      borderRadius: 3,
      padding: scale(8),
      backgroundColor: secondaryLilac,
    },
    button_add_text: { fontSize: scale(14), lineHeight: scale(16), fontWeight: "600", color: white },
    arrow_icon: {
      alignSelf: "flex-end",
      marginLeft: scale(50),
      marginBottom: scale(15),
      color: warningSmooth,
    },
  }),
});

export const LightBoxTutorialScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_TUTORIAL_SCREEN,
  model: ({ componentId }) => new ObservableScreen(componentId, ScreenName.LIGHT_BOX_DIALOG_SCREEN),
  onBack: onDialogBack,
  // Spread last, the passed props win over view props of the same name.
  view: (screen) => <LightBoxTutorialScreen {...toLightBoxViewProps(screen)} {...screen.passedProps} />,
});
