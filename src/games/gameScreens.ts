/*
 * Maps screen names to functions that load the component for each. A module is imported only when
 * its function is called, so listing a screen here does not load it. The containers are named
 * exports, which each function picks from the loaded module. Several names may point into one
 * module, as the pause and score boxes do.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** The hub, the games on the word book, and the light boxes that games share. */
export const gameScreens: ScreenContainerTable = {
  // The path must stay a literal inside `import()`, so that the bundler can find the module. The
  // arrow around it puts off the loading until the call.
  [ScreenName.LEARN_SCREEN]: async () => (await import("./learn/LearnScreen")).LearnScreenContainer,
  [ScreenName.MULTI_SCREEN]: async () => (await import("./multi/MultiScreen")).MultiScreenContainer,
  [ScreenName.FILL_IN_THE_BLANK_SCREEN]: async () =>
    (await import("./fill/FillInTheBlankScreen")).FillInTheBlankScreenContainer,
  [ScreenName.WORD_CONSTRUCTOR_SCREEN]: async () =>
    (await import("./word-constructor/WordConstructorScreen")).WordConstructorScreenContainer,
  [ScreenName.MATCH_SCREEN]: async () => (await import("./match/MatchScreen")).MatchScreenContainer,
  [ScreenName.SPEAK_SCREEN]: async () => (await import("./speak/SpeakScreen")).SpeakScreenContainer,
  [ScreenName.REARRANGE_GAME]: async () =>
    (await import("./rearrange/RearrangeScreen")).RearrangeScreenContainer,
  [ScreenName.MIX_GAME_SCREEN]: async () => (await import("./mix/MixGameScreen")).MixGameScreenContainer,
  [ScreenName.REFLEX_SCREEN]: async () => (await import("./reflex/ReflexScreen")).ReflexScreenContainer,
  // `pauseBoxes` holds three containers, for reflex, atom and the general pause. Whichever is
  // opened first loads the module for all of them.
  [ScreenName.REFLEX_PAUSED_SCREEN]: async () =>
    (await import("./boxes/pause/pauseBoxes")).ReflexPausedScreenContainer,
  // Reflex and atom each have their own container in `scoreBoxes`, while `GAME_OVER_SCREEN`
  // further down comes from a module of its own.
  [ScreenName.REFLEX_GAME_OVER_SCREEN]: async () =>
    (await import("./boxes/game-over/scoreBoxes")).ReflexGameOverScreenContainer,
  // The quiz is spread over a start, its settings and two ways of asking, each with its own entry,
  // so this table does not load the settings or a question screen along with the start.
  [ScreenName.QUIZ_SCREEN]: async () => (await import("./quiz/start/QuizScreen")).QuizScreenContainer,
  [ScreenName.QUIZ_SETTINGS_SCREEN]: async () =>
    (await import("./quiz/settings/QuizSettingsScreen")).QuizSettingsScreenContainer,
  [ScreenName.QUIZ_MULTIPLE_CHOICE_SCREEN]: async () =>
    (await import("./quiz/multiple-choice/QuizMultipleChoiceScreen")).QuizMultipleChoiceScreenContainer,
  [ScreenName.QUIZ_WRITING_SCREEN]: async () =>
    (await import("./quiz/writing/QuizWritingScreen")).QuizWritingScreenContainer,
  // The one entry whose export does not end in `Container`; it is registered just like the others.
  [ScreenName.LIGHT_BOX_ANSWER_RESULT_SHEET]: async () =>
    (await import("./quiz/writing/AnswerResultSheet")).AnswerResultSheet,
  // Atom is split in the same way into start, tutorial and play. Its pause and game over come from
  // the shared boxes.
  [ScreenName.ATOM_SCREEN]: async () => (await import("./atom/start/AtomScreen")).AtomScreenContainer,
  [ScreenName.ATOM_TUTORIAL_SCREEN]: async () =>
    (await import("./atom/tutorial/AtomTutorialScreen")).AtomTutorialScreenContainer,
  [ScreenName.ATOM_PLAY_SCREEN]: async () =>
    (await import("./atom/play/AtomPlayScreen")).AtomPlayScreenContainer,
  [ScreenName.ATOM_PAUSED_SCREEN]: async () =>
    (await import("./boxes/pause/pauseBoxes")).AtomPausedScreenContainer,
  [ScreenName.ATOM_GAME_OVER_SCREEN]: async () =>
    (await import("./boxes/game-over/scoreBoxes")).AtomGameOverScreenContainer,
  [ScreenName.PAUSE_GAME]: async () => (await import("./boxes/pause/pauseBoxes")).PauseGameContainer,
  [ScreenName.GAME_OVER_SCREEN]: async () =>
    (await import("./boxes/game-over/GameOverScreen")).GameOverScreenContainer,
  [ScreenName.SHOW_POPUP_CONTENT]: async () =>
    (await import("./boxes/content/PopupShowContent")).PopupShowContentContainer,
  [ScreenName.SHOW_POPUP_POLL]: async () => (await import("./boxes/poll/PopupPoll")).PopupPollContainer,
  // The two choosers lie in one folder but in separate modules, so opening one does not load the
  // other through this table.
  [ScreenName.CHOOSE_GAME_LIGHT_BOX_SCREEN]: async () =>
    (await import("./boxes/choose/ChooseGameLightBox")).ChooseGameLightBoxContainer,
  [ScreenName.CHOOSE_WORD_BOOK_LIGHT_BOX_SCREEN]: async () =>
    (await import("./boxes/choose/ChooseWordbookLightBox")).ChooseWordbookLightBoxContainer,
  [ScreenName.GOT_STREAK_LIGHT_BOX_SCREEN]: async () =>
    (await import("./boxes/streak/GotStreakLightBox")).GotStreakLightBoxContainer,
  [ScreenName.INTERVALS_SCREEN]: async () =>
    (await import("./boxes/levels/IntervalsScreen")).IntervalsScreenContainer,
  [ScreenName.LEVEL_BREAKDOWN_SCREEN]: async () =>
    (await import("./boxes/levels/LevelBreakdownScreen")).LevelBreakdownScreenContainer,
};
