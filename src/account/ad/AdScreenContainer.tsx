/*
 * Keeps a waiting screen behind a full-screen ad and closes it when the ad is done. Mounting wires
 * the delegate to the closing events, starts the timer that makes the screen closable, and then
 * asks for an ad if an action was passed. The view and the back handler read the same observable
 * flag: loading lines show until the timer fires, and a close button after that. Unmounting stops
 * the timer, clears the ad and then tells whoever opened the screen.
 */
import { StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { AdScreenDelegate } from "./AdScreenDelegate";
import { ObservableAdScreen } from "./ObservableAdScreen";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.AD_SCREEN]: {
      /** What the learner did to meet an ad. Without it, none is asked for. */
      actionPro?: unknown;
      onClose?(): void;
    };
  }
}

/** Stands behind a full-screen ad, and leaves with it. */
export const AdScreenContainer = defineScreen({
  name: ScreenName.AD_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.AD_SCREEN, { base: { popGesture: false } }),
  model: ({ componentId }) => new ObservableAdScreen(componentId),
  delegate: ({ eventBus, observableScreen, navigatorDelegate }) =>
    new AdScreenDelegate(eventBus, observableScreen, navigatorDelegate),
  // The subscription comes before the request, so an ad that closes at once, or a consent change,
  // still finds a listener.
  onMount: ({ passedProps, screenDelegate }) => {
    screenDelegate.autoPopOnAdClosedOrConsentStatusChanged();
    screenDelegate.closableAfterMs(config.ad.showAdTimeout);
    // Without an action the screen asks for nothing; it then leaves on an event from elsewhere or
    // through the close button.
    if (passedProps.actionPro) screenDelegate.showAdOrGoogleConsentForm(passedProps.actionPro);
  },
  // Runs whichever way the screen went away, so the opener's callback does not depend on an ad
  // having been shown. The timer is stopped first and cannot change a screen that is gone.
  onUnmount: ({ passedProps, screenDelegate }) => {
    screenDelegate.clearAd();
    passedProps.onClose?.();
  },
  // True while the loading lines show, and false once the close button does.
  onBack: ({ observableScreen }) => !observableScreen.closable,
  view: ({ themeStore, observableScreen, screenDelegate }) => (
    <Screen observableScreen={observableScreen} style={styles.screen}>
      {observableScreen.closable ? (
        <Button
          testID="CLOSE_AD_BTN"
          theme={themeStore.theme}
          kind="quiet"
          size={ButtonSize.LARGE}
          text={strings.Close}
          onPress={screenDelegate.back}
        />
      ) : (
        <>
          <LoadingLines size={64} />
          <DefaultText kind="label" style={{ color: getPalette(themeStore.theme).secondaryText }}>
            {strings.LOADING_AD}
          </DefaultText>
        </>
      )}
    </Screen>
  ),
});

const styles = StyleSheet.create({
  screen: { alignItems: "center", justifyContent: "center", gap: 16, padding: 16 },
});
