import { coinStrings } from "../coins/coinStrings";

/** What coins were given or taken for, by the server's names. One it learnt later stands as it came. */
export function getActivityName(activity: string): string {
  const names: Record<string, string | undefined> = {
    check_in: coinStrings.check_in,
    buy_freeze: coinStrings.buy_freeze,
    get_streak: coinStrings.get_streak,
    level_up: coinStrings.level_up,
    fill_up_profile: coinStrings.fill_up_profile,
    rate_app: coinStrings.rate_app,
    view_ads: coinStrings.view_ads,
    daily_open_app: coinStrings.daily_open_app,
    first_sign_in: coinStrings.first_sign_in,
  };
  return names[activity] ?? activity;
}
