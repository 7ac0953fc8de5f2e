import { ScreenName } from "./ScreenName";

// A screen's registered name is its member name, so this record answers in both directions.
export const ScreenNameGame = {
  FILL_IN_THE_BLANK_SCREEN: ScreenName.FILL_IN_THE_BLANK_SCREEN,
  SPACED_REPETITION_SCREEN: ScreenName.SPACED_REPETITION_SCREEN,
  [ScreenName.WORD_CONSTRUCTOR_SCREEN]: ScreenName.WORD_CONSTRUCTOR_SCREEN,
  SPEAK_SCREEN: ScreenName.SPEAK_SCREEN,
  MULTI_SCREEN: ScreenName.MULTI_SCREEN,
  MATCH_SCREEN: ScreenName.MATCH_SCREEN,
  REARRANGE_GAME: ScreenName.REARRANGE_GAME,
} as const;

export type ScreenNameGame = (typeof ScreenNameGame)[keyof typeof ScreenNameGame];
