import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** The hub, the games on the word book, and the light boxes that games share. */
export const gameScreens: ScreenContainerTable = {
  [ScreenName.LEARN_SCREEN]: async () => (await import("./learn/LearnScreenContainer")).LearnScreenContainer,
  [ScreenName.MULTI_SCREEN]: async () => (await import("./multi/MultiScreenContainer")).MultiScreenContainer,
  [ScreenName.FILL_IN_THE_BLANK_SCREEN]: async () =>
    (await import("./fill/FillInTheBlankScreenContainer")).FillInTheBlankScreenContainer,
  [ScreenName.WORD_CONSTRUCTOR_SCREEN]: async () =>
    (await import("./word-constructor/WordConstructorScreenContainer")).WordConstructorScreenContainer,
  [ScreenName.MATCH_SCREEN]: async () => (await import("./match/MatchScreen")).MatchScreenContainer,
  [ScreenName.SPEAK_SCREEN]: async () => (await import("./speak/SpeakScreenContainer")).SpeakScreenContainer,
  [ScreenName.REARRANGE_GAME]: async () =>
    (await import("./rearrange/RearrangeScreenContainer")).RearrangeScreenContainer,
  [ScreenName.MIX_GAME_SCREEN]: async () =>
    (await import("./mix/MixGameScreenContainer")).MixGameScreenContainer,
  [ScreenName.REFLEX_SCREEN]: async () =>
    (await import("./reflex/ReflexScreenContainer")).ReflexScreenContainer,
  [ScreenName.REFLEX_PAUSED_SCREEN]: async () =>
    (await import("./reflex/ReflexPausedScreenContainer")).ReflexPausedScreenContainer,
  [ScreenName.REFLEX_GAME_OVER_SCREEN]: async () =>
    (await import("./reflex/ReflexGameOverScreenContainer")).ReflexGameOverScreenContainer,
  [ScreenName.QUIZ_SCREEN]: async () =>
    (await import("./quiz/start/QuizScreenContainer")).QuizScreenContainer,
  [ScreenName.QUIZ_SETTINGS_SCREEN]: async () =>
    (await import("./quiz/settings/QuizSettingsScreenContainer")).QuizSettingsScreenContainer,
  [ScreenName.QUIZ_MULTIPLE_CHOICE_SCREEN]: async () =>
    (await import("./quiz/multiple-choice/QuizMultipleChoiceScreenContainer"))
      .QuizMultipleChoiceScreenContainer,
  [ScreenName.QUIZ_WRITING_SCREEN]: async () =>
    (await import("./quiz/writing/QuizWritingScreenContainer")).QuizWritingScreenContainer,
  [ScreenName.LIGHT_BOX_ANSWER_RESULT_SHEET]: async () =>
    (await import("./quiz/writing/AnswerResultSheet")).AnswerResultSheet,
  [ScreenName.ATOM_SCREEN]: async () =>
    (await import("./atom/start/AtomScreenContainer")).AtomScreenContainer,
  [ScreenName.ATOM_TUTORIAL_SCREEN]: async () =>
    (await import("./atom/tutorial/AtomTutorialScreenContainer")).AtomTutorialScreenContainer,
  [ScreenName.ATOM_PLAY_SCREEN]: async () =>
    (await import("./atom/play/AtomPlayScreenContainer")).AtomPlayScreenContainer,
  [ScreenName.ATOM_PAUSED_SCREEN]: async () =>
    (await import("./atom/boxes/AtomPausedScreenContainer")).AtomPausedScreenContainer,
  [ScreenName.ATOM_GAME_OVER_SCREEN]: async () =>
    (await import("./atom/boxes/AtomGameOverScreenContainer")).AtomGameOverScreenContainer,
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
