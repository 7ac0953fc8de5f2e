import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** What can be played on the lines of a video. */
export const clipScreens: ScreenContainerTable = {
  [ScreenName.PROGRESS_GAME_SCREEN]: async () =>
    (await import("./progress/ProgressGameScreenContainer")).ProgressGameScreenContainer,
  [ScreenName.GAME_START_SCREEN]: async () =>
    (await import("./start/GameStartScreenContainer")).GameStartScreenContainer,
  [ScreenName.ACTIVE_LISTENING_SCREEN]: async () =>
    (await import("./listening/ActiveListeningScreenContainer")).ActiveListeningScreenContainer,
  [ScreenName.QUIZ_VIDEO_GAME]: async () =>
    (await import("./quiz/QuizVideoGameScreenContainer")).QuizVideoGameScreenContainer,
  [ScreenName.WRITING_VIDEO_GAME_SCREEN]: async () =>
    (await import("./writing/WritingVideoGameScreenContainer")).WritingVideoGameScreenContainer,
  [ScreenName.SPEAKING_VIDEO_GAME_SCREEN]: async () =>
    (await import("./speaking/SpeakingVideoGameScreenContainer")).SpeakingVideoGameScreenContainer,
  [ScreenName.ROLE_PLAY_VIDEO_GAME_SCREEN]: async () =>
    (await import("./role-play/RolePlayVideoGameScreenContainer")).RolePlayVideoGameScreenContainer,
  [ScreenName.LIGHT_BOX_ROLE_SETTING_SCREEN]: async () =>
    (await import("./role-settings/RolePlaySettingScreenContainer")).RolePlaySettingScreenContainer,
  [ScreenName.CUT_CLIP_SCREEN]: async () =>
    (await import("./cut/CutClipScreenContainer")).CutClipScreenContainer,
  [ScreenName.CONGRAT_PROGRESS_SCREEN]: async () =>
    (await import("./congrat/CongratScreenContainer")).CongratScreenContainer,
};
