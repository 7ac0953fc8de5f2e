/*
 * Maps the names of the clip screens to functions that load their containers. Each import runs
 * when its function is called, so listing a screen here does not load its module. A loader
 * resolves to the container itself, not to the module around it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** What can be played on the lines of a video. */
export const clipScreens: ScreenContainerTable = {
  // The container is picked by its exported name, so renaming that export means changing this
  // entry too.
  [ScreenName.PROGRESS_GAME_SCREEN]: async () =>
    (await import("./progress/ProgressGameScreen")).ProgressGameScreenContainer,
  [ScreenName.GAME_START_SCREEN]: async () =>
    (await import("./start/GameStartScreen")).GameStartScreenContainer,
  [ScreenName.ACTIVE_LISTENING_SCREEN]: async () =>
    (await import("./listening/ActiveListeningScreen")).ActiveListeningScreenContainer,
  [ScreenName.QUIZ_VIDEO_GAME]: async () =>
    (await import("./quiz/QuizVideoGameScreen")).QuizVideoGameScreenContainer,
  [ScreenName.WRITING_VIDEO_GAME_SCREEN]: async () =>
    (await import("./writing/WritingVideoGameScreen")).WritingVideoGameScreenContainer,
  [ScreenName.SPEAKING_VIDEO_GAME_SCREEN]: async () =>
    (await import("./speaking/SpeakingVideoGameScreen")).SpeakingVideoGameScreenContainer,
  [ScreenName.ROLE_PLAY_VIDEO_GAME_SCREEN]: async () =>
    (await import("./role-play/RolePlayVideoGameScreen")).RolePlayVideoGameScreenContainer,
  [ScreenName.LIGHT_BOX_ROLE_SETTING_SCREEN]: async () =>
    (await import("./role-settings/RolePlaySettingScreen")).RolePlaySettingScreenContainer,
  [ScreenName.CUT_CLIP_SCREEN]: async () => (await import("./cut/CutClipScreen")).CutClipScreenContainer,
  // The container comes from CongratScreen, which builds its model with show already set, as no
  // game runs around it.
  [ScreenName.CONGRAT_PROGRESS_SCREEN]: async () =>
    (await import("./congrat/CongratScreen")).CongratScreenContainer,
};
