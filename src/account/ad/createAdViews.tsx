import { ConsentStatus } from "@/core/enums/ConsentStatus";
import { ScreenName } from "@/core/enums/ScreenName";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { display } from "@/platform/display";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { createAppDelegates } from "../session/createAppDelegates";
import type { AdViews } from "./AdViews";
import { adStrings } from "./adStrings";
import { ConsentQuestion } from "./ConsentQuestion";

export function createAdViews(): AdViews {
  const { rootStore, observableLightBox } = ServiceRegistry.services;
  const { navigatorDelegate, dialogDelegate } = createAppDelegates(rootStore, observableLightBox);
  return {
    showAd: (ad) =>
      new Promise((onClose) =>
        navigatorDelegate.showModal(ScreenName.INTERSTITIAL_AD_SCREEN, { ad, onClose }),
      ),

    showConsentForm: (privacyPolicyUrl) =>
      new Promise((resolve) => {
        let chosen = ConsentStatus.UNKNOWN;
        // Both answers look the same: neither is suggested.
        const offer = (testID: string, text: string, status: ConsentStatus) => ({
          testID,
          text,
          type: "border" as const,
          onPress: () => {
            chosen = status;
            dialogDelegate.dismiss();
          },
        });
        dialogDelegate.dismiss(() =>
          dialogDelegate.showInput({
            testID: "AD_CONSENT_FORM",
            title: adStrings.consentTitle,
            mainElem: <ConsentQuestion privacyPolicyUrl={privacyPolicyUrl} />,
            boxContainer: { flexShrink: 1, marginTop: 8 },
            closeOnTouchOutside: true,
            buttonList: [
              offer("NON_PERSONALIZED_ADS_BTN", adStrings.notPersonalized, ConsentStatus.NON_PERSONALIZED),
              offer("PERSONALIZED_ADS_BTN", adStrings.personalized, ConsentStatus.PERSONALIZED),
            ],
            verticalBtn: !isLowScreen(display.getSize().window),
            onClose: () => resolve(chosen),
          }),
        );
      }),
  };
}
