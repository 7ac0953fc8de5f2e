/*
 * Shows a light box that helps the learner find a keyboard for Chinese characters. It opens with a
 * short help text, and a button swaps that for the detailed steps. The back handler, the box's own
 * close control and the button at the bottom all go through one function, so the caller's callback
 * is passed on whichever way the box is left.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { LightBoxContainerWithTitle } from "../../boxes/LightBoxContainerWithTitle";
import { gameSettingStrings } from "../gameSettingStrings";

/**
 * Merges this screen's parameters into the shared interface, which lets the compiler check what is
 * passed to the screen by its name. It exists for types only and adds nothing at run time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_CHARACTER_KEYBOARD_SCREEN]: { onBack?(): void };
  }
}

interface Open {
  navigatorDelegate: NavigatorDelegate;
  passedProps: { onBack?(): void };
}

/**
 * The callback is handed to the navigator and not called here; it is undefined if the opener gave
 * none.
 */
const leave = ({ navigatorDelegate, passedProps }: Open): void =>
  navigatorDelegate.dismissLightBox(passedProps.onBack);

/** How to come by a keyboard that writes Chinese characters. */
export const ZuvazKeyboardLightBoxScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_CHARACTER_KEYBOARD_SCREEN,
  onBack: (screen) => {
    leave(screen);
    return true;
  },
  view: (screen) => {
    // Wrapped without parameters, so whatever a control passes to its handler does not reach
    // leave.
    const close = () => leave(screen);
    return (
      <LightBoxContainerWithTitle
        {...screen}
        testID="CHARACTER_KEYBOARD"
        title={gameSettingStrings.chineseKeyboard}
        onClose={close}
      >
        <Picture source={tovi.look} width={96} style={styles.picture} />
        <Steps />
        <Button testID="CLOSE_BTN" text={strings.OKAY} onPress={close} />
      </LightBoxContainerWithTitle>
    );
  },
});

/**
 * Goes from the short help to the steps and not back: the button disappears once pressed, and the
 * short text returns only when the component is mounted anew. The help is centred, while the steps
 * keep the default alignment.
 */
function Steps() {
  const [isOpen, setIsOpen] = useState(false);
  const { text } = usePalette();
  return (
    <>
      <DefaultText style={[isOpen ? undefined : styles.centred, { color: text }]}>
        {isOpen ? gameSettingStrings.keyboardSteps : gameSettingStrings.keyboardHelp}
      </DefaultText>
      {isOpen ? null : (
        <Button testID="SEE_MORE_BTN" kind="text" text={strings.SeeMore} onPress={() => setIsOpen(true)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: "center" }, centred: { textAlign: "center" } });
