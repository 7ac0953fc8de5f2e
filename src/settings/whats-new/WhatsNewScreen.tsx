import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { corners, elevation } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { openWhatsNewPage } from "./openWhatsNewPage";
import { whatsNewStrings } from "./whatsNewStrings";

export const WhatsNewScreenContainer = defineLightBox({
  name: ScreenName.WHATS_NEW_SCREEN,
  view: (screen) => {
    const { navigatorDelegate } = screen;
    const { surface, text, secondaryText } = usePalette();
    const close = () => navigatorDelegate.dismissLightBox();
    return (
      <LightBoxFrame {...screen} containerStyle={styles.frame}>
        <View
          testID="WHATS_NEW_SCREEN"
          role="dialog"
          aria-modal
          aria-label={whatsNewStrings.headline}
          style={[styles.card, { backgroundColor: surface }]}
        >
          <Picture source={tovi.joy} width={112} />
          <DefaultText role="heading" kind="title" style={[styles.centred, { color: text }]}>
            {whatsNewStrings.headline}
          </DefaultText>
          <DefaultText style={[styles.centred, { color: secondaryText }]}>{whatsNewStrings.text}</DefaultText>
          <Button
            testID="DONE_BTN"
            size={ButtonSize.LARGE}
            text={whatsNewStrings.show}
            style={styles.button}
            onPress={() => {
              close();
              openWhatsNewPage(navigatorDelegate);
            }}
          />
          <Button testID="BACK_BTN" kind="text" text={strings.notNow} onPress={close} />
        </View>
      </LightBoxFrame>
    );
  },
});

const styles = StyleSheet.create({
  frame: { alignItems: "center", justifyContent: "center", padding: 16 },
  card: {
    width: "100%",
    maxWidth: 360,
    alignItems: "center",
    gap: 12,
    padding: 24,
    borderRadius: corners.sheet,
    ...elevation.floating,
  },
  centred: { textAlign: "center" },
  button: { alignSelf: "stretch", marginTop: 12 },
});
