/** Shared by the screens that lead to the tabs. */
export enum SettingOnboardingScreenIds {
  SCREEN = "SETTING_ONBOARDING_SCREEN",
  TOP_BAR = "ADD_SET_TOP_BAR",
  SAVE_BTN = "SAVE_BTN",
}
