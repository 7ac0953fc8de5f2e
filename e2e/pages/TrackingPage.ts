import type { Page } from "@playwright/test";

/** The learner's progress, and the coins that come with it. */
export class TrackingPage {
  /** Coins for a new level or a complete profile. */
  readonly gift;
  readonly balance;
  readonly checkInButton;

  constructor(private readonly page: Page) {
    this.gift = page.getByTestId("GIFT_DIALOG");
    this.balance = page.getByTestId("COIN_BALANCE").filter({ visible: true });
    this.checkInButton = page.getByTestId("CHECK_IN_NOW_BTN");
  }

  async open() {
    await this.page.getByTestId("TRACKING_BTN").click();
  }

  async takeGift() {
    await this.gift.getByTestId("CLAIM_BTN").click();
  }

  async openCheckIn() {
    await this.page.getByTestId("PERFORMANCE_SCREEN").waitFor();
    await this.page.getByTestId("CHECK_IN_BTN").filter({ visible: true }).click();
  }
}
