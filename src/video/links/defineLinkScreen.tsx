/*
 * Makes link screens with a top bar of their own, from a name, a title and a testID. The view
 * draws a text field, a hint and a button, and takes its colours from the theme store on each
 * render. The field writes into the screen's delegate, which the button then asks to open the
 * video.
 */
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { ScreenName } from "@/core/enums/ScreenName";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultButton } from "@/ui-framework/controls/DefaultButton";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { DefaultTextInput } from "@/ui-framework/controls/DefaultTextInput";
import { roundedCornerButtonStyles } from "@/ui-framework/controls/RoundedCornerButtonStyles";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { createBackButton } from "@/ui-framework/topBar/createBackButton";
import { createVideoListStyles } from "../views/createVideoListStyles";
import { LinkScreenDelegate } from "./LinkScreenDelegate";

/**
 * The union keeps the factory to the three link screens, and the generic Name below carries the
 * exact one through to defineScreen.
 */
type LinkScreenName =
  | ScreenName.VIDEO_SUGGEST_SCREEN
  | ScreenName.VIDEO_RECENTLY_SETTING_SCREEN
  | ScreenName.VIDEO_OFFLINE_SCREEN;

interface Definition<Name> {
  /**
   * Also handed to createVideoListStyles, so the name takes part in choosing the styles as well as
   * in identifying the screen.
   */
  name: Name;
  title: string;
  testID: string;
}

/**
 * Read once when the module loads, so these two colours stay the same for the button, while those
 * of the palette follow the theme.
 */
const { primaryColor, white } = config.styles;

/** Makes a screen that opens a video of the host by its link. */
export const defineLinkScreen = <Name extends LinkScreenName>({ name, title, testID }: Definition<Name>) =>
  defineScreen({
    name,
    styles: createVideoListStyles(name),
    delegate: ({ navigatorDelegate }) => new LinkScreenDelegate(navigatorDelegate),
    // The back button gets a closure, so the screen is dismissed when it is pressed and not while
    // the bar is being built.
    topBar: ({ navigatorDelegate }) =>
      new ObservableTitleTopBar(
        title,
        createBackButton(() => navigatorDelegate.dismissScreen()),
      ),
    // Theme and layout are read in here, not outside, so that each render works with their current
    // values.
    view: ({ themeStore, observableScreen, screenDelegate }) => {
      const { theme } = themeStore;
      const { screenLayout } = observableScreen;
      // Worked out from the theme by a plain function instead of a hook, so this line does not
      // depend on the order of hooks.
      const { page, text, secondaryText, hairline } = getPalette(theme);
      return (
        <Screen testID={testID} observableScreen={observableScreen} style={{ backgroundColor: page }}>
          <View style={[styles.form, { paddingHorizontal: getPageMargin(screenLayout.width) }]}>
            <DefaultTextInput
              testID="VOCABULARY_TEXT_PHONETIC"
              aria-label="Link"
              autoCapitalize="none"
              autoCorrect={false}
              defaultValue={screenDelegate.getValue()}
              style={[styles.line, { color: text, borderBottomColor: hairline }]}
              onChangeText={screenDelegate.onChangeText}
            />
            <DefaultText style={[styles.line, { color: secondaryText, borderBottomColor: hairline }]}>
              Copy link youtube video sau đó dán vào đây rồi ấn nút bên dưới
            </DefaultText>
            <DefaultButton
              testID="SUBMIT_BTN"
              text="Go to video detail"
              styles={roundedCornerButtonStyles.getSolidBackgroundStyles(
                ButtonSize.LARGE,
                4,
                primaryColor,
                white,
                theme,
                screenLayout,
              )}
              onPress={screenDelegate.goToVideoDetail}
            />
          </View>
        </Screen>
      );
    },
  });

/**
 * The field and the hint share the line style, which gives both the same least height and the same
 * thin rule below. hairlineWidth is the thinnest line the device can draw, so it differs between
 * pixel densities.
 */
const styles = StyleSheet.create({
  form: { gap: 16, paddingTop: 16 },
  line: { minHeight: 46, paddingVertical: 10, borderBottomWidth: StyleSheet.hairlineWidth },
});
