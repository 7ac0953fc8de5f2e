/*
 * Defines the screen that lies behind a full-screen ad. Mounting it starts listening for the end
 * of the ad, sets the time after which it may be closed by hand, and then asks for the ad or the
 * consent form. The closable flag of the model switches the view from loading lines to a Close
 * button, and unmounting reports to the opener whether an ad was shown.
 */
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { AdScreenDelegate, ObservableAdScreen } from "./AdScreenDelegate";

/**
 * Adds the parameters of this screen to the shared interface, which types the passedProps below.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.AD_SCREEN]: {
      /** What the learner did to meet an ad. Without it, none is asked for. */
      actionPro?: unknown;
      /**
       * Called when the screen unmounts, whichever way it was left, with false if no ad was shown.
       */
      onClose?(wasShown: boolean): void;
    };
  }
}

/** Stands behind a full-screen ad, and leaves with it. */
export const AdScreenContainer = defineScreen({
  name: ScreenName.AD_SCREEN,
  topBar: () => new ObservableTitleTopBar(),
  model: () => new ObservableAdScreen(),
  delegate: (screen) => new AdScreenDelegate(screen),
  onMount: ({ passedProps, screenDelegate }) => {
    // Comes before the request for the ad, so that an answer which arrives at once is not missed.
    screenDelegate.autoPopOnAdClosedOrConsentStatusChanged();
    // The way out if no answer comes: without it the learner could be held at the loading lines.
    screenDelegate.closableAfterMs(config.ad.showAdTimeout);
    if (passedProps.actionPro) screenDelegate.showAdOrGoogleConsentForm(passedProps.actionPro);
  },
  onUnmount: ({ passedProps, screenDelegate }) => {
    screenDelegate.clearAd();
    passedProps.onClose?.(screenDelegate.wasShown);
  },
  // True exactly as long as the loading lines stand in place of the Close button, so back and
  // button follow the same flag.
  onBack: ({ observableScreen }) => !observableScreen.closable,
  view: ({ observableScreen, screenDelegate }) => {
    const { page, secondaryText } = usePalette();
    return (
      <Screen testID="AD_SCREEN" observableScreen={observableScreen} style={{ backgroundColor: page }}>
        {observableScreen.closable ? (
          <Button
            testID="CLOSE_AD_BTN"
            kind="quiet"
            size={ButtonSize.LARGE}
            text={strings.Close}
            style={styles.button_container}
            onPress={screenDelegate.back}
          />
        ) : (
          <View style={styles.loading}>
            <LoadingLines size={64} />
            <DefaultText kind="label" style={{ color: secondaryText }}>
              {strings.LOADING_AD}
            </DefaultText>
          </View>
        )}
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 16 },
  button_container: { flex: 1, justifyContent: "flex-end", padding: 16 },
});
