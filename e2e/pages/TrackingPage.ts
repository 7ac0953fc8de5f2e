import { AppPage } from "./AppPage";

/** The learner's progress, and the coins that come with it. */
export class TrackingPage extends AppPage {
  /** Coins for a new level or a complete profile. */
  readonly gift = this.page.getByTestId("GIFT_DIALOG");
  readonly balance = this.page.getByTestId("COIN_BALANCE").filter({ visible: true });
  readonly checkInButton = this.page.getByTestId("CHECK_IN_NOW_BTN");

  async open() {
    await this.press("TRACKING_BTN");
  }

  async takeGift() {
    await this.gift.getByTestId("CLAIM_BTN").click();
  }

  async openCheckIn() {
    await this.page.getByTestId("PERFORMANCE_SCREEN").waitFor();
    await this.press("CHECK_IN_BTN");
  }
}
