/*
 * Reads progress and coins from the screen, and can also add points without touching it. For that
 * it signs in as the sample account over HTTP, asks for the current day and total, and posts a new
 * record.
 */
import { sampleAccount } from "../../local-server/sampleAccount";
import { AppPage } from "./AppPage";

/** The learner's progress, and the coins that come with it. */
export class TrackingPage extends AppPage {
  /** Coins for the daily goal, a new level or a complete profile. */
  readonly gift = this.page.getByTestId("GIFT_DIALOG");
  readonly coinGuide = this.page.getByTestId("LEARN_COIN");
  readonly streakPage = this.page.getByTestId("DAILY_STREAK_COMPLETE");
  /**
   * Playwright refuses to act on a locator that matches several elements, so hidden balances are
   * left out.
   */
  readonly balance = this.page.getByTestId("COIN_BALANCE").filter({ visible: true });
  readonly checkInButton = this.page.getByTestId("CHECK_IN_NOW_BTN");

  async open() {
    await this.press("TRACKING_BTN");
  }

  /** What the sample learner has earned earlier today. */
  async learnOnAnotherPhone(point: number) {
    const { request } = this.page;
    const { email, password } = sampleAccount;
    const query = `mutation ($email: String, $password: String) {
      signIn(provider: "jwt", email: $email, password: $password) { jwt }
    }`;
    const answer = await request.post("/sso/graphql", { data: { query, variables: { email, password } } });
    const headers = { authorization: `Bearer ${(await answer.json()).data.signIn.jwt}` };
    const { day, totalPoint } = await (await request.get("/learning/learning-info", { headers })).json();
    // The total has to include the new points: 40 so far and 10 new ones give point 10 and
    // totalPoint 50.
    const record = { dayNum: day, point, totalPoint: totalPoint + point, numLessions: 1 };
    // An answer with an error status would otherwise count as success.
    await request.post("/learning/update-learning", { headers, data: { record }, failOnStatusCode: true });
  }

  async takeGift() {
    await this.gift.getByTestId("CLAIM_BTN").click();
  }

  async openCheckIn() {
    await this.page.getByTestId("PERFORMANCE_SCREEN").waitFor();
    await this.press("CHECK_IN_BTN");
  }
}
