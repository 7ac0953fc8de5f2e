/*
 * Connects the ad service to the app's own screens and dialogs. Showing an ad opens a modal
 * screen, and asking for consent opens a dialog; each is wrapped in a promise that settles when
 * its window closes. The delegates for both are made once per call of createAdViews and shared by
 * the two functions. The dialog's buttons record an answer, and its closing hands that answer
 * over.
 */
import { ScrollView, StyleSheet } from "react-native";
import { ConsentStatus } from "@/core/enums/ConsentStatus";
import { ScreenName } from "@/core/enums/ScreenName";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { display } from "@/platform/display";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { openLink } from "@/ui-framework/links/openLink";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createAppDelegates } from "../session/createAppDelegates";
import type { AdViews } from "./AdService";
import { adStrings } from "./adStrings";

export function createAdViews(): AdViews {
  // Read when the views are created, not when the module loads, so the services must be registered
  // by then.
  const { rootStore, observableLightBox } = ServiceRegistry.services;
  const { navigatorDelegate, dialogDelegate } = createAppDelegates(rootStore, observableLightBox);
  return {
    // The promise's own resolve function is the screen's onClose, so the promise settles when that
    // screen unmounts. It carries no value.
    showAd: (ad) =>
      new Promise((onClose) =>
        navigatorDelegate.showModal(ScreenName.INTERSTITIAL_AD_SCREEN, { ad, onClose }),
      ),

    showConsentForm: (privacyPolicyUrl) =>
      new Promise((resolve) => {
        // Stays UNKNOWN when the learner closes the form by touching outside it, so the promise
        // resolves in that case too.
        let chosen = ConsentStatus.UNKNOWN;
        // Both answers look the same: neither is suggested.
        const offer = (testID: string, text: string, status: ConsentStatus) => ({
          testID,
          text,
          type: "border" as const,
          // The answer has to be set before the dismissal, because onClose reads it. The button
          // does not resolve the promise itself, which leaves one way out for answers and for
          // closing without one.
          onPress: () => {
            chosen = status;
            dialogDelegate.dismiss();
          },
        });
        // The form is opened from the callback of a dismissal, so a dialog that is already open
        // makes way first.
        dialogDelegate.dismiss(() =>
          dialogDelegate.showInput({
            testID: "AD_CONSENT_FORM",
            title: adStrings.consentTitle,
            mainElem: <ConsentQuestion privacyPolicyUrl={privacyPolicyUrl} />,
            closeOnTouchOutside: true,
            buttonList: [
              offer("NON_PERSONALIZED_ADS_BTN", adStrings.notPersonalized, ConsentStatus.NON_PERSONALIZED),
              offer("PERSONALIZED_ADS_BTN", adStrings.personalized, ConsentStatus.PERSONALIZED),
            ],
            verticalBtn: !isLowScreen(display.getSize().window),
            // Example: pressing the personalised button sets chosen to PERSONALIZED and dismisses
            // the dialog, and the promise then resolves with PERSONALIZED.
            onClose: () => resolve(chosen),
          }),
        );
      }),
  };
}

/** The body of the consent form. */
function ConsentQuestion({ privacyPolicyUrl }: { privacyPolicyUrl: string }) {
  // Taken inside the component, so the dialog's text follows the theme it is rendered in.
  const { text } = usePalette();
  return (
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      <DefaultText style={[styles.question, { color: text }]}>{adStrings.consentQuestion}</DefaultText>
      <Button
        testID="PRIVACY_POLICY_BTN"
        kind="text"
        icon="external-link"
        text={strings.About_Privacy_Policy}
        onPress={() =>
          openLink(privacyPolicyUrl).catch((failure) => reportFailure(failure, "Privacy policy"))
        }
      />
    </ScrollView>
  );
}

/**
 * The small bottom padding keeps the link clear of the lower edge of the scrolling area.
 */
const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 4, paddingBottom: 4 },
  question: { fontSize: 14, lineHeight: 20, textAlign: "center" },
});
