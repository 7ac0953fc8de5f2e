import { AppPage } from "./AppPage";

/** What may follow a lesson: the question for consent, an ad, and the gift for it. */
export class AdPage extends AppPage {
  readonly consentForm = this.page.getByTestId("AD_CONSENT_FORM");
  readonly ad = this.page.getByTestId("INTERSTITIAL_AD");
  readonly gift = this.page.getByTestId("GIFT_DIALOG");

  /** Before the app is opened. */
  async makeDueAfterEveryLesson() {
    await this.page.route("**/get-remote-config", async (route) => {
      const json = await (await route.fetch()).json();
      json.remoteConfig.ad.termsBetweenAds = 1;
      await route.fulfill({ json });
    });
  }
}
