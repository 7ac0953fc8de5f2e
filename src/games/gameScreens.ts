import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** The hub, the games on the word book, and the light boxes that games share. */
export const gameScreens: ScreenContainerTable = {
  [ScreenName.LEARN_SCREEN]: async () => (await import("./learn/LearnScreenContainer")).LearnScreenContainer,
  [ScreenName.MULTI_SCREEN]: async () => (await import("./multi/MultiScreenContainer")).MultiScreenContainer,
  [ScreenName.PAUSE_GAME]: async () => (await import("./boxes/pause/PauseGameContainer")).PauseGameContainer,
  [ScreenName.GAME_OVER_SCREEN]: async () =>
    (await import("./boxes/game-over/GameOverScreenContainer")).GameOverScreenContainer,
  [ScreenName.SHOW_POPUP_CONTENT]: async () =>
    (await import("./boxes/content/PopupShowContentContainer")).PopupShowContentContainer,
  [ScreenName.SHOW_POPUP_POLL]: async () =>
    (await import("./boxes/poll/PopupPollContainer")).PopupPollContainer,
  [ScreenName.CHOOSE_GAME_LIGHT_BOX_SCREEN]: async () =>
    (await import("./boxes/choose/ChooseGameLightBoxContainer")).ChooseGameLightBoxContainer,
  [ScreenName.CHOOSE_WORD_BOOK_LIGHT_BOX_SCREEN]: async () =>
    (await import("./boxes/choose/ChooseWordbookLightBoxContainer")).ChooseWordbookLightBoxContainer,
  [ScreenName.GOT_STREAK_LIGHT_BOX_SCREEN]: async () =>
    (await import("./boxes/streak/GotStreakLightBoxContainer")).GotStreakLightBoxContainer,
  [ScreenName.INTERVALS_SCREEN]: async () =>
    (await import("./boxes/levels/IntervalsScreenContainer")).IntervalsScreenContainer,
  [ScreenName.LEVEL_BREAKDOWN_SCREEN]: async () =>
    (await import("./boxes/levels/LevelBreakdownScreenContainer")).LevelBreakdownScreenContainer,
};
