import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { baseConstants } from "@/core/config/baseConstants";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { DialogButtonRecord } from "@/ui-framework/dialogs/records/DialogButtonRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { Clip } from "@/video/clip-book/Clip";
import { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import type { CutClip } from "@/video/clip-book/CutClip";
import { toClip } from "@/video/clip-book/toClip";
import { WatchedVideoDelegate } from "@/video/detail/WatchedVideoDelegate";
import { createCutClip } from "../cut/createCutClip";
import { getRangeAround } from "../cut/cutRange";

export interface ProgressGameParams extends Clip {
  /** The game to suggest. */
  type?: ProgressGameType;
  /** Games start at once, however long the clip is. */
  isCut: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PROGRESS_GAME_SCREEN]: ProgressGameParams;
  }
}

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
  private readonly model: ObservableProgressGameScreen;
  private readonly clipBookDelegate: ClipBookDelegate;
  private isCutting = false;

  constructor(private readonly screen: OpenScreen<ProgressGameParams, ObservableProgressGameScreen>) {
    const { eventBus, observableScreen, rootStore } = screen;
    this.model = observableScreen;
    this.clipBookDelegate = new ClipBookDelegate(eventBus, rootStore.setStore, rootStore.userStore);
  }

  /** Each time that the screen comes to the front: the games of another clip may have been played meanwhile. */
  readonly load = (): void => {
    this.fetchProgress();
    if (!this.clip.cutClipId) void this.loadClips();
  };

  /** The set store takes the answer; after a failure, what this device knows. */
  readonly fetchProgress = (): void => {
    const { videoId, cutClipId } = this.clip;
    const setFailed = (hasFailed: boolean) => () =>
      runInAction(() => {
        this.model.hasFailed = hasFailed;
      });
    this.screen.eventBus
      .request(ActionType.VIDEO_GAME__PROGRESS_FETCH, { videoId, cutClipId })
      .then(setFailed(false), setFailed(true));
  };

  readonly watch = (): void => this.screen.navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, this.clip);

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
        if (!isAnswered) this.screen.dialogDelegate.dismiss(choice);
        isAnswered = true;
      },
    });
    this.screen.dialogDelegate.showChoiceDialog({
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
    try {
      await this.clipBookDelegate.addCutClip(clip, videoDetail.title ?? "");
    } catch (caught) {
      this.isCutting = false;
      this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    this.play(clip, type);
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
    this.screen.navigatorDelegate.push(ScreenName.CUT_CLIP_SCREEN, { ...this.clip, goToGame });
  }

  /** A clip has games of its own. */
  readonly openClip = (clip: CutClip): void =>
    this.screen.navigatorDelegate.push(ScreenName.PROGRESS_GAME_SCREEN, {
      ...toClip(this.clip, clip),
      isCut: true,
    });

  private async loadClips(): Promise<void> {
    const clips = await this.clipBookDelegate.loadClipbookById(this.clip.videoId);
    if (clips)
      runInAction(() => {
        this.model.clips = clips;
      });
  }

  /** Where the learner is in the video, in seconds. */
  private async getCurrentTime(): Promise<number> {
    const { eventBus, passedProps, rootStore } = this.screen;
    const { videoId, videoDetail } = passedProps;
    const watched = new WatchedVideoDelegate(eventBus, rootStore.setStore, rootStore.userStore);
    return (videoDetail.startSec ?? 0) + (await watched.open(videoId));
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
    this.screen.navigatorDelegate.push(ScreenName.GAME_START_SCREEN, { ...this.clip, gameType });
  }
}
