import "../cut/CutClipParams";
import "../start/GameStartParams";
import "./ProgressGameParams";
import { observable, observableRef, runInAction } from "mobx";
import { baseConstants } from "@/core/config/baseConstants";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { DialogButtonRecord } from "@/ui-framework/dialogs/records/DialogButtonRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { Clip } from "@/video/clip-book/Clip";
import type { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import type { CutClip } from "@/video/clip-book/CutClip";
import { toClip } from "@/video/clip-book/toClip";
import type { VideoGameProgressDelegate } from "@/video/progress/VideoGameProgressDelegate";
import { createCutClip } from "../cut/createCutClip";
import { getRangeAround } from "../cut/cutRange";
import type { ProgressGameParams } from "./ProgressGameParams";

export class ObservableProgressGameScreen extends ObservableScreen {
  /** What the games are played with: a long video gives way to the clip that is cut for a game. */
  @observableRef accessor clip: Clip;
  /** What cutting is good for, before the cutting screen. */
  @observable accessor showPopup = false;
  /** Each game with its steps. */
  @observable accessor showMore = false;
  /** The learner has chosen what to play with. */
  @observable accessor isCut: boolean;
  /** The clips that the learner has cut from the video, the latest first. */
  @observableRef accessor clips: readonly CutClip[] = [];
  /** The games are shown without what the server knows of them. */
  @observable accessor hasFailed = false;

  constructor(params: ProgressGameParams) {
    super();
    const { videoId, video, videoDetail, source, cutClipId, isCut } = params;
    this.clip = { videoId, video, videoDetail, source, cutClipId };
    this.isCut = isCut;
  }
}

export class ProgressGameScreenDelegate {
  private isCutting = false;

  constructor(
    private readonly model: ObservableProgressGameScreen,
    /** Where the learner is in the video, in seconds. */
    private readonly getCurrentTime: () => Promise<number>,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly progressDelegate: VideoGameProgressDelegate,
    private readonly clipBookDelegate: ClipBookDelegate,
  ) {}

  /** Each time that the screen comes to the front: the games of another clip may have been played meanwhile. */
  readonly load = (): void => {
    this.fetchProgress();
    if (!this.clip.cutClipId) this.loadClips();
  };

  readonly fetchProgress = (): void => {
    const setFailed = (hasFailed: boolean) => () =>
      runInAction(() => {
        this.model.hasFailed = hasFailed;
      });
    this.progressDelegate.fetchVideoGameProgress(this.clip.videoId, this.clip.cutClipId, {
      onSuccess: setFailed(false),
      onFail: setFailed(true),
    });
  };

  readonly watch = (): void => this.navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, this.clip);

  /** A long video is easier to play in parts. */
  readonly selectGame = (type: ProgressGameType): void => {
    if (this.model.isCut || !this.isLong) {
      this.openGame(type);
      return;
    }
    let isAnswered = false;
    const choose = (
      testID: string,
      text: string,
      choice: () => void,
      isMain = false,
    ): DialogButtonRecord => ({
      testID,
      text,
      type: isMain ? "save" : "cancel",
      onPress: () => {
        if (!isAnswered) this.dialogDelegate.dismiss(choice);
        isAnswered = true;
      },
    });
    this.dialogDelegate.showChoiceDialog({
      icon: Images.BIG_SMILE,
      message: strings.remindSaveCutClip,
      verticalBtn: true,
      buttonList: [
        choose("CURRENT_CLIP_BTN", strings.continueWithCurrentClip, () => this.cutClip(type), true),
        choose("CUT_CLIP_BTN", strings.cutANewClip, () => this.goToCutClip((clip) => this.play(clip, type))),
        choose("FULL_VIDEO_BTN", strings.playWithFullVideo, () => {
          runInAction(() => {
            this.model.isCut = true;
          });
          this.openGame(type);
        }),
      ],
    });
  };

  /** Cuts the minute around the place where the learner was, unless they have done so before. */
  private async cutClip(type: ProgressGameType): Promise<void> {
    const currentTime = await this.getCurrentTime();
    const { videoDetail } = this.clip;
    const lines = formatDialogLines(videoDetail.dialogLines);
    const range = getRangeAround(lines, currentTime * 1000, baseConstants.DEFAULT_LENGTH_CLIP_SECOND * 1000);
    const known = this.model.clips.find(
      ({ startSubIndex, endSubIndex }) => startSubIndex === range.start && endSubIndex === range.end,
    );
    if (known) {
      this.play(known, type);
      return;
    }
    if (this.isCutting) return;
    this.isCutting = true;
    const clip = createCutClip(videoDetail, range, "");
    this.clipBookDelegate.addCutClip(clip, videoDetail.title ?? "", {
      onAddSucceeded: () => this.play(clip, type),
      onAddFailed: (failure) => {
        this.isCutting = false;
        this.dialogDelegate.showSaveFailedDialog(failure);
      },
    });
  }

  /** From here on, this screen shows the games of the clip. */
  private play(clip: CutClip, type: ProgressGameType): void {
    runInAction(() => {
      this.model.clip = toClip(this.clip, clip);
      this.model.isCut = true;
      this.model.clips = [];
    });
    this.fetchProgress();
    this.openGame(type);
  }

  readonly showPopup = (): void => this.setPopup(true);
  readonly closePopup = (): void => this.setPopup(false);

  readonly cutNewClip = (): void => {
    this.closePopup();
    this.goToCutClip(this.openClip);
  };

  readonly toggleShowMore = (): void =>
    runInAction(() => {
      this.model.showMore = !this.model.showMore;
    });

  private setPopup(isShown: boolean): void {
    runInAction(() => {
      this.model.showPopup = isShown;
    });
  }

  private goToCutClip(goToGame: (clip: CutClip) => void): void {
    this.navigatorDelegate.push(ScreenName.CUT_CLIP_SCREEN, { ...this.clip, goToGame });
  }

  /** A clip has games of its own. */
  readonly openClip = (clip: CutClip): void =>
    this.navigatorDelegate.push(ScreenName.PROGRESS_GAME_SCREEN, {
      ...toClip(this.clip, clip),
      isCut: true,
    });

  private loadClips(): void {
    this.clipBookDelegate.loadClipbookById(this.clip.videoId, (clips) =>
      runInAction(() => {
        this.model.clips = clips;
      }),
    );
  }

  private get clip(): Clip {
    return this.model.clip;
  }

  private get isLong(): boolean {
    const { startSec, stopSec, duration, dialogLines } = this.clip.videoDetail;
    const length = stopSec ? stopSec - (startSec ?? 0) : (duration ?? 0);
    // Clips are cut by their lines.
    return length > baseConstants.CUT_CLIP_MAX_SECOND && (dialogLines?.length ?? 0) > 1;
  }

  private openGame(gameType: ProgressGameType): void {
    this.navigatorDelegate.push(ScreenName.GAME_START_SCREEN, { ...this.clip, gameType });
  }
}
