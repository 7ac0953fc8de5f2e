/**
 * Activities around coins; the value of DAILY_LOGIN_GIFT is "daily_open_app", unlike its name.
 */
export enum CoinActivity {
  DAILY_LOGIN_GIFT = "daily_open_app",
  LEVEL_UP = "level_up",
  FILL_UP_PROFILE = "fill_up_profile",
  RATE_APP = "rate_app",
  FIRST_SIGN_IN = "first_sign_in",
  VIEW_ADS = "view_ads",
  GET_STREAK = "get_streak",
}
