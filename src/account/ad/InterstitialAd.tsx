/*
 * Shows a single ad as a modal screen: a bar with the "Ad" mark and a close button, and below it
 * the picture and texts in a scrolling area. The ad and a callback arrive as screen parameters.
 * The button just dismisses the screen; the callback runs from the unmount, so whoever waits for
 * the ad is told however the screen closes. Low screens put picture and texts side by side instead
 * of one above the other.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { columnWidths, corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { AdContent } from "./AdService";
import { adStrings } from "./adStrings";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /**
     * The callback is required: the promise returned by showAd settles through it, and would stay
     * pending without it.
     */
    [ScreenName.INTERSTITIAL_AD_SCREEN]: { ad: AdContent; onClose(): void };
  }
}

/** One ad over the whole screen. It says that it is one, and can be closed from the first moment. */
export const InterstitialAdContainer = defineScreen({
  name: ScreenName.INTERSTITIAL_AD_SCREEN,
  // Tied to the unmount and not to the button, so leaving by a system gesture or the back key also
  // ends the wait.
  onUnmount: ({ passedProps }) => passedProps.onClose(),
  view: ({ observableScreen, navigatorDelegate, passedProps: { ad } }) => {
    // A hook, so it has to stay ahead of any condition or early return in this view.
    const { page, quiet, text, secondaryText } = usePalette();
    // When this is false, the style arrays below contain false, which React Native skips. When it
    // is true, the low styles come later in the array and override the normal ones.
    const isLow = isLowScreen(observableScreen.screenLayout);
    return (
      <Screen testID="INTERSTITIAL_AD" observableScreen={observableScreen} style={{ backgroundColor: page }}>
        <View style={styles.top}>
          <DefaultText
            kind="label"
            style={[styles.mark, { color: secondaryText, borderColor: secondaryText }]}
          >
            {adStrings.ad}
          </DefaultText>
          <Button
            testID="CLOSE_INTERSTITIAL_AD_BTN"
            kind="quiet"
            size={ButtonSize.LARGE}
            icon="x"
            text={strings.Close}
            onPress={() => navigatorDelegate.dismissScreen()}
          />
        </View>
        <ScrollView contentContainerStyle={[styles.ad, isLow && styles.lowAd]}>
          <Picture
            source={{ uri: ad.image }}
            fit="cover"
            style={[styles.picture, isLow && styles.lowPicture, { backgroundColor: quiet }]}
          />
          <View style={[styles.texts, isLow && styles.lowTexts]}>
            <DefaultText role="heading" kind="display" style={{ color: text }}>
              {ad.title}
            </DefaultText>
            <DefaultText kind="body" style={{ color: secondaryText }}>
              {ad.text}
            </DefaultText>
          </View>
        </ScrollView>
      </Screen>
    );
  },
});

/**
 * On a window 360 wide, the padding leaves 328 for the picture, and the 4:3 ratio makes it 246
 * high, unless the maximum width cuts in. In the low row, 40% and 45% leave 15% for the gap of 24:
 * of 768 usable points the two take about 653, and 677 with the gap. Raising either share can make
 * the row overflow on narrow windows.
 */
const styles = StyleSheet.create({
  top: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", padding: 16 },
  mark: { borderWidth: 1, borderRadius: corners.cover, paddingHorizontal: 8, paddingVertical: 2 },
  ad: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 24,
    padding: 16,
    paddingBottom: 64,
  },
  lowAd: { flexDirection: "row", paddingTop: 0, paddingBottom: 16 },
  picture: { width: "100%", maxWidth: columnWidths.reading, aspectRatio: 4 / 3, borderRadius: corners.card },
  lowPicture: { width: "40%" },
  texts: { width: "100%", maxWidth: columnWidths.reading, gap: 8 },
  lowTexts: { width: "45%" },
});
