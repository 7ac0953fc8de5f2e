/*
 * Draws the light box that tells of a new version and offers to show what it brings. One button
 * closes the box and opens the page of news, the other just closes it. Only the first way records
 * the version as read, since that happens inside openWhatsNewPage.
 */
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { BoxFrame } from "@/ui-framework/dialogs/frame/BoxFrame";
import { BoxTitle } from "@/ui-framework/dialogs/frame/LightBoxCard";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { openWhatsNewPage } from "./openWhatsNewPage";
import { whatsNewStrings } from "./whatsNewStrings";

export const WhatsNewScreenContainer = defineLightBox({
  name: ScreenName.WHATS_NEW_SCREEN,
  view: (screen) => {
    const { navigatorDelegate } = screen;
    const { secondaryText } = usePalette();
    // Shared by both buttons. On its own it stores nothing, so after "not now" readNews still has
    // the news as it was.
    const close = () => navigatorDelegate.dismissLightBox();
    return (
      <BoxFrame {...screen} testID="WHATS_NEW_SCREEN" label={whatsNewStrings.headline} style={styles.box}>
        <Picture source={tovi.joy} width={112} />
        <BoxTitle>{whatsNewStrings.headline}</BoxTitle>
        <DefaultText style={[styles.centred, { color: secondaryText }]}>{whatsNewStrings.text}</DefaultText>
        <Button
          testID="DONE_BTN"
          size={ButtonSize.LARGE}
          text={whatsNewStrings.show}
          style={styles.button}
          onPress={() => {
            // The box is dismissed before the modal is asked for, so it does not stay behind the
            // page.
            close();
            openWhatsNewPage(navigatorDelegate);
          }}
        />
        <Button testID="BACK_BTN" kind="text" text={strings.notNow} onPress={close} />
      </BoxFrame>
    );
  },
});

/**
 * The box centres its children; the button's alignSelf overrides that and gives it the full width.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center", gap: 12, padding: 24 },
  centred: { textAlign: "center" },
  button: { alignSelf: "stretch", marginTop: 12 },
});
