import { LearningType } from "@/core/enums/LearningType";
import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { IconPicture, PictureSource } from "@/core/theme/PictureSource";
import type { ClipEntries } from "@/video/progress/GameEntry";
import { clipStrings } from "./clipStrings";
import type { ClipGameName } from "./frame/ClipGameParams";

export interface ClipGame {
  type: ProgressGameType;
  screenName: ClipGameName;
  getName(): string;
  getDescription(): string;
  /** What one does in it, step by step. */
  getSteps(): readonly string[];
  icon: IconPicture["icon"];
  /** The points of one answer. */
  point: number;
  /** So many times the clip's length counts as learning time at most. */
  timeFactor: number;
  learningType: LearningType;
  /** What statistics call it. */
  event: string;
  /** Where it is not the name of its screen. */
  testID?: string;
  /** What its points are checked against at its end: the most for one answer, and its name in the report. */
  pointCheck?: { most: number; name: string };
  /** It never begins in the middle. */
  isWhole?: boolean;
  /** Over the question whether to quit. */
  quitIcon?: PictureSource;
}

/** The games of a clip in the order in which they are played. */
export const clipGameTable: readonly ClipGame[] = [
  {
    type: ProgressGameType.LISTEN,
    screenName: ScreenName.ACTIVE_LISTENING_SCREEN,
    getName: () => clipStrings.listen,
    getDescription: () => strings.descGameListen,
    getSteps: () => [clipStrings.listenStep1, clipStrings.listenStep2],
    icon: "headphones",
    point: 10,
    timeFactor: 3,
    learningType: LearningType.INPUT,
    event: "active_listening",
  },
  {
    type: ProgressGameType.QUIZ,
    screenName: ScreenName.QUIZ_VIDEO_GAME,
    getName: () => clipStrings.quiz,
    getDescription: () => strings.descGameQuiz,
    getSteps: () => [clipStrings.quizStep1, clipStrings.quizStep2],
    icon: "grid",
    point: 20,
    timeFactor: 2,
    learningType: LearningType.INPUT,
    event: "quiz",
    testID: "QUIZ_GAME_VIDEO_SCREEN",
  },
  {
    type: ProgressGameType.SHADOW,
    screenName: ScreenName.SPEAKING_VIDEO_GAME_SCREEN,
    getName: () => clipStrings.shadow,
    getDescription: () => strings.descGameShadow,
    getSteps: () => [clipStrings.shadowStep1, clipStrings.shadowStep2],
    icon: "mic",
    point: 30,
    timeFactor: 3,
    learningType: LearningType.SPEAK,
    event: "speak",
    pointCheck: { most: 50, name: "shadowing" },
    quitIcon: Images.BIG_SMILE,
  },
  {
    type: ProgressGameType.WRITE,
    screenName: ScreenName.WRITING_VIDEO_GAME_SCREEN,
    getName: () => clipStrings.write,
    getDescription: () => strings.descGameWrite,
    getSteps: () => [clipStrings.writeStep1, clipStrings.writeStep2],
    icon: "edit-3",
    point: 30,
    timeFactor: 10,
    learningType: LearningType.WRITING,
    event: "write",
  },
  {
    type: ProgressGameType.ROLE_PLAY,
    screenName: ScreenName.ROLE_PLAY_VIDEO_GAME_SCREEN,
    getName: () => clipStrings.rolePlay,
    getDescription: () => strings.descGameRolePlay,
    getSteps: () => [clipStrings.rolePlayStep1, clipStrings.rolePlayStep2],
    icon: "users",
    point: 40,
    timeFactor: 3,
    learningType: LearningType.SPEAK,
    event: "role_play",
    pointCheck: { most: 100, name: "rolePlay" },
    isWhole: true,
  },
];

/** The first game of the clip that is not finished yet, other than the one that was just played. */
export const findNextGame = (entries: ClipEntries, played?: ClipGame): ClipGame | undefined =>
  clipGameTable.find((game) => game !== played && !entries[game.type]?.isFinish);
