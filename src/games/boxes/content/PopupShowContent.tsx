/*
 * Shows a text under the answer title, with one large button to close it. The button and a touch
 * beside the card share one function, so both dismiss the box and then tell the opener through
 * quit.
 */
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";

interface ShowContentParams {
  text: string;
  quit(): void;
}

/**
 * Merges into the shared ScreenParams interface, which ties this screen name to the type of its
 * params.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SHOW_POPUP_CONTENT]: ShowContentParams;
  }
}

/** A text to read in the middle of a game. */
export const PopupShowContentContainer = defineLightBox({
  name: ScreenName.SHOW_POPUP_CONTENT,
  view: (screen) => {
    const { text } = usePalette();
    const { navigatorDelegate, passedProps } = screen;
    // Dismisses before quit runs, so whatever quit does to the navigation comes after this box's
    // own dismissal.
    const close = () => {
      navigatorDelegate.dismissLightBox();
      passedProps.quit();
    };
    return (
      <LightBoxContainerWithTitle
        {...screen}
        testID="POPUP_SHOW_CONTENT_CONTAINER"
        screenID="POPUP_SHOW_CONTENT_SCREEN"
        title={strings.Answer}
        onClose={close}
      >
        <DefaultText style={{ color: text }}>{passedProps.text}</DefaultText>
        <Button testID="QUIT_BTN" size={ButtonSize.LARGE} text={strings.Close} onPress={close} />
      </LightBoxContainerWithTitle>
    );
  },
});
