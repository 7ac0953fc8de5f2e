/*
 * Puts the explanation into a light box that can be left by the frame's close button or by the
 * button below the text.
 */
import { ScrollView, StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { BoxFrame } from "@/ui-framework/dialogs/frame/BoxFrame";
import { ClipboardExplainPopup } from "./ClipboardExplainPopup";

/** Explains the reader over the first text that is read on a device. */
export const LightBoxClipboardReaderExplainContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_READER_EXPLANATION_SCREEN,
  view: (screen) => {
    // Both ways out share this function, so they do the same: dismiss the light box.
    const close = () => screen.navigatorDelegate.dismissLightBox();
    return (
      <BoxFrame
        {...screen}
        testID="READER_EXPLANATION"
        margin={16}
        closeID="CLOSE_EXPLANATION_BTN"
        onClose={close}
        style={styles.box}
      >
        <ScrollView style={styles.explanation}>
          <ClipboardExplainPopup />
        </ScrollView>
        <Button testID="GOT_IT_BTN" size={ButtonSize.LARGE} text={strings.gotIt} onPress={close} />
      </BoxFrame>
    );
  },
});

/**
 * A React Native `ScrollView` grows by default. Without growth it is only as high as the
 * explanation, and as the button stands outside it, the button does not scroll away with the text.
 */
const styles = StyleSheet.create({ explanation: { flexGrow: 0 }, box: { gap: 24, padding: 24 } });
